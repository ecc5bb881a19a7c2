import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { AwesomeIcon } from '@/components/kit/icons';
import { Toast } from '@/components/kit/states/Toast';
import { Text } from '@/components/kit/texts/Text';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

export type ToastProps = {
  isShowToast?: boolean;
  /** How many attached pictures and videos couldn't be uploaded. */
  errorsCount?: number;
  /** Among them is a video. */
  hasVideoFailed?: boolean;
  /** The owner clears `isShowToast`. */
  hideToast?: () => void;
};

/** Slides down over the header when an upload has failed. */
export function UploadErrorToast({
  isShowToast = false,
  errorsCount = 0,
  hasVideoFailed = false,
  hideToast,
}: ToastProps) {
  const { t, p } = useTexts();
  return (
    <Toast color={vardumColors.red} toastTopPosition={-40} showToast={isShowToast} onComplete={hideToast}>
      <View style={styles.row}>
        <AwesomeIcon name="exclamation-circle" weight="solid" size={16} color={vardumColors.white} />
        <Text size={13} lineHeight={20} numberOfLines={1} color={vardumColors.white} style={styles.text}>
          {hasVideoFailed
            ? t('post_editor.image_upload_error.video_cover')
            : p(errorsCount, 'post_editor.image_upload_error.toast')}
        </Text>
        <IconButton
          name="close"
          size="small"
          iconColor="white"
          iconSize={14}
          hitSlop={uiConstants.BTN_HITSLOP}
          tabIndex={isShowToast ? 0 : -1}
          onPress={hideToast}
        />
      </View>
    </Toast>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
});
