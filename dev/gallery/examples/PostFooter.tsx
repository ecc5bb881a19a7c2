import { StyleSheet, View } from 'react-native';

import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { userTypes } from '@/core/vocabulary/members';
import { CommentsCounter, ThanksCounter, ViewsCounter } from '@/posts/footer/compactCounters';
import { PostFooter } from '@/posts/footer/PostFooter';

import type { Examples } from '../examples';
import { SignedIn } from '../SignedIn';

const nothing = () => {};

const show = (...posts: Partial<PostRecord>[]) =>
  function Footers() {
    return posts.map((post, index) => (
      <View key={index} style={styles.card}>
        <PostFooter post={{ id: 'p', payload: { postType: 'statusUpdate' }, ...post }} />
      </View>
    ));
  };

const Ranked = show({ likes: 2, score: 1500, context: { type: 'region', name: 'North' } });

export const examples: Examples = {
  'Nobody yet; many': show({}, { likes: 1234, liked: true, comments: 12, shares: 3, views: 20_500 }),
  'A question; what can not be shared': show(
    { likes: 3, payload: { postType: 'tipRequest' } },
    { likes: 3, payload: { postType: 'introduction' } },
  ),
  'For an administrator': () => (
    <SignedIn as={{ userType: userTypes.ADMIN }}>
      <Ranked />
    </SignedIn>
  ),
  'Compact counters': () => (
    <View style={styles.row}>
      <CommentsCounter comments={4} onPress={nothing} />
      <CommentsCounter onPress={nothing} />
      <ThanksCounter likes={12} onPress={nothing} />
      <ViewsCounter views={1200} />
    </View>
  ),
};

const styles = StyleSheet.create({
  card: { marginBottom: 15, backgroundColor: vardumColors.fillGrey },
  row: { flexDirection: 'row', gap: 20 },
});
