import { useRef, useState } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { InfiniteScrollRef } from '@/components/lists/InfiniteScroll/types';
import { ScrolledHeader } from '@/components/shared/headers/ScrolledHeader';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import { isAndroid } from '@/core/device';
import { isSuperAdmin } from '@/core/roles';
import { entityTypes } from '@/core/vocabulary/content';
import { itemsSortTypes, listPermissions, listViewTypes } from '@/core/vocabulary/lists';
import { useTexts } from '@/i18n/useTexts';
import { PollItems } from '@/posts/poll/PollItems';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { PermissionsHelper } from '@/shell/session/PermissionsHelper';
import { numbered, type StoredList } from '@/store/slices/lists';
import { slotPath } from '@/store/slots/paths';

import { getListTitle, isSameCity, type City } from './city';
import { CommunityFilterButton } from './CommunityFilterButton';
import { ListCallToAction, ListItemsFooter } from './invitations';
import { ListCard, ListMenuButton } from './ListCard';
import { CityDialog, SortDialog, useCommunityTotals } from './ListDialogs';
import { ListCover, ListHead } from './ListHead';
import { ListItemsLoadingState } from './loadingStates';
import { openItemEditor } from './openItemEditor';
import { useListMenu } from './useListMenu';
import { useMapExpansion } from './useMapExpansion';
import type { useOpenedList } from './useOpenedList';
import { useWantedItem } from './useWantedItem';
import { ListItem } from '../items/ListItem';
import { isLocated, ListMap, type ListMapHandle } from '../map/ListMap';

type Props = Omit<ReturnType<typeof useOpenedList>, 'list'> &
  Pick<ScreenProps<'ListView'>, 'route' | 'navigation'> & { list: StoredList };

/** Of a page's list, the server tells who speaks for the page. */
const isOwnList = ({ creator, hasPermissions = [] }: StoredList, memberId?: string) =>
  creator?.type === entityTypes.PAGE ? hasPermissions.includes(listPermissions.EDIT) : creator?.id === memberId;

