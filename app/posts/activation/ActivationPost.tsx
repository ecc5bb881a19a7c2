import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { PostContentMedia } from '@/components/media/PostContentMedia/PostContentMedia';
import { usePostTime } from '@/components/shared/entity/texts/usePostTime';
import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { postTypes } from '@/core/vocabulary/content';
import { useAppSelector } from '@/store/hooks';

import { ActivationPostHeader } from './ActivationPostHeader';
import { ActivationPostSeeMoreFooter } from './ActivationPostSeeMoreFooter';
import { cardFrame } from '../cardFrame';
import type { ScreenContext } from '../cardProps';
import { PostText } from '../content/PostText';
import { PostFooter } from '../footer/PostFooter';

type Props = Pick<ScreenContext, 'screenContextId'> & { data: PostRecord; isPostPage?: boolean; originType?: string };

/** What a member has answered to a question that the app put to the community. */
export function ActivationPost({ data: post, isPostPage = false, originType, screenContextId }: Props) {
  const time = usePostTime({ eventTime: post.eventTime });
  const isHidden = useAppSelector(({ auth }) => post.id in auth.hiddenPosts);
  const { title, text, mediaGallery, totalMediaItems, templateData } = post.payload ?? {};
  if (isHidden || !title) return null;

  const contentType = postTypes.ACTIVATION;
  return (
    <View style={cardFrame(isPostPage)} testID="activationPost">
      <ActivationPostHeader post={post} title={title} isPostPage={isPostPage} screenContextId={screenContextId} />
      <View style={styles.answer}>
        <Text alignLocale size={13} lineHeight={15} color={vardumColors.b60}>
          {time}
        </Text>
        {Boolean(text) && (
          <PostText
            isWithMarginBottom
            text={text ?? ''}
            mentions={post.mentions}
            contentType={contentType}
            isPostPage={isPostPage}
          />
        )}
      </View>
      <PostContentMedia
        postId={post.id}
        contentType={contentType}
        mediaGallery={mediaGallery}
        totalMediaItems={totalMediaItems}
        isPostPage={isPostPage}
      />
      <PostFooter post={post} originType={originType} componentName={componentNamesForAnalytics.FOOTER} />
      <ActivationPostSeeMoreFooter
        data={post}
        activationId={templateData?.activationId}
        count={post.numOfSimilarPosts}
        title={title}
        originType={originType}
      />
    </View>
  );
}

const styles = StyleSheet.create({ answer: { paddingTop: 10, paddingHorizontal: 15 } });
