import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/kit/states/ProgressBar';
import { Text } from '@/components/kit/texts/Text';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import type { StoreState } from '@/store/state';

import { HeaderStatusBar } from '../HeaderStatusBar';

/** The mean of the uploads' progress; one that the store doesn't know any more has ended. */
export function getMeanProgress({ uploads }: Pick<StoreState, 'uploads'>, uploadIds: readonly string[]) {
  const sum = uploadIds.reduce((total, uploadId) => total + (uploads[uploadId]?.progress ?? 1), 0);
  return uploadIds.length > 0 ? sum / uploadIds.length : 0;
}

/** How far the uploads are for which the post waits. */
export function UploadsHeader({ uploadIds }: { uploadIds: readonly string[] }) {
  const progress = useAppSelector(state => getMeanProgress(state, uploadIds));
  return <UploadProgressHeader progress={progress} />;
}

/** `progress`: 0 to 1 */
export function UploadProgressHeader({ progress }: { progress: number }) {
  const { t } = useTexts();
  return (
    <View style={styles.line}>
      <HeaderStatusBar barStyle="dark-content" />
      <Text size={14} lineHeight={18} color={vardumColors.b30}>
        {t('post_editor.upload_header')}
      </Text>
      <ProgressBar progress={progress} style={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    height: 45,
    marginTop: uiConstants.PHONE_BAR_HEIGHT,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  bar: { flex: 1 },
});
