import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { TurningRow } from '@/components/kit/layout/TurningRow';
import { ProgressBar } from '@/components/kit/states/ProgressBar';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import type { StoreState } from '@/store/state';

import { HeaderStatusBar } from '../HeaderStatusBar';
import { firstRow, offsetFromTop } from './offsetFromTop';

/** The mean of the uploads' progress; one that the store doesn't know any more has ended. */
export function getMeanProgress({ uploads }: Pick<StoreState, 'uploads'>, uploadIds: readonly string[]) {
  const sum = uploadIds.reduce((total, uploadId) => total + (uploads[uploadId]?.progress ?? 1), 0);
  return uploadIds.length > 0 ? sum / uploadIds.length : 0;
}

/** How far the uploads are for which the post waits, and the way back from there. */
export function UploadsHeader({ uploadIds, children }: { uploadIds: readonly string[]; children: ReactNode }) {
  const progress = useAppSelector(state => getMeanProgress(state, uploadIds));
  return <UploadProgressHeader progress={progress}>{children}</UploadProgressHeader>;
}

type Props = {
  /** 0 to 1 */
  progress: number;
  /** Stands first. */
  children?: ReactNode;
};

export function UploadProgressHeader({ progress, children }: Props) {
  const { t } = useTexts();
  const words = t('post_editor.upload_header');
  return (
    <TurningRow text={words} style={styles.line}>
      <HeaderStatusBar barStyle="dark-content" />
      {children}
      <Text size={14} lineHeight={18} color={vardumColors.b30}>
        {words}
      </Text>
      <ProgressBar progress={progress} style={styles.bar} />
    </TurningRow>
  );
}

const styles = StyleSheet.create({
  // As high as the row whose place it takes.
  line: {
    gap: 15,
    height: offsetFromTop,
    paddingTop: firstRow.paddingTop,
    paddingBottom: firstRow.paddingBottom,
    paddingHorizontal: 15,
    borderBottomWidth: firstRow.border,
    borderBottomColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  bar: { flex: 1 },
});
