import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { TurningRow, turnedRow } from '@/components/kit/layout/TurningRow';
import { RatingStars } from '@/components/kit/pictures/RatingStars';
import { Text } from '@/components/kit/texts/Text';
import { ActorBar } from '@/components/shared/entity/ActorBar';
import { asActor, type Actor } from '@/components/shared/entity/actors';
import type { PageRecord } from '@/core/records/community';
import type { PostRecord } from '@/core/records/post';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { zerolessToFixed } from '@/core/values';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { PostPageMenu } from './PostPageMenu';
import { PostTitle } from './PostTitle';
import { DealEndTimeIndicator } from '../deals/DealEndTimeIndicator';
import { ExclusiveOfferIndicator } from '../deals/ExclusiveOfferIndicator';

type Props = { post: PostRecord };

type CardProps = Props & {
  /** Among many deals: that it is exclusive stands first. */
  isPreview?: boolean;
};

/** On a card: whose deal it is and what it is called. */
export function DealHeadline({ post, isPreview = false }: CardProps) {
  const { title, page, templateData } = post.payload ?? {};
  const exclusive = templateData?.isVardumExclusive && <ExclusiveOfferIndicator />;
  return (
    <View style={styles.onCard}>
      {isPreview && exclusive}
      <ActorBar
        isEllipsis
        alignLocale
        withoutCreationTime
        isWithNavigation={false}
        post={post}
        actor={asActor(page)}
        textColor={vardumColors.lightIndigo}
      />
      {title && <PostTitle isDeal>{title}</PostTitle>}
      {!isPreview && exclusive}
    </View>
  );
}

/** On its own page: how long the deal still holds, what it is called, and who offers it. */
export function DealPageHeadline({ post }: Props) {
  const { title, page, active, templateData = {} } = post.payload ?? {};
  const { endTime, daysLeft, isVardumExclusive } = templateData;
  const isRightToLeft = useIsRightToLeft();
  return (
    <View style={styles.onPage}>
      <View style={[turnedRow(isRightToLeft), styles.state]}>
        <View style={[turnedRow(isRightToLeft), styles.states]}>
          {isVardumExclusive && <ExclusiveOfferIndicator />}
          {isVardumExclusive && endTime && <Text color={vardumColors.b70}>·</Text>}
          <DealEndTimeIndicator dealEndTime={endTime} daysLeft={daysLeft} active={active} />
        </View>
        <PostPageMenu post={post} />
      </View>
      {title && (
        <PostTitle isDeal isPostPage>
          {title}
        </PostTitle>
      )}
      <Offerers post={post} />
      {page && Boolean(page.reviewsCount) && <PageRating page={page} />}
    </View>
  );
}

/** The page that offers a deal, and whoever has posted it for that page. */
function Offerers({ post }: Props) {
  const { t } = useTexts();
  const { actor } = post;
  const { page } = post.payload ?? {};
  const isOwn = actor?.id === page?.id || page?.owners?.some(({ userId }) => userId === actor?.id);
  return (
    <>
      {!isOwn && <By label={t('deals.deal_page.post_by')} post={post} actor={actor} color={vardumColors.b30} />}
      <By label={t('deals.deal_page.offered_by')} post={post} actor={asActor(page)} color={vardumColors.lightIndigo} />
    </>
  );
}

type ByProps = Props & { label: string; actor?: Actor; color: string };

const By = ({ label, post, actor, color }: ByProps) => (
  <TurningRow text={label} style={styles.by}>
    <Text size={13} lineHeight={24} color={vardumColors.b70} style={styles.label}>
      {label.trim()}
    </Text>
    <View style={styles.name}>
      <ActorBar isEllipsis withoutCreationTime showPrefix={false} post={post} actor={actor} textColor={color} />
    </View>
  </TurningRow>
);

function PageRating({ page }: { page: PageRecord }) {
  const { p } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const { id: entityId, rating, reviewsCount = 0 } = page;
  return (
    <Touchable
      role="link"
      aria-label={p(reviewsCount, 'review.count')}
      activeOpacity={1}
      onPress={() => navigationService.navigate(screenNames.PageView, { entityId, isScrollToReview: true })}
      style={[turnedRow(isRightToLeft), styles.rating]}>
      <Text size={13} color={vardumColors.gunmetal}>
        {zerolessToFixed(rating?.avgRating, 2)}
      </Text>
      <RatingStars rating={rating?.avgRating} size={10} gap={2} style={styles.stars} />
      <Text size={13} color={vardumColors.b70}>
        {`(${numberWithCommas(reviewsCount) || 0})`}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  onCard: { gap: 4, marginTop: 15, paddingHorizontal: 15, paddingBottom: 6 },
  onPage: { gap: 4, marginTop: 15, paddingHorizontal: 15 },
  state: { justifyContent: 'space-between' },
  states: { flexShrink: 1, flexWrap: 'wrap', columnGap: 5 },
  by: { gap: 4 },
  label: { flexShrink: 0 },
  name: { flexShrink: 1 },
  rating: { gap: 5, marginVertical: 3 },
  stars: { pointerEvents: 'none' },
});
