import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import images from '@/core/images';
import type { ListItemRecord, SentList } from '@/core/records/community';
import type { PostPayload, PostRecord } from '@/core/records/post';
import { entityTypes, passivePostSubTypes, postTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { listViewTypes } from '@/core/vocabulary/lists';
import { ActivationPost } from '@/posts/activation/ActivationPost';
import { IntroductionPost } from '@/posts/introduction/IntroductionPost';
import { IntroductionPostEditor } from '@/posts/introduction/IntroductionPostEditor';
import { PollPost } from '@/posts/poll/PollPost';
import { Post } from '@/posts/Post';
import { useAppDispatch } from '@/store/hooks';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';
import { SignedIn } from '../SignedIn';
import type { Words } from '../words';

const city = { type: 'image' as const, url: addressOf(images.neighborhood.hood_default), ratio: 1.4 };
const media = { ...city, thumbnail: city.url };

const makePost = ({ name }: Words, payload: PostPayload, fields: Partial<PostRecord> = {}): PostRecord => ({
  id: `${payload.postType} ${payload.postSubType}`,
  actor: { id: 'dana', name, type: 'user', themeColor: 'ec80b2', privacyPermissions: { friendRequests: true } },
  eventTime: new Date(Date.now() - 50 * 3_600_000).toISOString(),
  likes: 3,
  payload,
  ...fields,
});

const answer = (words: Words, fields?: Partial<PostRecord>) =>
  makePost(
    words,
    { postType: postTypes.ACTIVATION, title: words.title, text: words.paragraph, mediaGallery: [media] },
    { numOfSimilarPosts: 12, ...fields },
  );

const introduction = (words: Words, fields?: Partial<PostRecord>) =>
  makePost(
    words,
    {
      postType: postTypes.INTRODUCTION,
      text: words.paragraph,
      templateData: { introText: `${words.sentence}\n` },
    },
    fields,
  );

const votes = [12, 7, 1, 0, 0];

function makePoll({ title, word, sentence: description }: Words, id: string, totalVotes: number): SentList {
  const items = votes.map((count, index): ListItemRecord => ({
    id: `${id} ${index}`,
    title: index % 2 ? word : title,
    totalVotes: totalVotes && count,
    voted: index === 0 && totalVotes > 0,
    media: index ? [] : [media],
  }));
  return { id, name: title, description, viewType: listViewTypes.POLL, totalVotes, totalItems: items.length, items };
}

/** Puts a list where posts look for its items. */
function Poll({ words, list, ...look }: { words: Words; list: SentList; maxVisibleItems?: number }) {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch({ type: 'LIST_LOADED', payload: list }), [dispatch, list]);
  const { items, ...entity } = list;
  const shared = { entityType: entityTypes.LIST, entityId: list.id, entity: { ...entity, items: { data: items } } };
  const post = makePost(words, { postType: postTypes.SHARE }, { sharedEntity: shared });
  return <PollPost data={post} {...look} />;
}

const Feed = ({ children }: { children: ReactNode }) => <View style={styles.feed}>{children}</View>;

const member = {
  name: 'Noa Berg',
  community: { id: 'c', name: 'Berlin', destinationTagName: 'berlin' },
  nationalityGroup: { id: 'n', name: 'Israelis', featureFlags: { useCountryGranularityFeatures: true } },
};

const standard = [postTypes.STATUS_UPDATE, postTypes.TIP_REQUEST, postTypes.GUIDE, postTypes.JOB];

export const examples: Examples = {
  'In a feed': words => (
    <Feed>
      {standard.map(postType => (
        <Post
          key={postType}
          data={makePost(words, { postType, title: words.title, text: words.sentence, mediaGallery: [media] })}
        />
      ))}
    </Feed>
  ),
  'On a board, and a post that waits': words => (
    <Feed>
      <Post
        originType="Post Result List"
        data={makePost(words, { postType: postTypes.JOB, title: words.title, text: words.sentence })}
      />
      <Post
        data={makePost(
          words,
          { postType: postTypes.STATUS_UPDATE, text: words.sentence },
          { scheduledDate: '2030-05-01T10:00:00Z' },
        )}
      />
    </Feed>
  ),
  'A connected gallery': words => (
    <Feed>
      <Post
        data={makePost(words, {
          postType: postTypes.PASSIVE_POST,
          postSubType: passivePostSubTypes.INSTAGRAM_CONNECT,
          templateData: { entity: { instagramV2Token: 'local-gallery' } },
        })}
      />
    </Feed>
  ),
  'A poll, short and whole': words => (
    <Feed>
      <Poll words={words} list={makePoll(words, 'poll', 20)} maxVisibleItems={4} />
      <Poll words={words} list={makePoll(words, 'new poll', 0)} />
    </Feed>
  ),
  'An answer to an activation': words => (
    <SignedIn as={member}>
      <Feed>
        <ActivationPost data={answer(words, { contextCountryCode: ['376'] })} />
        <ActivationPost data={answer(words, { context: { id: 'g', type: 'group', name: words.title } })} />
      </Feed>
    </SignedIn>
  ),
  'An introduction, and one’s own': words => (
    <Feed>
      <IntroductionPost data={introduction(words)} />
      <SignedIn as={{ id: 'dana' }}>
        <IntroductionPost data={introduction(words, { id: 'own' })} />
      </SignedIn>
    </Feed>
  ),
  'Writing an introduction': words => (
    <SignedIn as={{ ...member, name: words.name }}>
      <Feed>
        <IntroductionPostEditor />
      </Feed>
    </SignedIn>
  ),
  'Editing one': words => (
    <SignedIn
      as={{
        ...member,
        name: words.name,
        media: { profile: media.url },
        journey: { origin: words.title, currentlyLiveIn: words.word, arrivedDate: '2019-04-01' },
      }}>
      <Feed>
        <IntroductionPostEditor mode={editModes.EDIT} postId="intro" text={words.sentence} />
      </Feed>
    </SignedIn>
  ),
};

// Cards keep their own distance from the edges.
const styles = StyleSheet.create({ feed: { marginHorizontal: -15 } });
