import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { Text } from '@/components/kit/texts/Text';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import { CountryIcon } from '@/components/shared/CountryIcon';
import { isBoundlessEnabled } from '@/core/communityFeatures';
import type { PostRecord } from '@/core/records/post';
import { isAppAdmin } from '@/core/roles';
import { vardumColors } from '@/core/tokens';
import { friendshipStatusType } from '@/core/vocabulary/codes';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { isFriendRequestsAllowed } from '@/store/selectors/member';

import { PostHeaderAddFriendButton } from './PostHeaderAddFriendButton';
import { PostHeaderPageFollowButton } from './PostHeaderPageFollowButton';

/** Where a post comes from. From outside the member's circle, its author can be befriended or followed at once. */
export function LocationLine({ post }: { post: PostRecord }) {
  const user = useUser();
  const { actor, context, contextCountryCode = [], postLocation } = post;
  if (context?.type === entityTypes.REGION || contextCountryCode.length > 1) return null;

  const [countryCode] = actor?.contextCountryCode ?? [];
  const isFlagShown = countryCode !== undefined && isBoundlessEnabled(user?.nationalityGroup);
  return (
    <View style={styles.line}>
      {postLocation && (
        <>
          {isFlagShown && <CountryIcon countryCode={Number(countryCode)} size={15} />}
          <Text size={13} lineHeight={18} color={vardumColors.azure} numberOfLines={1} style={styles.place}>
            {postLocation}
          </Text>
        </>
      )}
      <AuthorAction post={post} />
    </View>
  );
}

const { NOT_FRIENDS, REQUEST_SENT, REJECTED } = friendshipStatusType;

function AuthorAction({ post: { actor, communityItem, payload, postLocation } }: { post: PostRecord }) {
  const user = useUser();
  const postType = payload?.postType;
  if (!communityItem || !actor || postType === postTypes.SHARE) return null;
  const separator = postLocation && <Text color={vardumColors.b60}>·</Text>;

  if (actor.type === entityTypes.PAGE) {
    return (
      <>
        {separator}
        <PostHeaderPageFollowButton pageId={actor.id} />
      </>
    );
  }
  if (actor.type !== entityTypes.USER || actor.id === user?.id) return null;

  const { friendshipStatus = NOT_FRIENDS } = actor;
  const takesRequests = isFriendRequestsAllowed(actor);
  const isAsked = friendshipStatus === REQUEST_SENT || friendshipStatus === REJECTED;
  const mayAsk = friendshipStatus === NOT_FRIENDS && (takesRequests || isAppAdmin(user));
  if (!isAsked && !mayAsk) return null;
  return (
    <>
      {separator}
      <View>
        <PostHeaderAddFriendButton
          userId={actor.id}
          userName={actor.name ?? ''}
          friendshipStatus={friendshipStatus}
          postType={postType}
        />
        {!takesRequests && isAppAdmin(user) && <AdminIndicator top={0} end={-16} />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  place: { flexShrink: 1 },
});
