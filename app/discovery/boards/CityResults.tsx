import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { useUser } from '@/components/kit/hooks/useUser';
import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import type { InfiniteScrollRef } from '@/components/lists/InfiniteScroll/types';
import { useOwnSlot } from '@/components/lists/InfiniteScroll/useOwnSlot';
import { postViewTracker } from '@/components/lists/postViewTracker';
import { EntitiesLoadingState } from '@/components/shared/entity/people/loadingStates';
import { ScrolledHeader } from '@/components/shared/headers/ScrolledHeader';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import { Lobby } from '@/components/shared/lobby/Lobby';
import { isEqual } from '@/core/collections';
import { findImage } from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { LocationCache } from '@/shell/session/LocationCache';
import { refreshUser } from '@/shell/session/memberState';
import { useAppDispatch } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import { BoardBar } from './BoardBar';
import { BoardHead } from './BoardHead';
import { hasBoardHeader } from './boardHeader';
import { isBoard } from './boardKinds';
import { BoardListItem } from './BoardListItem';
import { readBoard, type BoardFilters, type BoardParams, type OpenedBoard } from './boardParams';
import { BoardTop } from './BoardTop';
import { getCreateAction } from './createPost';
import { DealsIntro } from './DealsIntro';
import { describePosts } from './describePosts';
import { useBoardPlace } from './useBoardPlace';
import { useTargetedCarousel } from './useTargetedCarousel';
import { withCarousel } from './withCarousel';
import { useTotal } from '../useTotal';

type Screen = ScreenProps<'CityResults'>;

/** The posts of one type: on a board with filters for some types, in a plain list for the others. */
export function CityResults({ route, navigation }: Screen) {
  const type = useNeededParam(route.params.postType ?? route.params.entityType, route);
  const ownPlace = useBoardPlace();
  if (type === undefined) return null;
  const place = route.name === screenNames.Deals ? slotPath('deals') : ownPlace;
  const opened = readBoard(type, route.params);
  // A tab stays when it is opened anew, with other filters.
  return <Board key={JSON.stringify(opened)} {...{ opened, place, navigation }} params={route.params} />;
}

type Props = Pick<Screen, 'navigation'> & {
  opened: OpenedBoard;
  params: BoardParams;
  /** Of its list, in the store. */
  place: ReturnType<typeof useBoardPlace>;
};

function Board({ opened, params, place, navigation }: Props) {
  const { type, request } = opened;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const list = useRef<InfiniteScrollRef>(null);
  // The list loads for a choice, not whenever the device has moved.
  const [{ filters, position }, setChoice] = useState(() => choose(opened.filters));
  const [round, setRound] = useState(1);
  const chosenPosts = useTargetedCarousel(type);

  const isDeals = type === postTypes.DEAL;
  const asked = describePosts({ type, request, filters, position, user });
  const posts = {
    reducerStatePath: place,
    apiQuery: { domain: 'posts', key: 'getPosts', params: asked },
    normalizedSchema: 'POSTS',
  } as const;
  const slot = { ...posts, query: posts.apiQuery };
  const count = useTotal(slot);
  const isLoaded = Boolean(useOwnSlot(slot).data);

  const buttonOfHeader = useScrolledPast(150, showButton => navigation.setParams({ showButton }));
  const ownHeader = useScrolledPast(FloatingHeader.getAdjustedBreakpoint());
  const create = getCreateAction(type, filters.tags ?? undefined);
  const onFilter = (next: BoardFilters) => !isEqual(next, filters) && setChoice(choose(next));

  const reload = async () => {
    await Promise.all([list.current?.fetchTop(), dispatch(refreshUser())]);
  };
  const emptyText = (part: string) => {
    const texts = 'city.city_filtered_results.empty_states';
    return t(`${texts}.${type}.${part}`, { defaultValue: t(`${texts}.recommendation.${part}`) });
  };
  return (
    <View style={styles.screen} testID={`board_${type}`}>
      <Lobby
        ref={list}
        {...posts}
        resetDataOnFetchTop
        onTopPrefetchAction={({ isInitialFetch }) => !isInitialFetch && setRound(round + 1)}
        head={<BoardHead type={type} params={params} count={count} onAnswer={() => void reload().catch(() => {})} />}
        filters={filters}
        onFilter={onFilter}
        renderBar={isBoard(type) ? bar => <BoardBar {...bar} type={type} /> : undefined}
        foldsAt={isDeals ? 0 : 100}
        onScroll={event => {
          buttonOfHeader.followScroll(event);
          ownHeader.followScroll(event);
        }}
        extraTopComponentIndependent={
          isBoard(type) && <BoardTop {...{ type, filters, onFilter, round }} request={asked} />
        }
        // Among the posts, not in their place while they load.
        dataMutator={isLoaded && chosenPosts.length > 0 ? withCarousel(type, chosenPosts) : undefined}
        ListItemComponent={BoardListItem}
        ListLoadingComponent={
          <EntitiesLoadingState
            type={EntitiesLoadingState.COMPONENT_TYPE[type === postTypes.JOB ? 'COMPACT' : 'REGULAR']}
          />
        }
        ListEmptyComponent={
          <GenericListEmptyState type={type} headerText={emptyText('header')} bodyText={emptyText('text')} />
        }
        viewabilityConfig={postViewTracker.postViewabilityConfig}
        onViewableItemsChanged={postViewTracker.handleFeedViewableItemsChange}
      />
      {isDeals && <DealsIntro />}
      {!hasBoardHeader(type) && (
        <ScrolledHeader
          isShown={ownHeader.isPast || !findImage(`city.${type}`)}
          title={params.headerTitle ?? t(`city.page_headers.${type}`)}
          rightComponent={create && <IconButton isAwesomeIcon name="plus-circle" iconSize={22} onPress={create} />}
        />
      )}
    </View>
  );
}

const choose = (filters: BoardFilters) => ({ filters, position: LocationCache.getCachedLocation() });

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo } });
