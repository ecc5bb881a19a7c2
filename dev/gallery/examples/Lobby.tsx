import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { EntityMediaHeader } from '@/components/shared/entity/lists/EntityMediaHeader';
import { UserEntityLoadingState } from '@/components/shared/entity/people/loadingStates';
import { UserEntityComponent } from '@/components/shared/entity/people/UserEntityComponent';
import { Lobby } from '@/components/shared/lobby/Lobby';
import images from '@/core/images';
import type { FilterValues } from '@/core/records/filter';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { delayInMilliseconds } from '@/core/values';
import { filterTypes } from '@/core/vocabulary/filters';
import { FiltersExpandable } from '@/search/filters';
import { slotPath } from '@/store/slots/paths';

import type { Examples } from '../examples';
import { useWords } from '../words';

const kinds = [
  filterTypes.GENDER,
  filterTypes.AGE,
  filterTypes.RELATIONSHIP_STATUS,
  filterTypes.FRIENDSHIP_STATUS,
  filterTypes.COMMUNITY,
];

const genders = ['Man', 'Woman', 'Other'];

/** Nobody has the third gender, one the second, and asking for two fails. */
async function fetchMembers({ page, perPage, ...params }: { page: number; perPage: number; [name: string]: unknown }) {
  await delayInMilliseconds(700);
  const chosen = Array.isArray(params.genders) ? params.genders : [];
  if (chosen.length > 1) throw new Error('Network Error');
  const [gender = 0] = chosen;
  const total = [60, 1, 0][Number(gender)] ?? 0;
  const data = Array.from({ length: Math.min(perPage, Math.max(0, total - (page - 1) * perPage)) }, (_, index) => ({
    id: `${gender}-${page}-${index}`,
    name: `${genders[Number(gender)]} ${(page - 1) * perPage + index + 1}`,
    privacyPermissions: { friendRequests: true, chatRequests: true },
  }));
  return { data: { data, totalCount: total } };
}

const Member = ({ data, index }: ListItemProps<MemberRecord>) => (
  <UserEntityComponent data={data} index={index} disableNavigation />
);

function People() {
  const { title, sentence } = useWords();
  const [filters, setFilters] = useState<FilterValues>({});
  return (
    <View style={styles.frame}>
      <Lobby
        head={<EntityMediaHeader title={title} subtitle={sentence} image={images.city.people} />}
        filters={filters}
        onFilter={setFilters}
        renderBar={bar => (
          <FiltersExpandable {...bar} entityType="user" filterDefinitions={kinds} screenName="Gallery" />
        )}
        reducerStatePath={slotPath('users', 'results')}
        apiQuery={{ params: filters }}
        customFetchAction={fetchMembers}
        ListItemComponent={Member}
        ListLoadingComponent={<UserEntityLoadingState />}
        ListEmptyComponent={<Text center>{sentence}</Text>}
      />
    </View>
  );
}

export const examples: Examples = { people: People };

const styles = StyleSheet.create({
  frame: { height: 620, marginHorizontal: -15, backgroundColor: vardumColors.paleGreyTwo },
});