/** The items of a list below its head, as cards or as the answers of a poll. */
export function ListItems({ list, route, navigation, ...opened }: Props) {
  const { city, isByCity, filterByCommunityId, sortBy } = opened;
  const { t } = useTexts();
  const user = useUser();
  const menu = useListMenu(list);
  const scroller = useRef<InfiniteScrollRef>(null);
  const [dialog, setDialog] = useState<'sort' | 'city'>();
  const { totals, load: loadTotals } = useCommunityTotals(list.id);
  const { isPast, followScroll } = useScrolledPast(FloatingHeader.getAdjustedBreakpoint(60));

  // While others load, the map keeps those that it has.
  const [loadedItems, setLoadedItems] = useState(list.items?.data ?? []);
  if (list.items?.data && list.items.data !== loadedItems) setLoadedItems(list.items.data);
  // Later pages count from what the server holds by then.
  const shownItems = numbered(loadedItems);

  const title = getListTitle(list, city, user);
  const isPoll = list.viewType === listViewTypes.POLL;
  const itemsWithLocation = shownItems.filter(isLocated);
  const hasMap = !isPoll && list.showTopMap !== false && itemsWithLocation.length > 0;
  const map = useRef<ListMapHandle>(null);
  const expansion = useMapExpansion({ list, hasMap, navigation, scroller });
  const goBack = expansion.isExpanded ? expansion.fold : () => navigationService.goBack();

  const sort = async (next: string) => {
    setDialog(undefined);
    const actionText = t('list.view.location_request_reason');
    const isPossible =
      next !== itemsSortTypes.DISTANCE ||
      (await PermissionsHelper.requestPermissionConditionally(PermissionsHelper.types.location, { actionText }));
    if (isPossible) await opened.sort(next);
  };
  const openCityDialog = () => {
    void loadTotals();
    setDialog('city');
  };
  const chooseCity = (next: City) => {
    setDialog(undefined);
    if (isSameCity(next, city)) map.current?.setMapToInitialPosition();
    else void opened.changeCity(next);
  };

  const addItem = () => openItemEditor(list, filterByCommunityId);
  // Who keeps a list to themselves fills it themselves.
  const isOwn = isOwnList(list, user?.id);
  const mayAdd = isOwn || list.collaborative;
  const invites = list.collaborative && Boolean(list.filteredTotals?.totalItems ?? list.totalItems);

  const { followItems } = useWantedItem({
    scroller,
    items: list.items?.data,
    isOpened: opened.isOpened,
    isChangingCity: opened.isChangingCity,
    initialFocusedItem: route.params?.initialFocusedItem,
    initialFocusedPage: route.params?.initialFocusedPage,
  });

  const head = (
    <ListHead
      picture={
        hasMap ? (
          <ListMap
            ref={map}
            items={shownItems}
            itemsWithLocation={itemsWithLocation}
            isExpanded={expansion.isExpanded}
            onExpandMap={expansion.expand}
          />
        ) : (
          <ListCover list={list} />
        )
      }
      isMapExpanded={expansion.isExpanded}
      goBack={goBack}
      isSaved={menu.isSaved}
      toggleSaved={menu.toggleSaved}
      isChangingCity={opened.isChangingCity}>
      <ListCard
        list={list}
        title={title}
        openMenu={menu.openMenu}
        sortBy={sortBy}
        openSortDialog={() => setDialog('sort')}
        cityFilter={isByCity ? { city, isDialogOpen: dialog === 'city', openDialog: openCityDialog } : undefined}
      />
      {expansion.isExpanded && isByCity && (
        <CommunityFilterButton
          viewType={CommunityFilterButton.viewTypes.MAP}
          cityName={city?.cityName}
          isFiltersDialogVisible={dialog === 'city'}
          toggleFiltersDialog={openCityDialog}
        />
      )}
      {(isOwn || invites || isSuperAdmin(user)) && <ListCallToAction cta={list.cta} onPress={addItem} />}
    </ListHead>
  );
  const scroll = {
    ref: scroller,
    disableInitialFetch: !opened.isOpened,
    ListHeaderComponent: head,
    ListFooterComponent: mayAdd && <ListItemsFooter onAddItem={addItem} />,
    ListLoadingComponent: <ListItemsLoadingState />,
    ListEmptyComponent: !mayAdd && (
      <GenericListEmptyState
        type={entityTypes.LIST}
        headerText={t('empty_states.myTheme.explore.header')}
        style={belowShadow}
      />
    ),
    ListErrorComponent: ErrorDefault,
    onUpdate: followItems,
  };
  return (
    <>
      {isPoll ? (
        <PollItems {...scroll} list={list} />
      ) : (
        <InfiniteScroll
          {...scroll}
          disableRefresh={isAndroid}
          showRefreshingSpinner={false}
          reducerStatePath={slotPath('lists', 'byId', list.id, 'items')}
          apiQuery={opened.itemsQuery}
          ListItemComponent={ListItem}
          listItemProps={{ filterByCommunityId, showTopMap: list.showTopMap }}
          onTopFetchAction={opened.onItemsLoaded}
          onTopFailureAction={opened.onItemsFailed}
          onScroll={event => {
            followScroll(event);
            expansion.followScroll(event);
          }}
        />
      )}
      <ScrolledHeader
        isShown={isPast && !isPoll && !expansion.isExpanded}
        title={title}
        isHideSearch
        rightComponent={<ListMenuButton onPress={menu.openMenu} />}
      />
      {dialog === 'sort' && (
        <SortDialog sortBy={sortBy} onClose={() => setDialog(undefined)} onSort={next => void sort(next)} />
      )}
      {dialog === 'city' && totals && (
        <CityDialog
          list={list}
          totals={totals}
          city={city}
          onClose={() => setDialog(undefined)}
          onChoose={chooseCity}
        />
      )}
      {menu.saveModal}
    </>
  );
}

/** Of the head's last card. */
const belowShadow = { marginTop: 15 };
