import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { Text } from '@/components/kit/texts/Text';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import { CountryIcon } from '@/components/shared/CountryIcon';
import { isBoundlessEnabled } from '@/core/communityFeatures';
import type { PostRecord } from '@/core/records/post';
import { isAppAdmin } from '@/core/roles';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { friendshipStatusType } from '@/core/vocabulary/members';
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
        <View style={styles.place}>
          {isFlagShown && <CountryIcon countryCode={Number(countryCode)} size={15} />}
          <Text size={13} lineHeight={18} color={vardumColors.azure} numberOfLines={1} style={styles.name}>
            {postLocation}
          </Text>
        </View>
      )}
      <AuthorAction post={post} />
    </View>
  );
}

const { NOT_FRIENDS, REQUEST_SENT, REJECTED } = friendshipStatusType;

function AuthorAction({ post: { actor, communityItem, payload, postLocation } }: { post: PostRecord }) {
  const viewer = useUser();
  const postType = payload?.postType;
  const isAfterPlace = Boolean(postLocation);
  if (!communityItem || !actor || postType === postTypes.SHARE) return null;
  if (actor.type === entityTypes.PAGE) {
    return <PostHeaderPageFollowButton pageId={actor.id} isAfterPlace={isAfterPlace} />;
  }
  if (actor.type !== entityTypes.USER || actor.id === viewer?.id) return null;

  const { id: userId, name: userName = '', friendshipStatus = NOT_FRIENDS } = actor;
  const takesRequests = isFriendRequestsAllowed(actor);
  const isAdmin = isAppAdmin(viewer);
  const isAsked = friendshipStatus === REQUEST_SENT || friendshipStatus === REJECTED;
  if (!isAsked && !(friendshipStatus === NOT_FRIENDS && (takesRequests || isAdmin))) return null;
  return (
    <View>
      <PostHeaderAddFriendButton {...{ userId, userName, friendshipStatus, postType, isAfterPlace }} />
      {isAdmin && !takesRequests && <AdminIndicator end={-16} />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 5, maxWidth: '100%' },
  name: { flexShrink: 1 },
});
