import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { PostSaveAction } from '@/components/shared/entity/action/PostSaveAction';
import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import { ContentBody } from './ContentBody';
import { ListSummary } from './ListSummary';
import { openContent } from './openContent';
import { PostText } from './PostText';
import { getSharedContent, type ContentPlace } from './shownContent';
import { PostHeader } from '../header/PostHeader';

type Props = ContentPlace & { post: PostRecord };

/** What a member says about something, and the thing itself. */
export function SharedContent({ post, style, ...place }: Props & { style?: StyleProp<ViewStyle> }) {
  const { payload, mentions } = post;
  return (
    <View style={style}>
      {payload?.text ? (
        <View style={styles.text}>
          <PostText
            isWithMarginBottom
            id={post.id}
            text={payload.text}
            mentions={mentions}
            isPostPage={place.isPostPage}
          />
        </View>
      ) : null}
      <SharedThing post={post} {...place} />
    </View>
  );
}

function SharedThing({ post, ...place }: Props) {
  const { sharedEntity } = post;
  if (sharedEntity?.entityType === entityTypes.LIST && sharedEntity.entity) {
    return (
      <View style={styles.frame}>
        <ListSummary isShared data={sharedEntity.entity} />
        <PostSaveAction
          data={{ ...post, entityType: entityTypes.POST }}
          originType={place.originType}
          componentName={componentNamesForAnalytics.FEED_ITEM}
          style={styles.save}
        />
      </View>
    );
  }
  const content = sharedEntity && getSharedContent(sharedEntity, post);
  if (!content) return <Unavailable />;

  // A guide stands for itself: it has neither a frame nor a header here.
  const isInFrame = content.type !== postTypes.GUIDE;
  return (
    <Pressable accessible={false} style={isInFrame && styles.frame} onPress={() => openContent(content, post)}>
      {isInFrame && content.post && (
        <PostHeader post={content.post} showMenuBtn={false} isPostPage={place.isPostPage} />
      )}
      <ContentBody isShared isInFrame={isInFrame} content={content} post={post} {...place} />
    </Pressable>
  );
}

function Unavailable() {
  const { t } = useTexts();
  return (
    <View style={styles.unavailable}>
      <Text bold alignLocale size={16} lineHeight={22}>
        {t('posts.content.not_available_share.header')}
      </Text>
      <Text alignLocale>{t('posts.content.not_available_share.text')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: 15 },
  frame: {
    overflow: 'hidden',
    marginHorizontal: 10,
    marginBottom: 10,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: vardumColors.b90,
  },
  save: { position: 'absolute', top: 10, right: 10 },
  unavailable: { gap: 5, padding: 15 },
});
