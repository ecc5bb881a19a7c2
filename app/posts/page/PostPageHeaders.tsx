import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PostSaveAction } from '@/components/shared/entity/action/PostSaveAction';
import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import { ScrolledHeader } from '@/components/shared/headers/ScrolledHeader';
import type { PostRecord } from '@/core/records/post';
import { uiConstants } from '@/core/tokens';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { PostActionSheetButton } from '../menu/PostActionSheetButton';

type Props = {
  post: PostRecord;
  /** In place of the post's menu. */
  actionSheetButton?: ReactNode;
};

/** The buttons of a page without a header of its own: they lie over the top of the post. */
export function PostHeaderButtons({ post, actionSheetButton }: Props) {
  return (
    <View style={styles.buttons}>
      <HeaderRoundButton name="back-arrow" onPress={() => navigationService.goBack()} testID="postBackBtn" />
      {post.payload?.postType === postTypes.GUIDE ? (
        <PostSaveAction
          data={{ ...post, entityType: entityTypes.POST }}
          originType={originTypes.POST_PAGE}
          componentName={componentNamesForAnalytics.HEADER}
        />
      ) : (
        (actionSheetButton ?? <PostActionSheetButton isRound isPostPage post={post} iconName="more-horizontal" />)
      )}
    </View>
  );
}

/** Takes the place of those buttons once they have scrolled away. */
export function PostFloatingHeader({ post, isShown }: { post: PostRecord; isShown: boolean }) {
  const { t } = useTexts();
  const isDeal = post.payload?.postType === postTypes.DEAL;
  return (
    <ScrolledHeader
      isShown={isShown}
      title={isDeal ? t('postTypes.titles.deal') : undefined}
      isHideSearch={isDeal}
      rightComponent={
        <PostActionSheetButton
          isPostPage
          post={post}
          iconColor="b30"
          iconName={isDeal ? 'more-horizontal' : undefined}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  buttons: {
    position: 'absolute',
    top: uiConstants.HEADER_BUTTONS_TOP,
    left: 15,
    right: 15,
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 45,
  },
});
