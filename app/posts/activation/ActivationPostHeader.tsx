import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { CountryIcon } from '@/components/shared/CountryIcon';
import { openProfile } from '@/components/shared/entity/actors';
import { useContextName } from '@/components/shared/themes/useContextName';
import { isBoundlessEnabled } from '@/core/communityFeatures';
import type { AuthorRecord } from '@/core/records/common';
import type { PostContext, PostRecord } from '@/core/records/post';
import { isAppAdmin } from '@/core/roles';
import { isolateName } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { friendshipStatusType } from '@/core/vocabulary/members';
import { useTexts } from '@/i18n/useTexts';
import { isFriendRequestsAllowed } from '@/store/selectors/member';

import { openContext } from '../header/placement';
import { PostHeaderAddFriendIcon } from '../header/PostHeaderAddFriendIcon';
import { PostActionSheetButton } from '../menu/PostActionSheetButton';

type Props = {
  post: PostRecord;
  /** The question. */
  title: string;
  isPostPage?: boolean;
  /** Of the group whose screen shows the card. */
  screenContextId?: string;
};

const { FRIENDS, REQUEST_SENT, REQUEST_RECEIVED } = friendshipStatusType;

/** Between these nothing is left to ask. */
const acquainted: (number | undefined)[] = [FRIENDS, REQUEST_SENT, REQUEST_RECEIVED];

/** The question of an activation, and who has answered it. */
export function ActivationPostHeader({ post, title, isPostPage, screenContextId }: Props) {
  const { actor, context } = post;
  const isElsewhere = context?.type === entityTypes.GROUP && context.id !== screenContextId;
  return (
    <>
      <TurningRow text={title} style={styles.header}>
        <Avatar
          size="large1"
          entityId={actor?.id}
          name={actor?.name}
          themeColor={actor?.themeColor}
          thumbnail={actor?.media?.thumbnail}
          imageStyle={styles.face}
        />
        <View style={styles.texts}>
          <Text bold alignLocale size={22} lineHeight={25} numberOfLines={2} color={vardumColors.b30} role="heading">
            {title}
          </Text>
          {actor?.name && <AuthorLine post={post} actor={actor} title={title} />}
        </View>
        <PostActionSheetButton post={post} isPostPage={isPostPage} style={styles.menu} />
      </TurningRow>
      {isElsewhere ? <PublishedIn context={context} /> : <DashedBorder />}
    </>
  );
}

function AuthorLine({ post, actor, title }: { post: PostRecord; actor: AuthorRecord; title: string }) {
  const { t } = useTexts();
  const user = useUser();
  const { friendshipStatus } = actor;
  // Who asks here can take it back here.
  const [wasOffered] = useState(!acquainted.includes(friendshipStatus));
  const isOffered = !acquainted.includes(friendshipStatus) || (wasOffered && friendshipStatus === REQUEST_SENT);
  const [countryCode] = post.contextCountryCode ?? [];
  const mayAsk = actor.id !== user?.id && (isAppAdmin(user) || isFriendRequestsAllowed(actor));
  const name = isolateName(actor.name ?? '', t('common.by'));
  return (
    <TurningRow text={title} style={styles.author}>
      {countryCode !== undefined && isBoundlessEnabled(user?.nationalityGroup) && (
        <CountryIcon countryCode={Number(countryCode)} size={15} />
      )}
      <Text
        alignLocale
        size={16}
        lineHeight={22}
        numberOfLines={1}
        color={vardumColors.b60}
        style={styles.name}
        onPress={() => openProfile(actor)}>
        {t('posts.activation.post_actor_header', { name })}
      </Text>
      {mayAsk && isOffered && (
        <PostHeaderAddFriendIcon
          userId={actor.id}
          userName={actor.name ?? ''}
          friendshipStatus={friendshipStatus}
          postType={postTypes.ACTIVATION}
        />
      )}
    </TurningRow>
  );
}

function PublishedIn({ context }: { context: PostContext }) {
  const { t } = useTexts();
  const name = useContextName(context);
  const label = t('posts.activation.published_in');
  if (!name) return <DashedBorder />;
  return (
    <View style={styles.strip}>
      <Text alignLocale size={13} lineHeight={18} color={vardumColors.b60} numberOfLines={1}>
        {`${label} `}
        <Text size={13} lineHeight={18} color={vardumColors.azure} onPress={() => openContext(context)}>
          {isolateName(name, label)}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', gap: 10, padding: 15 },
  face: { width: 80, height: 80, borderWidth: 2, borderRadius: 15, borderColor: vardumColors.white },
  texts: { flex: 1, gap: 5 },
  author: { gap: 5 },
  name: { flexShrink: 1 },
  menu: { marginTop: -5 },
  strip: { justifyContent: 'center', height: 30, paddingHorizontal: 15, backgroundColor: vardumColors.paleGreyTwo },
});
