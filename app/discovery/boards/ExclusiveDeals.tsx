import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { EntityListsViewSubheader } from '@/components/shared/entity/lists/EntityListsViewSubheader';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { featuredTypes } from '@/core/vocabulary/suggestions';
import { CarouselItem } from '@/feed/suggestedItems/CarouselItem';
import { SuggestedItemLoadingState } from '@/feed/suggestedItems/SuggestedItemLoadingState';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import type { PostsRequest } from './boardParams';

function ExclusiveDeal({ data, index }: ListItemProps) {
  const isRightToLeft = useIsRightToLeft();
  return (
    <CarouselItem
      item={data}
      itemNumber={index}
      entityType={entityTypes.POST}
      size={CarouselItem.sizes.MEDIUM}
      originType={originTypes.DEALS_LOBBY}
      firstSlideStyle={isRightToLeft && styles.gapOnRight}
      style={[styles.card, isRightToLeft ? styles.gapOnLeft : styles.gapOnRight]}
    />
  );
}

/** Deals that the community has to itself, in another order each time. Made anew whenever the board loads anew. */
export function ExclusiveDeals({ request }: { request: PostsRequest }) {
  const { t } = useTexts();
  const [params] = useState({ ...request, isExclusive: true, featuredIn: featuredTypes.ENTITY_LOBBY });
  const totalCount = useAppSelector(({ deals }) => deals.exclusive?.totalCount);
  return (
    <View style={styles.block}>
      {totalCount !== 0 && <EntityListsViewSubheader leftText={t('deals.exclusive_title')} />}
      <InfiniteScroll
        horizontal
        disableRefresh
        resetDataOnFetchTop
        reducerStatePath={slotPath('deals', 'exclusive')}
        apiQuery={{ domain: 'posts', key: 'getPosts', params }}
        normalizedSchema="POSTS"
        options={inAnyOrder}
        ListItemComponent={ExclusiveDeal}
        ListLoadingComponent={<SuggestedItemLoadingState />}
        ListErrorComponent={Nothing}
      />
    </View>
  );
}

const inAnyOrder = { shuffle: true };

/** The board tells of a failure; the strip just isn't there. */
const Nothing = () => null;

const styles = StyleSheet.create({
  block: { marginTop: 20 },
  card: { marginBottom: 15 },
  gapOnLeft: { marginLeft: 15 },
  gapOnRight: { marginRight: 15 },
});
