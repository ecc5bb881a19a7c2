import { shouldAvoidFBSDK } from '@/core/device';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { mediaTypes, type MediaType } from '@/core/vocabulary/media';
import { i18n } from '@/i18n/i18n';
import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';

type Sources = {
  mediaType: MediaType;
  /** Rows of a deal's sheet have icons. */
  postType?: string;
  withFacebook?: boolean;
  withUnsplash?: boolean;
  onPickerChosen: () => void;
  onCameraChosen: () => void;
  onFacebookChosen: () => void;
  onUnsplashChosen: () => void;
  onDelete?: () => void;
  onCancel?: () => void;
};

type Icon = Pick<ActionSheetOption, 'awesomeIconName' | 'awesomeIconWeight'>;

/** The sheet that asks where a picture or a video shall come from. */
export function getActionSheetDefinitions({
  mediaType,
  postType,
  onCancel,
  onDelete,
  ...sources
}: Sources): ActionSheet {
  const isVideo = mediaType === mediaTypes.VIDEO;

  const row = (id: string, text: string, action: () => void, icon?: Icon): ActionSheetOption => ({
    id,
    text: i18n.t(`image_picker.options.${text}`),
    action,
    shouldClose: true,
    ...(postType === postTypes.DEAL && icon && { ...icon, awesomeIconSize: 20 }),
  });

  const options = [
    sources.withUnsplash &&
      !isVideo &&
      row('unsplash', 'unsplash', sources.onUnsplashChosen, {
        awesomeIconName: 'unsplash',
        awesomeIconWeight: 'brands',
      }),
    sources.withFacebook && !shouldAvoidFBSDK && row('facebook', 'facebook', sources.onFacebookChosen),
    row('camera', isVideo ? 'video_camera' : 'image_camera', sources.onCameraChosen, {
      awesomeIconName: isVideo ? 'video' : 'camera',
      awesomeIconWeight: 'solid',
    }),
    row('picker', 'gallery', sources.onPickerChosen, {
      awesomeIconName: 'image-polaroid',
      awesomeIconWeight: 'solid',
    }),
    onDelete && {
      ...row('delete', 'delete', onDelete),
      text: i18n.t('modals.delete.delete_button'),
      color: vardumColors.red,
    },
  ];
  return { options: options.filter(option => typeof option === 'object'), hasCancelButton: true, onCancel };
}
