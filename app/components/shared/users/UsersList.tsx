import { useEffect, useEffectEvent, type ReactElement, type Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Spinner } from '@/components/kit/states/Spinner';
import { get } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { fetchBottom, fetchTop } from '@/store/actions/pagedListActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import type { InfiniteScrollSlot } from '@/store/slots/types';

import { USER_ROW_HEIGHT, UsersListItem, type ListedUser, type UserRowOptions } from './UsersListItem';

type Props = UserRowOptions & {
  ref?: Ref<FlatList<ListedUser>>;
  /** Where the store keeps the list. */
  reducerStatePath: string;
  /** Of the pages; another one loads the list anew. */
  apiQuery: QueryDescriptor;
  /** Shown in place of what the query brings. */
  externalDataSource?: readonly ListedUser[];
  keyExtractor?: (user: ListedUser, index: number) => string;
  /** What the rows depend on besides their users. */
  extraData?: unknown;
  ListEmptyComponent?: ReactElement;
  ListLoadingComponent?: ReactElement;
};

const placeRow = (_rows: unknown, index: number) => ({
  index,
  length: USER_ROW_HEIGHT,
  offset: USER_ROW_HEIGHT * index,
});

/** Members page by page, to be managed or chosen from. */
export function UsersList({
  ref,
  reducerStatePath,
  apiQuery,
  externalDataSource,
  keyExtractor = ({ id }) => id,
  extraData,
  ListEmptyComponent,
  ListLoadingComponent,
  ...rowOptions
}: Props) {
  const dispatch = useAppDispatch();
  const slot = useAppSelector((state): InfiniteScrollSlot<ListedUser> | undefined => get(state, reducerStatePath));
  const { isFetchingTop = false, isFetchingBottom = false, hasMore = false, fetchingTopErr } = slot ?? {};
  const users = externalDataSource ?? slot?.data;

  const list = { reducerStatePath, query: apiQuery };
  // The slot keeps a failure, and the request has reported it.
  const load = (resetData: boolean) => void dispatch(fetchTop({ ...list, resetData })).catch(() => {});
  const loadAnew = useEffectEvent(() => load(true));
  const queryText = JSON.stringify(apiQuery);
  useEffect(() => loadAnew(), [reducerStatePath, queryText]);

  const hasFailed = !isFetchingTop && fetchingTopErr !== undefined;
  const instead = hasFailed ? (
    <ErrorDefault onRefresh={() => load(true)} />
  ) : (
    (ListLoadingComponent ?? <Spinner size="large" style={styles.loading} />)
  );
  return (
    <FlatList
      ref={ref}
      data={users}
      extraData={extraData}
      keyExtractor={keyExtractor}
      getItemLayout={placeRow}
      renderItem={({ item, index }) => (
        <ItemErrorBoundary boundaryName="userListItem">
          <UsersListItem {...rowOptions} user={item} index={index} />
        </ItemErrorBoundary>
      )}
      ListEmptyComponent={users ? ListEmptyComponent : instead}
      ListFooterComponent={
        isFetchingBottom && hasMore ? (
          <View style={styles.footer}>
            <Spinner size="large" style={styles.nextPage} />
          </View>
        ) : undefined
      }
      refreshing={Boolean(users) && isFetchingTop}
      onRefresh={() => load(false)}
      onEndReachedThreshold={0.5}
      onEndReached={() => void dispatch(fetchBottom(list))}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={!users?.length && styles.filled}
    />
  );
}

const styles = StyleSheet.create({
  filled: { flexGrow: 1 },
  loading: { margin: 0, marginVertical: 60 },
  footer: { borderTopWidth: 1, borderTopColor: vardumColors.fillGrey },
  nextPage: { margin: 0, marginVertical: 20 },
});
