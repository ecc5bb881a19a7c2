import { useState } from 'react';

import { useUser } from '@/components/kit/hooks/useUser';
import { useSharing } from '@/components/shared/entity/sharing/ShareableProvider';
import { wrapWithSharedPostData } from '@/components/shared/entity/sharing/shareData';
import { SaveModal } from '@/components/shared/modals/SaveModal';
import type { PostRecord } from '@/core/records/post';
import { isAppAdmin, isSuperAdmin } from '@/core/roles';
import { hiddenPinnedItems } from '@/core/storage/storedItems';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes, reportTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { setHiddenPinnedItems } from '@/shell/session/hiddenItems';
import { setClipboardVardumWebLink } from '@/shell/session/linkUtils';
import { closeActionSheet, openActionSheet } from '@/store/actions/generalActions';
import { dehighlightEntity, highlightEntity } from '@/store/actions/groupActions';
import { resetPagedList } from '@/store/actions/pagedListActions';
import {
  boostDownPost,
  boostUpPost,
  deletePost,
  pinPost,
  removeFromFeed,
  unpinPost,
} from '@/store/actions/postActions';
import { unsave } from '@/store/actions/savingActions';
import { deleteScheduledPost } from '@/store/actions/scheduledPostActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';
import { analytics } from '@/telemetry/analytics';

import { postActionSheetDefinition } from './postActionSheet';
import { postDeleteActionSheetDefinition } from './postDeletion';
import { openReportForm, reportActionSheetDefinition } from '../report/reportSheet';

const { POST, PAGE, GROUP, EVENT } = entityTypes;

/** Their posts stand in a feed of their own, all others at home. */
const ownersOfFeeds: readonly (string | undefined)[] = [GROUP, EVENT, PAGE];

const componentName = componentNamesForAnalytics.ACTION_SHEET;

/** What a post shares, out of the wrapper that posts and pages come in. */
function getSharedRecord({ sharedEntity }: PostRecord) {
  if (sharedEntity?.entityType === POST) return sharedEntity.entity?.post;
  if (sharedEntity?.entityType === PAGE) return sharedEntity.entity?.page;
  return sharedEntity?.entity ?? undefined;
}

type Opened = {
  post: PostRecord;
  activeHomeTab?: string;
  refreshFeed?: () => void;
  isPostPage: boolean;
};

/** The menu of a post, and what each of its rows does. */
export function usePostMenu({ post, activeHomeTab, refreshFeed, isPostPage }: Opened) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const [isSaving, setIsSaving] = useState(false);
  const sharing = useSharing({ entity: wrapWithSharedPostData({ entity: post, entityType: POST }), componentName });

  const { id: postId, actor, context, payload, sharedEntity } = post;
  const postType = payload?.postType;
  const isAdmin = isAppAdmin(user);
  const attempt = (change: Promise<unknown>) => void change.catch(tellFailure);

  const toggleSaved = () => {
    if (!post.saved) setIsSaving(true);
    else if (user) {
      const saved = { entityId: postId, entityType: POST, actor: user, creator: actor };
      attempt(dispatch(unsave({ ...saved, componentName, postType })));
    }
  };

  const hidePinnedPost = async () => {
    await hiddenPinnedItems.add(postId);
    await dispatch(setHiddenPinnedItems());
  };

  const report = () => {
    const reported = { entityType: POST, entityId: postId };
    const reports = isAdmin ? [reportTypes.BAD_CONTENT] : undefined;
    const { page } = payload ?? {};
    const dealDetails = { creatorName: actor?.name, creatorId: actor?.id, pageId: page?.id, pageName: page?.name };
    dispatch(
      openReportForm({
        ...reported,
        formSheet: reportActionSheetDefinition({ ...reported, reports })({}),
        ...(postType === postTypes.DEAL && dealDetails),
      }),
    );
  };

  const edit = (more: object) =>
    navigationService.navigate(screenNames.PostEditor, { mode: editModes.EDIT, postData: post, ...more });

  // In a group the thing itself stands out, not the post that shares it.
  const itself = { entityId: postId, entityType: POST, entityData: post };
  const shared = sharedEntity && {
    entityId: sharedEntity.entityId,
    entityType: sharedEntity.entityType,
    entityData: getSharedRecord(post),
  };
  const groupId = context?.id ?? '';

  const setPinned = async (change: typeof pinPost) => {
    await dispatch(change({ postId }));
    if (refreshFeed) refreshFeed();
    // Below the post's own page, the feed loads in its new order once the member sees it again.
    else if (ownersOfFeeds.includes(context?.type)) dispatch(resetPagedList(slotPath('entityFeed', groupId)));
    else dispatch(resetPagedList(slotPath('newsFeed')));
  };

  const remove = (removeFromFeedOnly: boolean) => {
    const deletion = post.scheduledDate ? deleteScheduledPost : removeFromFeedOnly ? removeFromFeed : deletePost;
    attempt(dispatch(deletion({ postId })));
    if (isPostPage) navigationService.goBack();
  };

  const openMenu = () => {
    const menu = postActionSheetDefinition({
      post,
      isAdmin,
      canAddToStory: isSuperAdmin(user),
      shouldShowShare: sharing.shouldShowShare,
      onShare: () => {
        dispatch(closeActionSheet());
        sharing.openShareActionSheet();
      },
      onReport: report,
      onToggleSave: toggleSaved,
      onHidePinnedPost: () => attempt(hidePinnedPost()),
      onCopyLink: () =>
        attempt(setClipboardVardumWebLink({ urlSlug: post.urlSlug, entityType: POST, entityId: postId })),
      onBoostUp: () => dispatch(boostUpPost({ postId })),
      onBoostDown: () => dispatch(boostDownPost({ postId })),
      onEdit: () =>
        edit({
          sharedEntity: getSharedRecord(post),
          sharedEntityType: sharedEntity?.entityType,
          activeHomeTab,
          contextEntityId: context?.id,
          contextEntityType: context?.type,
          contextEntityName: context?.name,
          publishAs: actor,
        }),
      onUpdateDealDuration: () => edit({ editorAdditionalProps: { isUpdateDuration: true } }),
      onHighlight: () => dispatch(highlightEntity({ groupId, ...(shared ?? itself) })),
      onDehighlight: () =>
        dispatch(dehighlightEntity({ groupId, ...(sharedEntity?.highlighted && shared ? shared : itself) })),
      onPin: () => attempt(setPinned(pinPost)),
      onUnpin: () => attempt(setPinned(unpinPost)),
      enterDeleteMode: removeFromFeedOnly => {
        const deletePostNow = () => remove(removeFromFeedOnly);
        dispatch(
          openActionSheet(
            postDeleteActionSheetDefinition({ post, isAdmin, removeFromFeedOnly, deletePost: deletePostNow }),
          ),
        );
      },
    });
    dispatch(openActionSheet(menu));
    analytics.actionEvents.openActionSheet({ entityType: POST, entitySubType: postType }).dispatch();
  };

  const saveModal = isSaving && (
    <SaveModal
      entityType={POST}
      entityId={postId}
      entitySubType={postType}
      creator={actor}
      preSelectedThemes={post.tags}
      originType={originTypes.POST_PAGE}
      componentName={componentName}
      onClose={() => setIsSaving(false)}
    />
  );
  return { openMenu, saveModal };
}
