import { StyleSheet, View } from 'react-native';

import images from '@/core/images';
import type { AuthorRecord } from '@/core/records/common';
import type { PostRecord, SharedEntity } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { friendshipStatusType, userTypes } from '@/core/vocabulary/members';
import { ItemCtaHeader } from '@/posts/header/ItemCtaHeader';
import { PostHeader } from '@/posts/header/PostHeader';
import { PostHeaderAddFriendIcon } from '@/posts/header/PostHeaderAddFriendIcon';

import { getPortrait } from '../../backend/world/pictures';
import type { Examples } from '../examples';
import { addressOf } from '../pictures';
import { SignedIn } from '../SignedIn';
import { useWords } from '../words';

const { NOT_FRIENDS, REQUEST_SENT, REJECTED } = friendshipStatusType;

const yesterday = new Date(Date.now() - 30 * 3_600_000).toISOString();
const picture = { type: 'image', url: addressOf(images.neighborhood.hood_default), ratio: 1.5 } as const;

type Post = Partial<Omit<PostRecord, 'actor'>> & { actor?: Partial<AuthorRecord> };

/** One header above the beginning of its content. */
function Card({ actor, ...post }: Post) {
  const { name } = useWords();
  const author = {
    id: 'dana',
    type: 'user',
    name,
    themeColor: '7d85f4',
    media: { thumbnail: getPortrait('Dana Levy') },
    privacyPermissions: { friendRequests: true },
    ...actor,
  };
  return (
    <View style={styles.card}>
      <PostHeader
        post={{
          id: 'p',
          eventTime: yesterday,
          postLocation: 'Berlin',
          payload: { postType: 'statusUpdate', text: 'Hello' },
          ...post,
          actor: author,
        }}
      />
      <View style={styles.content} />
    </View>
  );
}

const show = (...posts: Post[]) =>
  function Cards() {
    return posts.map((post, index) => <Card key={index} {...post} />);
  };

const inGroup = (name: string) => ({ id: 'g', type: 'group', name, payload: { groupType: '0' } });

const sharing = (sharedEntity: SharedEntity, more?: Post): Post => ({
  payload: { postType: 'entityShare', text: 'Look!', templateData: { entityCreation: Boolean(more?.edited) } },
  sharedEntity,
  ...more,
  edited: false,
});

const thing = { id: 'e', name: 'Picnic' };

export const examples: Examples = {
  'Plain, edited, pinned, to come': show(
    {},
    { edited: true },
    { edited: true, injectedPinnedPost: true },
    { scheduledDate: '2031-05-01T17:30:00Z', postLocation: null },
  ),
  'From outside the circle: to befriend, asked, turned down; to follow': show(
    { communityItem: true },
    { communityItem: true, actor: { friendshipStatus: REQUEST_SENT } },
    { communityItem: true, actor: { friendshipStatus: REJECTED }, postLocation: null },
    { communityItem: true, actor: { type: 'page', name: 'Café Shemesh', media: {} } },
  ),
  'For an administrator, with flags: takes no requests': ({ name }) => (
    <SignedIn
      as={{
        userType: userTypes.ADMIN,
        nationalityGroup: { id: 'n', name, featureFlags: { useCountryGranularityFeatures: true } },
      }}>
      <Card
        communityItem
        actor={{ friendshipStatus: NOT_FRIENDS, privacyPermissions: {}, contextCountryCode: ['376'] }}
      />
    </SignedIn>
  ),
  'With a role': show(
    { actor: { roles: ['regionalManager'], rolePrefix: 'Berlin' } },
    { actor: { roles: ['nationalManager'] }, edited: true, communityItem: true },
    { actor: { roles: ['expert'], tags: ['legal'], type: 'page' }, communityItem: true },
  ),
  'In a group; a guide; with a picture': ({ title }) => (
    <>
      <Card context={inGroup(title)} />
      <Card payload={{ postType: 'guide', text: 'Hello' }} />
      <Card payload={{ postType: 'deal', text: 'Hello', mediaGallery: [picture] }} />
    </>
  ),
  Shares: ({ title, name }) => (
    <>
      <Card {...sharing({ entityType: 'event', entityId: 'e', entity: thing })} />
      <Card
        {...sharing(
          {
            entityType: 'post',
            entityId: 'g',
            entity: { post: { id: 'g', payload: { postType: 'guide' }, actor: { id: 'omer', type: 'user', name } } },
          },
          { context: inGroup(title) },
        )}
      />
      <Card {...sharing({ entityType: 'list', entityId: 'l', entity: thing }, { edited: true })} />
      <Card {...sharing({ entityType: 'group', entityId: 'g', entity: null })} />
    </>
  ),
  PostHeaderAddFriendIcon: ({ name }) => (
    <View style={styles.row}>
      {[NOT_FRIENDS, REQUEST_SENT, REJECTED].map(friendshipStatus => (
        <PostHeaderAddFriendIcon
          key={friendshipStatus}
          userId="dana"
          userName={name}
          friendshipStatus={friendshipStatus}
        />
      ))}
    </View>
  ),
  'ItemCtaHeader, with a face and with a title': ({ title, sentence }) => (
    <>
      <ItemCtaHeader mediaSource={images.common.gradientGreenWithVardumLogo} />
      <ItemCtaHeader
        isTitleBold
        withCreatorAvatar={false}
        mediaSource={images.common.gradientGreenWithVardumLogo}
        title={title.slice(0, 50)}
        subTitle={sentence.slice(0, 30)}
      />
    </>
  ),
  'ItemCtaHeader, small, with a picture and without a face': ({ name }) => (
    <>
      <ItemCtaHeader
        size="small"
        mediaUrl={picture.url}
        user={{ id: 'dana', name, media: { thumbnail: getPortrait('Dana Levy') } }}
      />
      <ItemCtaHeader size="small" withCreatorAvatar={false} mediaUrl={picture.url} title={name} />
    </>
  ),
};

const styles = StyleSheet.create({
  card: { marginBottom: 15, marginHorizontal: -5, borderRadius: 15, borderWidth: 1, borderColor: vardumColors.b90 },
  content: { height: 25 },
  row: { flexDirection: 'row', gap: 20 },
});
