import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { Text } from '@/components/kit/texts/Text';
import images from '@/core/images';
import type { PostRecord } from '@/core/records/post';
import { commonStyles, vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { PostText } from '@/posts/content/PostText';
import { CommentsCounter, ThanksCounter, ViewsCounter } from '@/posts/footer/compactCounters';
import { openThankers } from '@/posts/footer/openThankers';
import { MINIMUM_VIEW_TO_SHOW_COUNTER } from '@/posts/footer/PostFooter';
import { ItemCtaHeader } from '@/posts/header/ItemCtaHeader';

import type { OpenOptions } from './openCarouselItem';

type Props = {
  data: PostRecord;
  itemNumber?: number;
  onPress: (options?: OpenOptions) => void;
  style?: StyleProp<ViewStyle>;
};

/** What a member has answered to an activation, in a carousel. */
export function ActivationCarouselItem({ data: post, itemNumber, onPress, style }: Props) {
  const texts = useTexts();
  const { actor, mentions, payload, comments, likes, views = 0 } = post;
  const { title, text, mediaGallery } = payload ?? {};
  if (!title) return null;

  const [picture] = mediaGallery ?? [];
  return (
    <View style={[styles.card, itemNumber === 0 && styles.first, style]}>
      <Pressable accessible={false} onPress={() => onPress()} style={styles.body}>
        <ItemCtaHeader
          size="small"
          mediaUrl={picture?.thumbnail || picture?.url}
          mediaSource={images.common.gradientGreenWithVardumLogo}
          user={actor}
        />
        <Text bold center size={16} lineHeight={20} numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <DashedBorder />
        <View style={styles.text}>
          <PostText
            text={text ?? ''}
            mentions={mentions}
            contentType={postTypes.ACTIVATION}
            numberOfLines={3}
            onPress={() => onPress()}
          />
        </View>
      </Pressable>
      <View style={styles.counters}>
        <CommentsCounter
          comments={comments}
          onPress={() => onPress({ showKeyboard: true, shouldScrollToFirstComment: true })}
        />
        <ThanksCounter likes={likes} onPress={() => openThankers(post, texts)} />
        {views >= MINIMUM_VIEW_TO_SHOW_COUNTER && <ViewsCounter views={views} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 220,
    height: 310,
    borderRadius: 15,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
  first: { marginLeft: 15 },
  body: { flex: 1, overflow: 'hidden' },
  title: { height: 40, marginHorizontal: 10, marginVertical: 5 },
  // Links in it are read on the post's page.
  text: { paddingHorizontal: 10, pointerEvents: 'none' },
  counters: { flexDirection: 'row', justifyContent: 'center', gap: 20, paddingVertical: 10 },
});
