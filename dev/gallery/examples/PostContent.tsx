import { StyleSheet, View } from 'react-native';

import images from '@/core/images';
import type { PageRecord } from '@/core/records/community';
import type { PostPayload, PostRecord } from '@/core/records/post';
import { commonStyles, vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, passivePostSubTypes, postSubTypes, postTypes } from '@/core/vocabulary/content';
import { dealOfferTypes } from '@/core/vocabulary/deals';
import type { PostContentProps } from '@/posts/cardProps';
import { JoinedYourCommunityPost } from '@/posts/content/JoinedYourCommunityPost';
import { PostContent } from '@/posts/content/PostContent';
import { PostContentMeta } from '@/posts/content/PostContentMeta';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';
import { SignedIn } from '../SignedIn';
import type { Words } from '../words';

const picture = (source: Parameters<typeof addressOf>[0], ratio = 1.4) => ({
  type: 'image' as const,
  url: addressOf(source),
  thumbnail: addressOf(source),
  ratio,
});
const city = picture(images.neighborhood.hood_default);
const people = picture(images.introduction.introductionBg);

const inDays = (days: number) => new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString();

const location = {
  fullAddress: 'Kantstr. 44, 10625 Berlin, Berlin, Germany',
  coordinates: [13.31, 52.5] as [number, number],
};

const pageOf = ({ title }: Words): PageRecord => ({
  id: 'page',
  name: title,
  media: city,
  address: location,
  website: 'cooks.example',
  owners: [{ userId: 'owner' }],
  reviewsCount: 1234,
  rating: { avgRating: 4.5 },
});

/** What a post of each type holds. */
const payloads: Record<string, (words: Words) => PostPayload> = {
  [postTypes.STATUS_UPDATE]: ({ paragraph }) => ({ text: paragraph + paragraph, mediaGallery: [city, people] }),
  [postTypes.NEWS]: ({ paragraph }) => ({ text: paragraph + paragraph }),
  [postTypes.TIP_REQUEST]: ({ sentence }) => ({ text: sentence }),
  [postTypes.RECOMMENDATION]: words => ({
    text: words.paragraph,
    mediaGallery: [people],
    page: pageOf(words),
    templateData: { rating: 4, reviewId: 'review' },
  }),
  [postTypes.GUIDE]: ({ title, paragraph }) => ({ title, text: paragraph }),
  [postTypes.JOB]: ({ title, paragraph, name }) => ({
    title,
    text: paragraph,
    postSubType: postSubTypes.OFFERING,
    location,
    templateData: { company: name, workFromHome: true },
  }),
  [postTypes.REAL_ESTATE]: ({ title, paragraph }) => ({
    title,
    text: paragraph,
    postSubType: postSubTypes.OFFERING,
    mediaGallery: [city],
    location,
    templateData: { price: 1980, size: '62', rooms: 2, startDate: '2026-05-03', endDate: '2026-05-10' },
  }),
  [postTypes.GIVE_TAKE]: ({ title, sentence }) => ({
    title,
    text: sentence,
    postSubType: postSubTypes.OFFERING,
    mediaGallery: [people],
    location: { placeName: 'Kreuzberg' },
  }),
  [postTypes.DEAL]: words => ({
    title: words.title,
    text: words.paragraph,
    active: true,
    page: pageOf(words),
    mediaGallery: [people],
    templateData: {
      offer: { type: dealOfferTypes.FIXED_PRICE, value: 19.5 },
      price: 28,
      endTime: inDays(5),
      daysLeft: 5,
      isVardumExclusive: true,
    },
  }),
  [postTypes.GROUP_ANNOUNCEMENT]: ({ title, sentence }) => ({ title, text: sentence }),
  [postTypes.PASSIVE_POST]: ({ title, sentence }) => ({
    postSubType: passivePostSubTypes.LIST_ITEM_CREATED,
    templateData: {
      entityType: entityTypes.LIST_ITEM,
      entity: { id: 'item', title, description: sentence, media: [city], location },
    },
  }),
};

const tags: Record<string, string[]> = {
  [postTypes.GIVE_TAKE]: ['free'],
  [postTypes.REAL_ESTATE]: ['sublet'],
  [postTypes.JOB]: ['tech'],
};

const makePost = (postType: string, words: Words): PostRecord => ({
  id: postType,
  actor: { id: 'dana', name: words.name, type: 'user', themeColor: 'ec80b2' },
  eventTime: inDays(-2),
  tags: tags[postType],
  payload: { postType, ...payloads[postType]?.(words) },
});

const share = (words: Words, sharedEntity: PostRecord['sharedEntity']): PostRecord => ({
  ...makePost(postTypes.SHARE, words),
  payload: { postType: postTypes.SHARE, text: words.sentence },
  sharedEntity,
});

