import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { useSharing } from '@/components/shared/entity/sharing/ShareableProvider';
import type { PostRecord, PresentedEntity } from '@/core/records/post';
import { isAppAdmin } from '@/core/roles';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { likePost } from '@/store/actions/postActions';
import { useAppDispatch } from '@/store/hooks';

import type { PostFooterProps } from '../cardProps';
import { Counter, ReactionCounter } from './counters';
import { FooterButton } from './FooterButton';
import { openComments } from './openComments';
import { openThankers } from './openThankers';
import { ThanksButton } from './ThanksButton';

/** A post that hardly anybody has seen doesn't say so. */
export const MINIMUM_VIEW_TO_SHOW_COUNTER = 5;

const countViews = ({ views = 0, context }: PostRecord) =>
  views >= MINIMUM_VIEW_TO_SHOW_COUNTER && context?.type !== entityTypes.GROUP ? views : 0;

const countComments = ({ comments }: PresentedEntity = {}) => (Array.isArray(comments) ? comments.length : comments);

/** The bottom of a post's card: how many took part in it, and the buttons to do so. */
export function PostFooter({ post, entity = post, originType, componentName }: PostFooterProps) {
  const { t, p } = useTexts();
  const row = turnedRow(useIsRightToLeft());
  const dispatch = useAppDispatch();
  const user = useUser();
  const { shouldShowShare, openShareActionSheet } = useSharing({ entity, originType, componentName });
  const { id: postId, liked = false, likes = 0, payload, actor: creator } = post;
  const { postType, templateData } = payload ?? {};
  const comments = countComments(templateData?.entity) || post.comments || 0;
  const isQuestion = postType === postTypes.TIP_REQUEST;

  const thank = () => {
    if (!user) return;
    const placement = { originType, componentName: componentNamesForAnalytics.POST, entityType: entityTypes.POST };
    void dispatch(likePost({ ...placement, postId, liked, actor: user, creator, entitySubType: postType }));
  };

  return (
    <View style={styles.footer}>
      <View style={[row, styles.counters]}>
        <ReactionCounter count={likes} onPress={() => openThankers(post, { t })} />
        <Counter
          count={comments}
          iconName="comment-alt-lines"
          color={vardumColors.azure}
          aria-label={p(comments, 'posts.footer.comments')}
          onPress={() => openComments(post, { showKeyboard: false, shouldScrollToFirstComment: true })}
          testID="commentsCounter"
        />
        <Counter count={post.shares} iconName="share" testID="sharesCounter" />
        <Counter count={countViews(post)} iconName="eye" testID="viewsCounter" />
      </View>
      <View style={[row, styles.actions]}>
        <ThanksButton isActive={liked} onPress={thank} />
        <FooterButton
          iconName="comment-alt-lines"
          text={isQuestion ? t('posts.actions.answer') : t('posts.footer.comment_button')}
          onPress={() => openComments(post, { showKeyboard: true })}
          testID="commentButton"
        />
        {shouldShowShare && (
          <FooterButton
            iconName="share"
            text={t('posts.footer.share_button')}
            onPress={openShareActionSheet}
            testID="shareButton"
          />
        )}
      </View>
      {isAppAdmin(user) && <AdminInfo post={post} />}
    </View>
  );
}

/** How feeds rank the post, and where it belongs. */
function AdminInfo({ post: { score, context } }: { post: PostRecord }) {
  if (!score) return null;
  const place = context?.type === entityTypes.REGION && context.name ? `${context.name} · ` : '';
  return (
    <Text center size={11} lineHeight={14} color={vardumColors.b60} style={styles.adminInfo} testID="postScore">
      {`${place}(${numberWithCommas(score)})`}
    </Text>
  );
}

const styles = StyleSheet.create({
  footer: {
    paddingHorizontal: 15,
    borderBottomLeftRadius: 15,
    borderBottomRightRadius: 15,
    backgroundColor: vardumColors.white,
  },
  counters: { gap: 15, height: 40, borderBottomWidth: 1, borderColor: vardumColors.b95 },
  actions: { justifyContent: 'space-evenly', height: 60 },
  adminInfo: { paddingBottom: 8 },
});
