import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { OptionsSelector } from '@/components/shared/entity/options/OptionsSelector';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { EmptyState } from '@/components/shared/entity/saved/EmptyState';
import { SavedEntityItem } from '@/components/shared/entity/saved/SavedEntityItem';
import { Header } from '@/components/shared/headers/Header';
import { useThemeChoice } from '@/components/shared/themes/useThemeChoice';
import { sumBy } from '@/core/collections';
import { numberWithCommas } from '@/core/text/numbers';
import { commonStyles, vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { useTexts } from '@/i18n/useTexts';
import { getTagName } from '@/search/filters/getTagName';
import { useAppSelector } from '@/store/hooks';
import { themeItemsPath } from '@/store/slots/paths';
import { analytics } from '@/telemetry/analytics';

const noThemes: string[] = [];

/** Everything that the member has saved, of all themes or of one. */
export function SavedItemsView() {
  const texts = useTexts();
  const userId = useUser()?.id ?? '';
  const themes = useAppSelector(({ auth }) => auth.appSettings?.data?.themes) ?? noThemes;
  const count = useAppSelector(state => sumBy(state.themes.savedThemes, 'total'));
  const [option, choose] = useThemeChoice(0);
  const names = ['all', ...themes].map(tag => getTagName(texts, tag));
  const theme = themes[option - 1];

  const tellView = useEffectEvent(() =>
    analytics.viewEvents
      .entityView({ screenName: `Saved Items ${names[option]}`, origin: '', originType: originTypes.SOLUTIONS_TAB })
      .dispatch(),
  );
  useEffect(() => tellView(), []);

  return (
    <View style={styles.screen}>
      <Header
        hasBackButton
        isHideSearch
        title={texts.t('solutions.lobby.saved_items_header_title')}
        counter={count > 0 && <Counter count={count} />}
      />
      <InfiniteScroll
        renewsOnReturn
        reducerStatePath={themeItemsPath('savedThemeItems', userId, 'all')}
        apiQuery={{
          domain: 'themes',
          key: 'getUserSavedItemsByThemes',
          params: { userId, themes: theme ? [theme] : undefined },
        }}
        normalizedSchema="MIXED_TYPE_ENTITIES"
        ListItemComponent={SavedEntityItem}
        ListHeaderComponent={
          <>
            <OptionsSelector
              optionsList={names}
              selectedOptionIndex={option}
              selectOption={choose}
              color={vardumColors.b30}
              style={styles.options}
            />
            <View style={styles.line} />
          </>
        }
        ListEmptyComponent={<EmptyState />}
        ListLoadingComponent={<EntitiesLoadingState type={EntitiesLoadingState.COMPONENT_TYPE.THIN} />}
        ListErrorComponent={ErrorDefault}
      />
    </View>
  );
}

const Counter = ({ count }: { count: number }) => (
  <View style={styles.counter}>
    <Text bold center size={11} lineHeight={14} color={vardumColors.white}>
      {numberWithCommas(count)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  options: { marginVertical: 20 },
  line: { height: 1, marginHorizontal: 15, marginBottom: 5, backgroundColor: vardumColors.b90 },
  counter: {
    minWidth: 27,
    paddingVertical: 3,
    paddingHorizontal: 7,
    borderRadius: 13,
    backgroundColor: vardumColors.green,
    ...commonStyles.greenBtnShadow,
  },
});
