import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { clamp } from '@/core/collections';
import type { PageRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { getSlot, slotPath } from '@/store/slots/paths';

import { CreateDealCard, DealCard, GAP } from './DealCard';

type Props = { page: PageRecord; onlyActiveDeals?: boolean };

const SIDE = 15;
/** How much of the next card is in sight. */
const NEXT = 25;
const MAX_DOTS = 8;

/** What a page offers. Its owner adds more from here. */
export function DealsCarousel({ page, onlyActiveDeals = false }: Props) {
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState(0);
  const reducerStatePath = slotPath('pages', 'deals', page.id);
  const total = useAppSelector(state => getSlot(state, reducerStatePath)?.totalCount ?? 0);
  const isOwner = Boolean(page.ownedByYou);

  const count = total + Number(isOwner);
  const cardWidth = width - SIDE - (count === 1 ? SIDE : GAP + NEXT);
  const followScroll = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShown(Math.floor((contentOffset.x - NEXT + width / 2) / cardWidth));

  return (
    <View style={count > 0 && styles.deals}>
      {count > 0 && (
        <Text bold alignLocale size={18} lineHeight={24} color={vardumColors.b30} role="heading" style={styles.title}>
          {t('page.view.deals.title')}
        </Text>
      )}
      <InfiniteScroll
        horizontal
        reducerStatePath={reducerStatePath}
        apiQuery={{
          domain: 'posts',
          key: 'getPosts',
          params: { postType: postTypes.DEAL, pageId: page.id, ...(onlyActiveDeals && { active: true }) },
        }}
        normalizedSchema="FEED"
        ListItemComponent={DealCard}
        listItemProps={{ width: cardWidth }}
        ListErrorComponent={Nothing}
        ListFooterComponent={isOwner && <CreateDealCard page={page} width={cardWidth} />}
        contentContainerStyle={count > 0 && styles.cards}
        onScroll={followScroll}
        testID="pageDeals"
      />
      {count > 1 && count <= MAX_DOTS && <Dots count={count} active={shown} />}
    </View>
  );
}

/** The page does without its deals. */
const Nothing = () => null;

function Dots({ count, active }: { count: number; active: number }) {
  const isRightToLeft = useIsRightToLeft();
  const current = clamp(active, 0, count - 1);
  return (
    <View style={[turnedRow(isRightToLeft), styles.dots]}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, index === current && styles.activeDot]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  deals: { paddingVertical: 15, backgroundColor: vardumColors.paleGreyTwo },
  title: { marginHorizontal: SIDE },
  // Leaves room for the shadows.
  cards: { paddingHorizontal: SIDE - GAP / 2, paddingTop: 10, paddingBottom: 12 },
  dots: { justifyContent: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: vardumColors.b80 },
  activeDot: { backgroundColor: vardumColors.b60 },
});
