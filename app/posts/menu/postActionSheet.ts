import type { PostRecord } from '@/core/records/post';
import { userPermissions, type UserPermission, entityTypes, postTypes } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';
import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';

import { getDeleteRows } from './postDeletion';
import { sheetOf } from './sheets';
import { getAddStoryDefinition } from '../stories/storyEditor';

type PostMenu = {
  post: PostRecord;
  /** Of the app. */
  isAdmin: boolean;
  canAddToStory: boolean;
  shouldShowShare: boolean;
  onShare: () => void;
  onReport: () => void;
  onToggleSave: () => void;
  onHidePinnedPost: () => void;
  onCopyLink: () => void;
  onBoostUp: () => void;
  onBoostDown: () => void;
  onEdit: () => void;
  onUpdateDealDuration: () => void;
  onHighlight: () => void;
  onDehighlight: () => void;
  onPin: () => void;
  onUnpin: () => void;
  enterDeleteMode: (removeFromFeedOnly: boolean) => void;
};

const t = (key: string, values?: Record<string, unknown>) => i18n.t(`posts.action_sheets.${key}`, values);

const row = (id: string, text: string, awesomeIconName: string, action: () => void): ActionSheetOption => ({
  id,
  text,
  awesomeIconName,
  shouldClose: true,
  action,
});

/** Leads on to a sheet or screen, whose coming closes this one. */
const leadOn = (option: ActionSheetOption) => ({ ...option, shouldClose: false });

const { EDIT, DELETE, PIN_POST, HIGHLIGHT } = userPermissions;

/** What the member may do with a post. Whoever has a say in it finds the tools, everybody else the report first. */
export function postActionSheetDefinition(menu: PostMenu): ActionSheet {
  const { post, isAdmin } = menu;
  const { payload, context, cq: contentQuality = 0 } = post;
  const hasPermissions = post.hasPermissions ?? [];
  const isDeal = payload?.postType === postTypes.DEAL;
  const isGuide = payload?.postType === postTypes.GUIDE;
  const may = (permission: UserPermission) => hasPermissions.includes(permission);
  // What the app has written itself holds no words of the member's.
  const mayEdit = may(EDIT) && payload?.postType !== postTypes.PASSIVE_POST;

  const report = leadOn(row('report', t('report.button'), 'flag', menu.onReport));
  const share = menu.shouldShowShare && leadOn(row('share', t('share'), 'share', menu.onShare));
  const save =
    (isDeal || isGuide) && row('save-unsave', t(post.saved ? 'unsave' : 'save'), 'bookmark', menu.onToggleSave);
  const story = menu.canAddToStory && getAddStoryDefinition({ data: post, entityType: entityTypes.POST });

  if (!hasPermissions.length) {
    return sheetOf(
      story,
      post.injectedPinnedPost && row('hide', t('hide'), 'eye-slash', menu.onHidePinnedPost),
      report,
      share,
      save,
      isGuide && row('link', i18n.t('common.share.link'), 'link', menu.onCopyLink),
    );
  }

  const place = context?.type === entityTypes.GROUP ? 'group' : 'page';
  const highlight =
    post.highlighted || post.sharedEntity?.highlighted
      ? row('removeHighlight', t(`dehighlight_post.${place}`), 'times', menu.onDehighlight)
      : row('highlight', t(`highlight_post.${place}`), 'star', menu.onHighlight);
  const pin = post.pinned
    ? row('unpin', t(`unpin_post.${place}`), 'times', menu.onUnpin)
    : row('pin', t(`pin_post.${place}`), 'thumbtack', menu.onPin);
  return sheetOf(
    story,
    share,
    save,
    isAdmin && row('boostUp', t('boost_up', { contentQuality }), 'arrow-to-top', menu.onBoostUp),
    isAdmin && row('boostDown', t('boost_down', { contentQuality }), 'arrow-to-bottom', menu.onBoostDown),
    mayEdit && row('edit', t('edit'), 'edit', menu.onEdit),
    mayEdit &&
      isDeal &&
      row('extend', i18n.t('post_editor.deal.preview.duration_modal.header.edit'), 'clock', menu.onUpdateDealDuration),
    may(HIGHLIGHT) && highlight,
    may(PIN_POST) && pin,
    ...(may(DELETE) ? getDeleteRows({ post, isAdmin }, menu.enterDeleteMode) : []),
    isAdmin && report,
  );
}
