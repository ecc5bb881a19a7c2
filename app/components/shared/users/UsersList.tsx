import type { ReactElement, Ref } from 'react';

import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollRef } from '@/components/lists/InfiniteScroll/types';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import type { SlotPath } from '@/store/slots/paths';
import type { InfiniteScrollSlot } from '@/store/slots/types';

import { UsersListItem, type ListedUser, type UserRowOptions } from './UsersListItem';

type Props = UserRowOptions & {
  ref?: Ref<InfiniteScrollRef>;
  reducerStatePath: SlotPath<InfiniteScrollSlot<ListedUser>>;
  apiQuery: QueryDescriptor;
  /** Gives the members as their rows show them. */
  dataMutator?: (users: readonly ListedUser[]) => readonly ListedUser[];
  ListEmptyComponent?: ReactElement;
  ListLoadingComponent?: ReactElement;
};

/** Members page by page, to be managed or chosen from. */
export function UsersList({
  ref,
  reducerStatePath,
  apiQuery,
  dataMutator,
  ListEmptyComponent,
  ListLoadingComponent,
  ...rowOptions
}: Props) {
  return (
    <InfiniteScroll
      ref={ref}
      reducerStatePath={reducerStatePath}
      apiQuery={apiQuery}
      dataMutator={dataMutator}
      ListItemComponent={UsersListItem}
      listItemProps={rowOptions}
      ListEmptyComponent={ListEmptyComponent}
      ListLoadingComponent={ListLoadingComponent}
      ListErrorComponent={ErrorDefault}
    />
  );
}
