import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chip } from '@/components/kit/inputs/Chip';
import { Text } from '@/components/kit/texts/Text';
import type { FilterProps } from '@/components/shared/Filter';
import type { FilterValues } from '@/core/records/filter';
import { filterTypes } from '@/core/vocabulary/filters';
import { Filter } from '@/search/filters/Filter';
import type { FilterDefinition } from '@/search/filters/FilterChip';
import { FiltersExpandable } from '@/search/filters/FiltersExpandable';
import { FiltersScroll } from '@/search/filters/FiltersScroll';
import { resetUsersResults } from '@/store/actions/memberActions';
import { slotPath } from '@/store/slots/paths';

import type { Examples } from '../examples';
import { SignedIn } from '../SignedIn';

const hoodsParams: FilterProps['hoodsParams'] = {
  reducerStatePath: slotPath('users', 'hoods'),
  apiQuery: { domain: 'users', key: 'getHoodsByUsers' },
};

const sheets: Record<string, Partial<FilterProps>> = {
  [filterTypes.COMMUNITY]: { isWithAll: true, isWithMaxDistance: true, communitiesSortAttribute: 'users' },
  [filterTypes.HOODS]: { hoodsParams, entityType: 'user' },
  [filterTypes.PRICE]: { maxPrice: 4000, postType: 'realEstate' },
  [filterTypes.LISTING_TYPE]: { postType: 'job' },
  [filterTypes.LIST_ITEMS]: { removeOptions: ['0'], actionButtonText: 'Apply' },
};

const editable = Object.values(filterTypes).filter(
  kind => !['roles', 'recentlyJoined', 'peopleSearch', 'savedByUser'].includes(kind),
);

/** Every kind's sheet, and what it has given back. */
function Sheets() {
  const [values, setValues] = useState<FilterValues>({});
  const [told, setTold] = useState('');
  const [open, setOpen] = useState<(typeof editable)[number]>();
  const finish = (name: string, chosen: FilterValues = {}) => {
    setOpen(undefined);
    setValues({ ...values, ...chosen });
    setTold(`${name} ${JSON.stringify(chosen)}`);
  };
  return (
    <View style={styles.chips}>
      {editable.map(kind => (
        <Chip key={kind} onPress={() => setOpen(kind)}>
          {kind}
        </Chip>
      ))}
      <Text testID="told">{told}</Text>
      {open && (
        <Filter
          {...sheets[open]}
          filterType={open}
          values={values}
          applyFilter={chosen => finish('apply', chosen)}
          clearFilter={() => finish('clear')}
          closeFilter={() => finish('close')}
        />
      )}
    </View>
  );
}

const board = [
  'contextCountryCode',
  'community',
  'postSubType',
  'tags',
  'price',
  'rooms',
  'dates',
  'neighborhoodsIds',
  'genders',
  'age',
  'savedByUser',
] as const;

const chosen: FilterValues = {
  community: { id: 'nearMe', maxDistance: 50, unit: 'km' },
  tags: ['buy/sell'],
  price: { currentMin: 100, currentMax: 5000 },
  minAge: 30,
};

/** A row of chips, and what it tells its screen. */
function Row({
  kinds = board,
  ...props
}: Partial<ComponentProps<typeof FiltersExpandable>> & { kinds?: readonly FilterDefinition[] }) {
  const [told, setTold] = useState('');
  return (
    <View style={styles.wide}>
      <FiltersExpandable
        filterDefinitions={kinds}
        applyAction={values => setTold(JSON.stringify(values))}
        resetAction={resetUsersResults}
        postType="realEstate"
        maxPrice={4000}
        hoodsParams={hoodsParams}
        isWithAllCommunities
        isWithMaxDistance
        {...props}
      />
      <Text size={12}>{told}</Text>
    </View>
  );
}

const friendRequests = { name: 'friendRequests', counter: 3, iconName: 'user-plus', onPress: () => {} };

/** Of a community with people from several countries. */
const boundless = {
  community: {
    id: 'c',
    name: 'Latinos in Berlin',
    destinationTagName: 'berlin',
    destinationPricing: { currencyCode: 'EUR' },
  },
  nationalityGroup: { id: 'n', name: 'Latinos in Germany', originNumericCountryCodes: [76, 32, 170, 484, 152] },
};

export const examples: Examples = {
  'FiltersExpandable, folded': () => <Row />,
  'FiltersExpandable, with choices': () => (
    <SignedIn as={boundless}>
      <Row initialFilters={chosen} />
    </SignedIn>
  ),
  'FiltersExpandable, two lines': () => (
    <Row kinds={[friendRequests, 'community', 'genders', 'age']} postType={undefined} entityType="user" />
  ),
  'FiltersExpandable, one line': () => <Row kinds={['community', 'tags']} postType="job" />,
  'FiltersExpandable, while the list is scrolled': () => <Row isOneRow initialFilters={chosen} />,
  FiltersScroll: () => (
    <FiltersScroll
      filterDefinitions={['price', 'rooms', 'genders', 'relationshipStatuses']}
      initialFilters={{ relationshipStatuses: [0, 1, 2], rooms: 2 }}
      applyAction={() => {}}
      resetAction={resetUsersResults}
      maxPrice={4000}
    />
  ),
  'Filter, every kind': Sheets,
  'Filter, for people from several countries': () => (
    <SignedIn as={boundless}>
      <Sheets />
    </SignedIn>
  ),
};

const styles = StyleSheet.create({
  wide: { marginHorizontal: -15 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
