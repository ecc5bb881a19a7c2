import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useBackHandler } from '@/components/kit/hooks/useBackHandler';
import { useUser } from '@/components/kit/hooks/useUser';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { ScrolledHeader } from '@/components/shared/headers/ScrolledHeader';
import { isAndroid } from '@/core/device';
import type { ListItemRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { fetchTop } from '@/store/actions/pagedListActions';
import { useAppDispatch } from '@/store/hooks';
import type { QueryDescriptor } from '@/store/requests/apiQuery';
import type { StoredList } from '@/store/slices/lists';
import { getSlot, slotPath } from '@/store/slots/paths';
import type { AppThunk } from '@/store/thunk';

import { getListTitle } from './city';
import { ListItemsFooter } from './invitations';
import { ListMenuButton } from './ListCard';
import { ListItemsLoadingState } from './loadingStates';
import { openItemEditor } from './openItemEditor';
import { useListMenu } from './useListMenu';
import type { useOpenedList } from './useOpenedList';
import { ListItem } from '../items/ListItem';
import { ListTransferMoneyHeader } from '../transfer/ListTransferMoneyHeader';
import { TransferMoney, type TransferFormValues } from '../transfer/TransferMoney';

type Items = readonly ListItemRecord[];

const getItemsPath = (listId: string) => slotPath('lists', 'byId', listId, 'items');

const readItems =
  (listId: string, query: QueryDescriptor): AppThunk<Promise<Items>> =>
  async (dispatch, getState) => {
    const reducerStatePath = getItemsPath(listId);
    const read = () => getSlot(getState(), reducerStatePath)?.data;
    if (!read()) await dispatch(fetchTop({ reducerStatePath, query }));
    return read() ?? [];
  };

/** The items load while the member fills in the form. After a failure the next call tries again. */
function useItems({ listId, query, isOpened }: { listId: string; query: QueryDescriptor; isOpened: boolean }) {
  const dispatch = useAppDispatch();
  const loading = useRef<Promise<Items>>(undefined);
  const load = () => {
    loading.current ??= dispatch(readItems(listId, query)).finally(() => {
      loading.current = undefined;
    });
    return loading.current;
  };
  const begin = useEffectEvent(() => {
    load().catch(() => {});
  });
  useEffect(() => {
    if (isOpened) begin();
  }, [isOpened]);
  return load;
}

type Props = Omit<ReturnType<typeof useOpenedList>, 'list'> & { list: StoredList; onFirstOffers: () => void };

/** A list of those who send money: first the form, then their offers. */
export function TransferList({ list, itemsQuery, isOpened, city, filterByCommunityId, onFirstOffers }: Props) {
  const user = useUser();
  const menu = useListMenu(list);
  const [values, setValues] = useState<TransferFormValues>();
  const [isFormShown, setIsFormShown] = useState(true);
  const loadItems = useItems({ listId: list.id, query: itemsQuery, isOpened });

  const isReopened = isFormShown && values !== undefined;
  useBackHandler(() => {
    if (isReopened) setIsFormShown(false);
    return isReopened;
  });

  if (isFormShown || !values) {
    return (
      <TransferMoney
        listId={list.id}
        initialValues={values}
        loadItems={loadItems}
        onSubmit={next => {
          if (!values) onFirstOffers();
          setValues(next);
          setIsFormShown(false);
        }}
        onBackPress={() => setIsFormShown(false)}
      />
    );
  }
  return (
    <>
      <InfiniteScroll
        disableInitialFetch
        disableRefresh={isAndroid}
        showRefreshingSpinner={false}
        reducerStatePath={getItemsPath(list.id)}
        apiQuery={itemsQuery}
        ListItemComponent={ListItem}
        listItemProps={{ filterByCommunityId, showTopMap: list.showTopMap, formType: list.formType }}
        ListHeaderComponent={<ListTransferMoneyHeader {...values} onPress={() => setIsFormShown(true)} />}
        ListFooterComponent={
          list.collaborative && <ListItemsFooter onAddItem={() => openItemEditor(list, filterByCommunityId)} />
        }
        ListLoadingComponent={<ListItemsLoadingState />}
        ListErrorComponent={ErrorDefault}
      />
      <ScrolledHeader
        isShown
        isHideSearch
        title={getListTitle(list, city, user)}
        titleColor={vardumColors.white}
        buttonColor="white"
        backgroundColor={vardumColors.lightIndigo}
        barStyle="light-content"
        rightComponent={<ListMenuButton isOnColor onPress={menu.openMenu} />}
      />
      {menu.saveModal}
    </>
  );
}
