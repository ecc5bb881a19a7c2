import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { OptionsSelector } from '@/components/shared/entity/options/OptionsSelector';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { SavedEntityItem } from '@/components/shared/entity/saved/SavedEntityItem';
import { useThemeChoice } from '@/components/shared/themes/useThemeChoice';
import { uiConstants, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { featuredTypes } from '@/core/vocabulary/suggestions';
import { textOf, type ParamsOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { getEntityTypesByTheme } from '@/store/actions/savingActions';
import { useAppDispatch } from '@/store/hooks';
import { themeItemsPath } from '@/store/slots/paths';

import { NothingYet } from './NothingYet';
import { useSolutionView } from './useSolutionView';

const featuredIn = featuredTypes.SOLUTIONS;

/** Everything that the community recommends under one tag, of all kinds or of one. */
export function SolutionTagResultsView({ route }: Pick<ScreenProps<'SolutionTagResultsView'>, 'route'>) {
  const tag = useNeededParam(textOf(route.params.tagName), route);
  return tag === undefined ? null : <TagResults tag={tag} solution={route.params} />;
}

type Props = { tag: string; solution: ParamsOf<'SolutionTagResultsView'> };

function TagResults({ tag, solution }: Props) {
  const dispatch = useAppDispatch();
  const [types, setTypes] = useState<string[]>([]);
  const [option, choose] = useThemeChoice(OptionsSelector.ALL_OPTION_INDEX);
  const type = types[option];

  useSolutionView(screenNames.SolutionTagResultsView, { ...solution, name: solution.name ?? tag });
  useEffect(() => {
    // Without the types there is nothing to choose; the failure has been reported.
    dispatch(getEntityTypesByTheme({ tags: [tag], featuredIn })).then(setTypes, () => {});
  }, [dispatch, tag]);

  return (
    <View style={styles.screen} testID="solutionTagResults">
      {types.length > 1 && (
        <>
          <OptionsSelector
            showOptionAll
            optionsList={types}
            translationPath="solutions.results.filters"
            selectedOptionIndex={option}
            selectOption={choose}
            color={vardumColors.b30}
            style={styles.types}
          />
          <View style={styles.line} />
        </>
      )}
      <InfiniteScroll
        reducerStatePath={themeItemsPath('solutions', tag)}
        apiQuery={{
          domain: 'themes',
          key: 'getItemsByThemes',
          params: { tags: [tag], featuredIn, entityTypes: type && [type] },
        }}
        normalizedSchema="MIXED_TYPE_ENTITIES"
        ListItemComponent={SavedEntityItem}
        ListEmptyComponent={<NothingYet />}
        ListLoadingComponent={<EntitiesLoadingState type={EntitiesLoadingState.COMPONENT_TYPE.THIN} />}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  types: { paddingVertical: 15 },
  line: { height: 1, marginHorizontal: 15, backgroundColor: vardumColors.b90 },
  content: { paddingBottom: uiConstants.BOTTOM_TAB_BAR_HEIGHT },
});