const community = { id: 'c', name: 'Berlin', cityName: 'Berlin', destinationPricing: { currencyCode: 'EUR' } };

const Cards = ({ posts, ...place }: Omit<PostContentProps, 'post'> & { posts: PostRecord[] }) => (
  <SignedIn as={{ userType: 1, community }}>
    <View style={[styles.cards, place.isPostPage && styles.pages]}>
      {posts.map(post => (
        <View key={post.id + post.sharedEntity?.entityType} style={styles.card}>
          <PostContent post={post} {...place} />
        </View>
      ))}
    </View>
  </SignedIn>
);

const types = Object.keys(payloads);
const { JOB, REAL_ESTATE, GIVE_TAKE, GUIDE, DEAL } = postTypes;

const all = (words: Words) => types.map(type => makePost(type, words));
const some = (words: Words, chosen: string[]) => chosen.map(type => makePost(type, words));

export const examples: Examples = {
  'In a feed': words => <Cards posts={all(words)} />,
  'On a board': words => (
    <Cards
      isAlternatePostView
      originType={originTypes.POST_RESULT}
      posts={some(words, [JOB, REAL_ESTATE, GIVE_TAKE, GUIDE, DEAL])}
    />
  ),
  'On its page': words => (
    <>
      <Cards
        isPostPage
        posts={all(words).filter(({ id }) => ![JOB, REAL_ESTATE, GIVE_TAKE, GUIDE, DEAL].some(type => type === id))}
      />
      <Cards
        isPostPage
        isAlternatePostView
        posts={some(words, [JOB, REAL_ESTATE, GIVE_TAKE, GUIDE, DEAL]).map(post => ({ ...post, mapUrl: city.url }))}
      />
    </>
  ),
  'Deals among others': words => <Cards isAlternatePostView isDealsAlternatePreview posts={some(words, [DEAL])} />,
  'Where it belongs': () => (
    <SignedIn as={{ community }}>
      <View>
        {[...types, entityTypes.GROUP, entityTypes.PAGE].map(type => (
          <PostContentMeta
            key={type}
            isBreadcrumbsShown
            contentType={type}
            postSubType={postSubTypes.OFFERING}
            tags={tags[type]}
            price={type === REAL_ESTATE ? 1980 : undefined}
          />
        ))}
      </View>
    </SignedIn>
  ),
  'New members': words => {
    const members = Array.from({ length: 9 }, (_, index) => ({
      id: String(index),
      name: words.name,
      themeColor: 'ec80b2',
      media: index % 2 ? { thumbnail: people.url } : undefined,
    }));
    const post: PostRecord = {
      id: 'joined',
      newUsers: { data: members, totalCount: 25 },
      payload: {
        postType: postTypes.PASSIVE_POST,
        postSubType: passivePostSubTypes.COMMUNITY_JOINED,
        title: words.title,
        text: words.sentence,
      },
    };
    return (
      <SignedIn as={{ userType: 1 }}>
        <JoinedYourCommunityPost data={post} />
      </SignedIn>
    );
  },
  Shared: words => {
    const { title: name, sentence: description } = words;
    return (
      <Cards
        posts={[
          ...some(words, [postTypes.STATUS_UPDATE, GUIDE, DEAL, postTypes.RECOMMENDATION]).map(post => ({
            ...share(words, { entityType: entityTypes.POST, entityId: post.id, entity: { post } }),
            id: post.id,
          })),
          share(words, { entityType: entityTypes.PAGE, entityId: 'page', entity: { page: pageOf(words) } }),
          share(words, {
            entityType: entityTypes.GROUP,
            entityId: 'g',
            entity: { id: 'g', name, description, media: people, memberType: null },
          }),
          share(words, {
            entityType: entityTypes.EVENT,
            entityId: 'e',
            entity: { id: 'e', name, media: city, startTime: inDays(3), hostType: 'online', address: location },
          }),
          share(words, {
            entityType: entityTypes.LIST,
            entityId: 'l',
            entity: {
              id: 'l',
              name: `${name} {{polygon}}`,
              media: people,
              mapUrl: { wide: city.url },
              totalItems: 12,
              createdAt: inDays(-30),
            },
          }),
          { ...share(words, { entityType: entityTypes.POST, entityId: 'x' }), id: 'gone' },
        ]}
      />
    );
  },
};

const styles = StyleSheet.create({
  cards: { gap: 15, marginHorizontal: -5, padding: 0 },
  pages: { marginHorizontal: -15 },
  card: { borderRadius: 15, backgroundColor: vardumColors.white, ...commonStyles.smallShadow },
});
