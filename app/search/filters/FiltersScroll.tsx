import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Chip } from '@/components/kit/inputs/Chip';
import { Text } from '@/components/kit/texts/Text';
import type { FilterProps } from '@/components/shared/Filter';
import type { FilterValues } from '@/core/records/filter';
import { vardumColors } from '@/core/tokens';
import { filterTypes, type FilterType } from '@/core/vocabulary/filters';
import { useTexts, type Texts } from '@/i18n/useTexts';

import { ChipRow } from './ChipRow';
import { ClearableChip } from './ClearableChip';
import { describeAge, describeDates } from './describeFilter';
import { Filter } from './Filter';
import { isActive } from './filterModel';
import { getTagName } from './getTagName';
import { useHeldFilters, type HeldFiltersProps } from './useHeldFilters';

type Props = HeldFiltersProps &
  Pick<FilterProps, 'maxPrice' | 'hoodsParams' | 'postType' | 'postSubType'> & {
    filterDefinitions: readonly FilterType[];
    style?: StyleProp<ViewStyle>;
  };

/** Names the choices as far as there is room: the first ones, and how many more there are. */
function listChoices(names: readonly string[], room: number, { t }: Texts) {
  const shown = names.slice(0, room).join(', ');
  return names.length > room ? `${shown}, +${names.length - room} ${t('filters.more')}` : shown;
}

function getFilterName(kind: FilterType, filters: FilterValues, texts: Texts, postType?: string): string {
  const { t } = texts;
  const header = t(`filters.${kind}.header`);
  const word = (code: number) => t(`filters.${kind}.${code}`);
  if (!isActive(kind, filters)) return header;
  switch (kind) {
    case filterTypes.AGE:
      return `${header}: ${describeAge(filters)}`;
    case filterTypes.PRICE: {
      const { currentMin, minValue = 0, currentMax, maxValue } = filters.price ?? {};
      return `${header}: ${currentMin ?? minValue} - ${currentMax ?? maxValue}`;
    }
    case filterTypes.ROOMS:
      return `${header}: ${filters.rooms}+`;
    case filterTypes.DATES:
      return filters.dates ? describeDates(filters.dates, texts) : header;
    case filterTypes.RELATIONSHIP_STATUS:
      return listChoices(filters.relationshipStatuses?.map(word) ?? [], 2, texts);
    case filterTypes.GENDER:
      return filters.genders?.map(word).join(', ') ?? header;
    case filterTypes.FRIENDSHIP_STATUS:
      return filters.friendshipStatuses?.map(word).join(', ') ?? header;
    case filterTypes.HOODS:
      return listChoices(filters.hoodNames ?? [], 1, texts);
    case filterTypes.LISTING_TYPE:
      return listChoices(filters.tags?.map(tag => getTagName(texts, tag, { postType })) ?? [], 1, texts);
    default:
      return header;
  }
}

/** The filters of a list on one line that scrolls. */
export function FiltersScroll({ filterDefinitions, style, ...props }: Props) {
  const { maxPrice, hoodsParams, postType, postSubType } = props;
  const texts = useTexts();
  const { filters, open, clear, sheet } = useHeldFilters(props);
  // That members have joined lately can only be taken back here.
  const kinds = filterDefinitions.filter(kind => kind !== filterTypes.RECENTLY_JOINED || isActive(kind, filters));

  const renderChip = (kind: FilterType) => {
    const chip = { isBold: true, onPress: () => open(kind), children: getFilterName(kind, filters, texts, postType) };
    return isActive(kind, filters) ? (
      <ClearableChip
        {...chip}
        clear={() => clear(kind)}
        style={[styles.chip, styles.active]}
        textStyle={[styles.text, styles.activeText]}
      />
    ) : (
      <Chip
        {...chip}
        style={styles.chip}
        textStyle={styles.text}
        afterTextComponent={<AwesomeIcon name="caret-down" weight="solid" size={14} color={vardumColors.b30} />}
      />
    );
  };
  const title = (
    <Text bold size={13} lineHeight={40}>
      {texts.t('filters.title')}
    </Text>
  );
  return (
    <>
      <ChipRow
        isOneRow
        chips={[{ name: 'title', chip: title }, ...kinds.map(kind => ({ name: kind, chip: renderChip(kind) }))]}
        style={style}
      />
      {sheet && <Filter {...sheet} {...{ maxPrice, hoodsParams, postType, postSubType }} />}
    </>
  );
}

const styles = StyleSheet.create({
  chip: { marginRight: 0, borderRadius: 18 },
  active: { borderColor: vardumColors.green },
  text: { fontSize: 13 },
  activeText: { color: vardumColors.green },
});
