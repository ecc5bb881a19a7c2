import { isValidElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { EntityListsViewSubheader } from '@/components/shared/entity/lists/EntityListsViewSubheader';
import { OptionsSelector } from '@/components/shared/entity/options/OptionsSelector';
import { useMemberName } from '@/components/shared/entity/people/useMemberName';
import { Header } from '@/components/shared/headers/Header';
import { getThemeTagTranslation, getThemeUI } from '@/components/shared/themes/themeLooks';
import { useThemeChoice } from '@/components/shared/themes/useThemeChoice';
import { vardumColors } from '@/core/tokens';
import { getOwnerName } from '@/i18n/ownerName';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { themeItemsPath } from '@/store/slots/paths';

import { feedOptions, getEntityTypes, ThemeItems } from './ThemeItems';
import { useThemeView } from './useThemeView';

type Props = ScreenProps<'OthersThemeView'>;

/** What another member has saved under a theme. */
export function OthersThemeView(props: Props) {
  const { theme, userId } = props.route.params ?? {};
  const owner = useNeededParam(textOf(theme) && textOf(userId), props.route);
  return theme && owner ? <SavedByOther {...props} theme={theme} userId={owner} /> : null;
}

function SavedByOther({ route: { params }, theme, userId }: Props & { theme: string; userId: string }) {
  const texts = useTexts();
  const { t } = texts;
  const community = useUser()?.community;
  const color = getThemeUI(theme).backgroundColor;
  const [option, choose] = useThemeChoice(0);
  useThemeView(theme, params);

  const userName = useMemberName(userId, textOf(params.userName));
  const themeName = getThemeTagTranslation({ theme, community }, texts);
  const ownTitle = userName
    ? t('theme_view.othersTheme.title', { name: getOwnerName(userName), theme: themeName })
    : themeName;
  return (
    <View style={styles.screen}>
      <Header
        hasBackButton
        isHideSearch
        title={textOf(params.title) || ownTitle}
        titleColor={textOf(params.titleColor)}
        counter={isValidElement(params.counter) && params.counter}
        backgroundColor={textOf(params.headerBackgroundColor) || color}
      />
      <ThemeItems
        reducerStatePath={themeItemsPath('savedThemeItems', userId, theme, feedOptions[option] ?? 'default')}
        apiQuery={{
          domain: 'themes',
          key: 'getUserSavedItemsByThemes',
          params: { userId, themes: [theme], entityTypes: getEntityTypes(feedOptions[option]) },
        }}
        header={
          <>
            <EntityListsViewSubheader leftText={t('theme_view.browse_by')} style={styles.title} />
            <OptionsSelector
              optionsList={feedOptions.map(each => t(`theme_view.options.${each}`))}
              selectedOptionIndex={option}
              selectOption={choose}
              color={color}
            />
          </>
        }
        emptyTexts={{
          headerText: t('empty_states.othersTheme.header'),
          bodyText: t('empty_states.othersTheme.body', { userName }),
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  title: { marginTop: 14, marginBottom: 10 },
});
