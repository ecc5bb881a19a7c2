import { Pressable, StyleSheet } from 'react-native';

import { CallToActionArea } from '@/components/kit/buttons/CallToActionArea';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { uiConstants, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = {
  /** Of whom the picture is. */
  name?: string;
  image?: string | null;
  /** Shows until the large picture is there, and in place of a missing one. */
  thumbnail?: string | null;
  isViewingOwnProfile: boolean;
  handleAddImage: () => void;
};

const MEDIA_RATIO = 0.78125;

/** Fills what it lies in. Its owner changes it with a tap, a visitor sees it large. */
export function CoverPicture({ name, image, thumbnail, isViewingOwnProfile, handleAddImage }: Props) {
  const { t } = useTexts();
  const invitation = t('profile.view.image_placeholder');

  if (!image && !thumbnail) {
    return isViewingOwnProfile ? (
      <CallToActionArea
        isSecondary
        text={invitation}
        iconName="camera"
        iconSize={30}
        iconColor={vardumColors.azure}
        textColor={vardumColors.azure}
        borderColor={vardumColors.azure}
        backgroundColor={vardumColors.transparent}
        onPress={handleAddImage}
        style={styles.invitation}
        testID="addProfilePicture"
      />
    ) : (
      <Image source={images.profile.imagePlaceholder} resizeMode="cover" style={styles.filling} />
    );
  }

  const show = () =>
    image && navigationService.navigate(screenNames.MediaModal, { mediaUri: image, mediaRatio: MEDIA_RATIO });
  return (
    <Pressable
      role={isViewingOwnProfile || image ? 'button' : undefined}
      aria-label={isViewingOwnProfile ? invitation : name}
      onPress={isViewingOwnProfile ? handleAddImage : show}
      style={styles.filling}
      testID="profilePicture">
      {Boolean(thumbnail) && <Image source={{ uri: thumbnail ?? '' }} resizeMode="cover" style={styles.filling} />}
      {Boolean(image) && <Image source={{ uri: image ?? '' }} resizeMode="cover" style={styles.filling} />}
      <Image source={images.profile.imageGradient} resizeMode="stretch" style={styles.gradient} />
    </Pressable>
  );
}

const filling = { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 } as const;

const styles = StyleSheet.create({
  filling: { ...filling, width: '100%', height: '100%' },
  gradient: { position: 'absolute', bottom: 0, width: '100%', height: 240 },
  invitation: { ...filling, top: uiConstants.HEADER_BUTTONS_TOP, left: 15, right: 15, bottom: 190, gap: 10 },
});
