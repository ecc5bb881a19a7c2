import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chip } from '@/components/kit/inputs/Chip';
import { Text } from '@/components/kit/texts/Text';
import type { FilterProps } from '@/components/shared/Filter';
import type { FilterValues } from '@/core/records/filter';
import { filterTypes } from '@/core/vocabulary/codes';
import { Filter } from '@/search/filters/Filter';
import { slotPath } from '@/store/slots/paths';

import type { Examples } from '../examples';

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

export const examples: Examples = {
  'Filter, every kind': Sheets,
};

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
