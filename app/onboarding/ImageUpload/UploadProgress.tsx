import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { ProgressBar } from '@/components/kit/states/ProgressBar';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  /** From 0 to 1. */
  progress: number;
  /** Draws a cross at the end of the row. */
  onCancel?: () => void;
};

/** How far an upload has come, over the top of the picture. */
export function UploadProgress({ progress, onCancel }: Props) {
  const { t } = useTexts();
  return (
    <View style={styles.row}>
      <Text medium size={13}>
        {t('image_upload.uploading')}
      </Text>
      <ProgressBar progress={progress} style={styles.bar} />
      {onCancel && (
        <Touchable onPress={onCancel} aria-label={t('image_upload.cancel_button')} testID="cancelUpload">
          <AwesomeIcon name="times-circle" weight="solid" size={20} color={vardumColors.azure} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 45,
    paddingHorizontal: 15,
    backgroundColor: vardumColors.white,
  },
  bar: { flex: 1, width: undefined },
});
