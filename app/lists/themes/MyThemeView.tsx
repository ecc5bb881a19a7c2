import { StyleSheet, View } from 'react-native';

import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { SubHeader } from '@/components/kit/layout/SubHeader';
import { OptionsSelector } from '@/components/shared/entity/options/OptionsSelector';
import { ScrolledHeader } from '@/components/shared/headers/ScrolledHeader';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import { getThemeUI, MY_HOOD } from '@/components/shared/themes/themeLooks';
import { usePartitionLevel } from '@/components/shared/themes/usePartitionLevel';
import { useThemeChoice } from '@/components/shared/themes/useThemeChoice';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';
import { themeItemsPath } from '@/store/slots/paths';

import { ThemeCover } from './ThemeCover';
import { feedOptions, getEntityTypes, ThemeItems } from './ThemeItems';
import { useThemeView } from './useThemeView';

type Props = ScreenProps<'MyThemeView'>;

const { ALL_OPTION_INDEX: FEATURED } = OptionsSelector;

const beginnings = {
  explore: { tab: 'explore', option: FEATURED },
  saved: { tab: 'saved', option: 0 },
} as const;
type Shown = { tab: keyof typeof beginnings; option: number };

/** One collection: what there is to discover in it, and what the member has saved there. */
export function MyThemeView(props: Props) {
  const theme = useNeededParam(textOf(props.route.params?.theme), props.route);
  return theme ? <ThemePage key={theme} {...props} theme={theme} /> : null;
}

function ThemePage({ route: { params }, theme }: Props & { theme: string }) {
  const { t } = useTexts();
  const userId = useAppSelector(selectMemberId) ?? '';
  const level = usePartitionLevel();
  const savedCount = useAppSelector(({ themes }) => themes.savedThemes.find(({ tag }) => tag === theme)?.total);
  const color = getThemeUI(theme).backgroundColor;
  const [{ tab, option }, show] = useThemeChoice<Shown>(beginnings[params?.isShowSaved ? 'saved' : 'explore']);
  const { isPast, followScroll } = useScrolledPast(FloatingHeader.getAdjustedBreakpoint());
  useThemeView(theme, params);

  const isFeatured = option === FEATURED;
  const kind = isFeatured ? 'featured' : (feedOptions[option] ?? 'default');
  const wanted = { themes: [theme], entityTypes: isFeatured ? undefined : getEntityTypes(feedOptions[option]) };
  const list =
    tab === 'explore'
      ? ({
          reducerStatePath: themeItemsPath('allThemeItems', userId, theme, kind),
          apiQuery: {
            domain: 'themes',
            key: 'getItemsByThemes',
            params: { ...wanted, featured: isFeatured || undefined },
          },
        } as const)
      : ({
          reducerStatePath: themeItemsPath('savedThemeItems', userId, theme, kind),
          apiQuery: { domain: 'themes', key: 'getUserSavedItemsByThemes', params: { userId, ...wanted } },
          renewsOnReturn: true,
        } as const);

  const tabs = [
    { value: 'explore', name: t(`neighborhood_view.${level}.tabs.explore`) },
    { value: 'saved', name: t(`neighborhood_view.${level}.tabs.saved`), counter: savedCount },
  ];
  const header = (
    <>
      <ThemeCover theme={theme} />
      <SubHeader
        fullWidth
        tabs={theme === MY_HOOD ? tabs.slice(1) : tabs}
        activeTab={tab}
        onTabChange={next => next !== tab && show(beginnings[next === 'saved' ? 'saved' : 'explore'])}
        activeUnderlineColor={color}
        counterColor={color}
      />
      <OptionsSelector
        optionsList={feedOptions.map(each => t(`theme_view.options.${each}`))}
        showOptionAll={tab === 'explore'}
        optionAllCustomName={t('theme_view.options.all')}
        selectedOptionIndex={option}
        selectOption={next => next !== option && show({ tab, option: next })}
        color={color}
        style={styles.options}
      />
    </>
  );
  return (
    <View style={styles.screen}>
      <ThemeItems
        {...list}
        header={header}
        emptyTexts={{
          headerText: t(`empty_states.myTheme.${tab}.header`),
          bodyText: t(`empty_states.myTheme.${tab}.body`),
        }}
        onScroll={followScroll}
      />
      <ScrolledHeader
        isHideSearch
        isShown={isPast}
        title={t(`themes.${theme}`, { defaultValue: addSpaceOnCapitalsAndCapitalize(theme) })}
        titleColor={vardumColors.white}
        buttonColor="white"
        backgroundColor={color}
        barStyle="light-content"
        withBorderBottom={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  options: { marginTop: 15 },
});
