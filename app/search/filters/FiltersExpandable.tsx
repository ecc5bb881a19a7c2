import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import type { FilterProps } from '@/components/shared/Filter';
import { uniq } from '@/core/collections';
import type { FilterValues } from '@/core/records/filter';
import { commonStyles, vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { filterTypes } from '@/core/vocabulary/filters';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

import { ChipRow } from './ChipRow';
import { Filter } from './Filter';
import { FilterChip, getChipName, isChipActive, type Board, type FilterDefinition } from './FilterChip';
import { hasEditor } from './filterEditors';
import { getFilterColor } from './getFilterColor';
import { useHeldFilters, type HeldFiltersProps } from './useHeldFilters';

export type FiltersExpandableRef = {
  /** Shows other values without telling the screen, which has them already. */
  updateFilters: (values: FilterValues) => void;
};

type Props = HeldFiltersProps &
  Board &
  Pick<FilterProps, 'maxPrice' | 'hoodsParams' | 'screenName' | 'isWithMaxDistance'> & {
    ref?: Ref<FiltersExpandableRef>;
    filterDefinitions: readonly FilterDefinition[];
    isWithAllCommunities?: boolean;
    /** One line that scrolls, as while the list below is scrolled down. */
    isOneRow?: boolean;
    onLayout?: ViewProps['onLayout'];
    /** Of the area with the chips. */
    style?: StyleProp<ViewStyle>;
  };

/** Under which name a community counts what the list shows. */
const getTotalsAttribute = ({ postType, entityType = '' }: Board) =>
  postType ?? { [entityTypes.EVENT]: 'events', [entityTypes.USER]: 'users' }[entityType];

/** The filters of a list, each with a chip. The row keeps their values; the screen asks for its list anew. */
export function FiltersExpandable({ ref, filterDefinitions, isOneRow = false, style, onLayout, ...props }: Props) {
  const { entityType = entityTypes.POST, postType, postSubType, screenName, isWithAllCommunities } = props;
  const { maxPrice, hoodsParams, isWithMaxDistance } = props;
  const { filters, setFilters, open, apply, clear, sheet } = useHeldFilters(props);
  const [lastPressed, setLastPressed] = useState<string>();
  useImperativeHandle(ref, () => ({ updateFilters: setFilters }));

  const board = { entityType, postType, postSubType };
  const totalsAttribute = getTotalsAttribute(board);
  const isWithoutHoods = filters.community?.totals?.[totalsAttribute ?? ''] === 0;
  const definitions = uniq(filterDefinitions).filter(kind => kind !== filterTypes.HOODS || !isWithoutHoods);

  const press = (definition: FilterDefinition) => {
    const filterName = getChipName(definition);
    analytics.actionEvents.clickedOnFilter({ filterName, screenName, contentType: postType ?? entityType }).dispatch();
    setLastPressed(filterName);
    if (typeof definition !== 'string') definition.onPress();
    else if (definition === filterTypes.SAVED_BY_USER) apply({ savedByUser: !filters.savedByUser });
    else if (definition === filterTypes.PEOPLE_SEARCH) {
      navigationService.navigate(screenNames.Search, { peopleSearchOnly: true });
    } else if (hasEditor(definition)) open(definition);
    else clear(definition);
  };
  const chips = definitions.map(definition => ({
    name: getChipName(definition),
    isActive: isChipActive(definition, filters),
    chip: (
      <FilterChip
        {...board}
        definition={definition}
        filters={filters}
        onPress={() => press(definition)}
        clearFilter={() => (typeof definition === 'string' ? clear(definition) : definition.onPress())}
      />
    ),
  }));
  return (
    <View style={styles.band} onLayout={onLayout}>
      <ChipRow chips={chips} activeName={lastPressed} isOneRow={isOneRow} color={getFilterColor(board)} style={style} />
      {sheet && (
        <Filter
          {...sheet}
          {...board}
          {...{ screenName, maxPrice, hoodsParams, isWithMaxDistance }}
          isWithAll={isWithAllCommunities}
          communitiesSortAttribute={totalsAttribute}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { marginBottom: 20, backgroundColor: vardumColors.white, ...commonStyles.smallShadow },
});
