import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Chip } from '@/components/kit/inputs/Chip';
import { Indicator } from '@/components/kit/layout/Indicator';
import type { FilterValues } from '@/core/records/filter';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { filtersUiDefinitions, filterTypes, type FilterType } from '@/core/vocabulary/filters';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

import { ClearableChip } from './ClearableChip';
import { describeFilter } from './describeFilter';
import { isActive } from './filterModel';
import { getFilterColor } from './getFilterColor';
import { useCityName } from './useCityName';

/** A screen's own chip. The catalog words it by its name, as it does the kinds of filters. */
export type CustomChip = {
  name: string;
  onPress: () => void;
  counter?: number;
  active?: boolean;
  iconName?: string;
};

export type FilterDefinition = FilterType | CustomChip;

/** What is filtered. */
export type Board = { postType?: string; postSubType?: string; entityType?: string };

type Props = Board & {
  definition: FilterDefinition;
  filters: FilterValues;
  onPress: () => void;
  clearFilter: () => void;
};

export const getChipName = (definition: FilterDefinition) =>
  typeof definition === 'string' ? definition : definition.name;

export const isChipActive = (definition: FilterDefinition, filters: FilterValues) =>
  typeof definition === 'string' ? isActive(definition, filters) : Boolean(definition.active);

function getIconName(kind: FilterType, { postType, entityType }: Board) {
  if (kind !== filterTypes.LISTING_TYPE) return filtersUiDefinitions[kind]?.iconName;
  return filtersUiDefinitions[kind][postType ?? entityType ?? '']?.iconName;
}

/** One filter: dark while it narrows the list, with a cross that ends that. */
export function FilterChip({ definition, filters, onPress, clearFilter, ...board }: Props) {
  const texts = useTexts();
  const currencyCode = useAppSelector(selectCurrencyCode);
  const name = getChipName(definition);
  const community = name === filterTypes.COMMUNITY ? filters.community : undefined;
  const cityName = useCityName(community ?? {});
  const known = community ? { ...filters, community: { ...community, cityName } } : filters;
  const text = describeFilter(name, known, { texts, currencyCode, ...board });
  const active = isChipActive(definition, filters);
  const { counter = 0, iconName } =
    typeof definition === 'string' ? { iconName: getIconName(definition, board) } : definition;
  const chip = {
    'aria-pressed': active,
    onPress,
    style: styles.chip,
    testID: `filterChip-${name}`,
  };
  return (
    <View>
      {active ? (
        <ClearableChip {...chip} active color={vardumColors.b30} clear={clearFilter}>
          {text}
        </ClearableChip>
      ) : (
        <Chip
          {...chip}
          beforeTextComponent={
            iconName && <AwesomeIcon name={iconName} weight="solid" size={14} color={getFilterColor(board)} />
          }>
          {text}
        </Chip>
      )}
      {counter > 0 && (
        <Indicator counter={counter} style={[styles.counter, isRTL(text) ? styles.left : styles.right]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The row keeps its chips apart.
  chip: { marginRight: 0, borderRadius: 20 },
  counter: { position: 'absolute', top: -5, pointerEvents: 'none' },
  left: { left: -5 },
  right: { right: -5 },
});
