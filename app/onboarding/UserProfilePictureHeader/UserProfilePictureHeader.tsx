import { useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { Video } from '@/components/kit/pictures/Video';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { NativeMediaPicker } from '@/components/media/NativeMediaPicker';
import type { PickedMedia } from '@/components/media/pickedMedia';
import { sample } from '@/core/collections';
import images from '@/core/images';
import { uiConstants, vardumColors } from '@/core/tokens';
import { delayInMilliseconds } from '@/core/values';
import { videoAssets } from '@/core/videoAssets';
import { entityTypes } from '@/core/vocabulary/content';
import { mediaTypes } from '@/core/vocabulary/media';
import { useTexts } from '@/i18n/useTexts';
import { editImages } from '@/store/actions/memberActions';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { analytics } from '@/telemetry/analytics';

import { ImageUpload } from '../ImageUpload/ImageUpload';
import type { useSlideUpModal } from '../kit';
import { CrossFadeImage } from './CrossFadeImage';
import { Greeting } from './Greeting';

export const WRAPPER_HEIGHT = 400;
export const SMALLER_WRAPPER_HEIGHT = 260;
export const STRIPE_HEIGHT = 42;

type Props = {
  showModal: ReturnType<typeof useSlideUpModal>['showModal'];
  hideModal: () => void;
  /** Of the sheet in which the upload runs. */
  modalStyle?: StyleProp<ViewStyle>;
  isSmaller?: boolean;
};

/** The system's own picker goes before our sheet may come. */
const SHEET_DELAY = 375;

/** The first clip isn't among those that greet. */
const drawGreeting = () => sample(videoAssets.onboarding.profile_photo_greetings.slice(1));

/** Invites a new member to show their face, and greets whoever does. */
export function UserProfilePictureHeader({ showModal, hideModal, modalStyle, isSmaller = false }: Props) {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const user = useUser();
  const [picture, setPicture] = useState(user?.media?.thumbnail || undefined);
  const [greetingClip] = useState(drawGreeting);
  const [greetings, setGreetings] = useState(picture ? 1 : 0);
  const isPicking = useRef(false);
  const userId = user?.id ?? '';

  const save = async ({ mediaUrl }: { mediaUrl: string }) => {
    await dispatch(editImages({ media: { thumbnail: mediaUrl, profile: mediaUrl }, newUser: false }));
    hideModal();
    try {
      await dispatch(apiCommand('profile.editImage', { imageUrl: mediaUrl, userId }));
    } catch {
      ErrorModal.showAlert();
      return;
    }
    analytics.actionEvents.updateProfilePicture().dispatch();
    setGreetings(count => count + 1);
  };

  const upload = ({ localUri, remoteUri, fileName }: PickedMedia) => {
    const restore = () => {
      hideModal();
      setPicture(picture);
    };
    showModal({
      options: { keepModalOnClickOutside: true },
      content: (
        <View style={[modalStyle, styles.sheet]}>
          <ImageUpload
            withCancelIconInline
            withHeader={false}
            localUri={localUri}
            remoteUri={remoteUri}
            fileName={fileName}
            entityType={entityTypes.PROFILE}
            onComplete={save}
            onCancel={restore}
            onError={restore}
          />
        </View>
      ),
    });
  };

  const pick = async () => {
    const request = { mediaType: mediaTypes.IMAGE, withFacebook: true, entityType: entityTypes.PROFILE };
    const picked = [(await NativeMediaPicker.show(request)) ?? []].flat().at(0);
    if (!picked) return;
    setPicture(picked.localUri ?? picked.remoteUri ?? picture);
    await delayInMilliseconds(SHEET_DELAY);
    upload(picked);
  };

  const choosePicture = () => {
    if (isPicking.current) return;
    isPicking.current = true;
    analytics.actionEvents.onboardingClickedUploadPicture({ userId, source: 'Browser' }).dispatch();
    pick()
      .catch(() => ErrorModal.showAlert())
      .finally(() => {
        isPicking.current = false;
      });
  };

  return (
    <Pressable
      accessible={false}
      onPress={picture ? undefined : choosePicture}
      style={[styles.header, { height: isSmaller ? SMALLER_WRAPPER_HEIGHT : WRAPPER_HEIGHT }]}>
      {picture ? (
        <CrossFadeImage source={{ uri: picture }} animationDuration={250} style={styles.picture} />
      ) : (
        <Video
          source={videoAssets.onboarding.profile_photo_camera}
          muted
          repeat
          volume={0}
          resizeMode="cover"
          style={styles.camera}
        />
      )}
      <Image source={images.onboarding.profile_photo_line} resizeMode="stretch" style={[styles.stripe, { width }]} />
      <Touchable
        activeOpacity={0.75}
        hitSlop={10}
        onPress={choosePicture}
        style={[styles.button, picture ? styles.edit : styles.invite]}
        testID="uploadProfilePicture">
        <Text center bold size={14} color={vardumColors.white}>
          {t(`onboarding.user_profile_header.${picture ? 'edit' : 'upload'}_button`)}
        </Text>
      </Touchable>
      {greetings > 0 && <Greeting key={greetings} clip={greetingClip} />}
    </Pressable>
  );
}

const ROW_HEIGHT = 45;
const SHEET_HEIGHT = uiConstants.FOOTER_MARGIN_BOTTOM_ONBOARDING + 40;

const styles = StyleSheet.create({
  header: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
    backgroundColor: vardumColors.b97,
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  camera: { width: 180, height: 110, marginBottom: 15, transform: [{ translateY: -42 }, { translateX: -15 }] },
  stripe: { position: 'absolute', left: 0, bottom: -2, height: STRIPE_HEIGHT },
  button: { justifyContent: 'center', paddingHorizontal: 10, borderRadius: 10, backgroundColor: vardumColors.green },
  invite: { minWidth: 140, minHeight: 35 },
  edit: { position: 'absolute', right: 15, bottom: 20, minWidth: 60, minHeight: 30 },
  // As high as the row that tells how far the upload has come.
  sheet: { height: SHEET_HEIGHT, paddingHorizontal: 15, paddingBottom: SHEET_HEIGHT - ROW_HEIGHT },
});
