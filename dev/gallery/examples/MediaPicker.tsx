import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { ActionSheetManager } from '@/components/kit/sheets/ActionSheetManager';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { NativeMediaPicker } from '@/components/media/NativeMediaPicker';
import { OutsourceMediaPickerModal } from '@/components/media/stockPhotos/OutsourceMediaPickerModal';
import { useMediaUpload, type AttachedMedia } from '@/components/media/useMediaUpload';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';

import { demoAccount } from '../../backend/demoAccount';
import type { Examples } from '../examples';

type Request = Parameters<typeof NativeMediaPicker.show>[0];

const opener = (request: Request) =>
  function Opener() {
    return <TextButton onPress={() => void NativeMediaPicker.show(request)}>Open</TextButton>;
  };

/** The root view holds these once. Only members may upload. */
function Hosts() {
  const dispatch = useAppDispatch();
  const signIn = async () => {
    const { data } = await dispatch(apiCommand('auth.signIn', demoAccount));
    dispatch({ type: 'AUTH/SET_USER', payload: { ...data.data.user, token: data.token } });
  };
  return (
    <>
      <TextButton onPress={signIn}>Sign in</TextButton>
      <ActionSheetManager />
      <OutsourceMediaPickerModal />
    </>
  );
}

type AttachedProps = { media: AttachedMedia; onRemove: () => void };

function Attached({ media: { uploadId = '', localUri, remoteUri, url, err }, onRemove }: AttachedProps) {
  const progress = useAppSelector(({ uploads }) => uploads[uploadId]?.progress);
  return (
    <View style={styles.attached}>
      <Image source={{ uri: localUri ?? remoteUri }} />
      <Text numberOfLines={1} style={styles.state}>
        {url ?? err ?? `${Math.round((progress ?? 0) * 100)} %`}
      </Text>
      <TextButton onPress={onRemove}>Remove</TextButton>
    </View>
  );
}

function Attachments() {
  const { attachedMedias, upload, removeMedia } = useMediaUpload({ entityType: 'review', withUnsplash: true });
  return (
    <>
      {attachedMedias.map((media, index) => (
        <Attached key={media.uploadId} media={media} onRemove={() => removeMedia({ index })} />
      ))}
      <TextButton onPress={() => upload({ mediaType: 'image' })}>Add</TextButton>
    </>
  );
}

export const examples: Examples = {
  'The windows and the member that the picker needs': Hosts,
  'Sources of a picture': opener({ mediaType: 'image', withUnsplash: true, withFacebook: true, onDelete: () => {} }),
  'Sources of a deal’s picture': opener({ mediaType: 'image', withUnsplash: true, postType: 'deal' }),
  'Sources of a deal’s video': opener({ mediaType: 'video', withUnsplash: true, postType: 'deal' }),
  'Pictures that are uploaded as they are picked': Attachments,
};

const styles = StyleSheet.create({
  attached: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10 },
  state: { flex: 1 },
});
