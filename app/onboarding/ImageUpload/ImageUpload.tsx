import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { cancelUpload, createUploadId, upload, type UploadResult } from '@/components/media/upload';
import { Header } from '@/components/shared/headers/Header';
import { vardumColors } from '@/core/tokens';
import { getFilePathFromLocalUri } from '@/core/values';
import { uploadStateTypes } from '@/core/vocabulary/media';
import { useTexts } from '@/i18n/useTexts';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { UploadProgress } from './UploadProgress';

export type ImageUploadProps = {
  /** A file of the device. */
  localUri?: string;
  /** A picture that is online already: it is handed back as it is. */
  remoteUri?: string;
  fileName?: string;
  /** The kind of entity that the picture is for. */
  entityType: string;
  /** Saves the picture; the view waits for it. */
  onComplete: (picture: { mediaUrl: string }) => unknown;
  /** Gets the id of the upload, if one was running. */
  onCancel?: (uploadId?: string) => void;
  /** The member has been told. */
  onError?: (failure: unknown) => void;
  withHeader?: boolean;
  withCancelIconInline?: boolean;
  /** Called last, however it has ended. */
  onDone?: () => void;
};

/** Brings one picture to the media host, and shows how far it has come. */
export function ImageUpload({
  localUri,
  remoteUri,
  fileName = '',
  entityType,
  onComplete,
  onCancel,
  onError,
  withHeader = true,
  withCancelIconInline = false,
  onDone,
}: ImageUploadProps) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const [uploadId] = useState(createUploadId);
  const running = useAppSelector(({ uploads }) => uploads[uploadId]);
  const isUploading = running?.state === uploadStateTypes.UPLOADING;
  // Completed, cancelled or failed: only one of them happens, and only once.
  const isSettled = useRef(false);

  /** Whether nothing has ended it before. */
  const settle = () => {
    const isFirst = !isSettled.current;
    isSettled.current = true;
    return isFirst;
  };

  const handOver = async ({ url, err }: Partial<UploadResult>) => {
    if (err) throw new Error('The picture could not be uploaded');
    if (url) await onComplete({ mediaUrl: url });
  };

  const run = useEffectEvent(async () => {
    const result = localUri
      ? await dispatch(upload({ uploadId, entityType, fileName, filePath: getFilePathFromLocalUri(localUri) }))
      : { url: remoteUri };
    if (!settle()) return;
    try {
      await handOver(result);
    } catch (failure) {
      ErrorModal.showAlert();
      onError?.(failure);
    }
    onDone?.();
  });

  const cancel = () => {
    if (!settle()) return;
    if (isUploading) dispatch(cancelUpload({ uploadId }));
    onCancel?.(isUploading ? uploadId : undefined);
    onDone?.();
  };
  const leave = useEffectEvent(cancel);
  useEffect(() => {
    void run();
    return () => leave();
  }, []);

  const uri = remoteUri || localUri;
  return (
    <View style={styles.page}>
      {withHeader && (
        <Header
          hasBackButton
          title={t('image_upload.header')}
          backAction={cancel}
          rightComponent={
            <Touchable onPress={cancel}>
              <Text size={16} color={vardumColors.azure}>
                {t('image_upload.cancel_button')}
              </Text>
            </Touchable>
          }
        />
      )}
      <View style={styles.picture}>
        <Image source={{ uri }} resizeMode="contain" withInitialDimensions={false} style={StyleSheet.absoluteFill} />
        {/* Without a header there is room for nothing but the row. */}
        {(isUploading || !withHeader) && (
          <UploadProgress
            progress={running?.progress ?? 1}
            onCancel={isUploading && withCancelIconInline ? cancel : undefined}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', backgroundColor: vardumColors.white },
  picture: { flex: 1, overflow: 'hidden' },
});
