import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import images from '@/core/images';
import type { CommentRecord, CommentThread } from '@/core/records/comment';
import { entityTypes } from '@/core/vocabulary/content';
import { Comment } from '@/posts/comments/Comment';
import { CommentInput } from '@/posts/comments/CommentInput';
import { useAppDispatch } from '@/store/hooks';

import { getPortrait } from '../../backend/world/pictures';
import type { Examples } from '../examples';
import { addressOf } from '../pictures';
import { useWords } from '../words';

const post = { type: entityTypes.POST, id: 'p' };

const yesterday = new Date(Date.now() - 30 * 3_600_000).toISOString();

type Written = Partial<CommentRecord> & { replies?: Partial<CommentRecord>[] };

/** One comment as the server has sent it. */
function Sent({ replies = [], ...written }: Written) {
  const { name, sentence } = useWords();
  const dispatch = useAppDispatch();
  const id = JSON.stringify(written);
  const write = (comment: Partial<CommentRecord>, index: number): CommentThread => ({
    id: `${id}${index}`,
    eventTime: yesterday,
    text: sentence,
    ...comment,
    actor: { id: 'dana', type: 'user', name, media: { thumbnail: getPortrait('Dana Levy') }, ...comment.actor },
    comments: [],
  });
  const thread = { ...write(written, 0), comments: replies.map((reply, index) => write(reply, index + 1)) };
  const payload = { postId: id, post: { id }, comments: [thread] };
  useEffect(() => void dispatch({ type: 'GET_POST_SUCCESS', payload }));
  return [thread, ...thread.comments].map(comment => (
    <Comment
      key={comment.id}
      commentId={comment.id}
      topContextEntity={post}
      topEntityOwnership={false}
      onReplyPress={() => {}}
    />
  ));
}

const picture = { type: 'image', url: addressOf(images.neighborhood.hood_default) } as const;

export const examples: Examples = {
  'With replies': () => <Sent likes={2} liked replies={[{ likes: 1 }, { text: 'Yes!' }]} />,
  'Being sent; of somebody with a role': () => (
    <>
      <Sent posting />
      <Sent actor={{ id: 'omer', type: 'user', roles: ['regionalManager'], rolePrefix: 'Berlin' }} />
    </>
  ),
  'A picture without words': () => <Sent text="" media={picture} />,
  'The field below a thread': () => (
    <View style={styles.thread}>
      <CommentInput contextEntity={post}>
        <View />
      </CommentInput>
    </View>
  ),
};

const styles = StyleSheet.create({ thread: { height: 120 } });
