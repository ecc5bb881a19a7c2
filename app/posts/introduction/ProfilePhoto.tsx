import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { useMissingField } from '@/components/kit/inputs/missingFields';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { NativeMediaPicker } from '@/components/media/NativeMediaPicker';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { mediaTypes } from '@/core/vocabulary/media';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { editImages } from '@/store/actions/profileActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';

import { introductionStyles } from './introductionStyles';

/** The member's picture, or the place to give one. */
export function ProfilePhoto({ isMissing }: { isMissing: boolean }) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { id: userId = '', media } = useAppSelector(selectMember) ?? {};
  const field = useMissingField(isMissing && !media?.profile);
  if (media?.profile) return <Image source={{ uri: media.profile }} style={introductionStyles.face} />;

  const onComplete = ({ mediaUrl: imageUrl }: { mediaUrl: string }) => dispatch(editImages({ userId, imageUrl }));
  const choose = async () => {
    const picked = await NativeMediaPicker.show({
      mediaType: mediaTypes.IMAGE,
      withFacebook: true,
      entityType: entityTypes.POST,
    });
    const [picture] = [picked].flat();
    if (!picture) return;
    const { localUri, remoteUri, fileName } = picture;
    const upload = { localUri, remoteUri, fileName, entityType: entityTypes.PROFILE, onComplete };
    navigationService.navigate(screenNames.ImageUpload, upload);
  };

  return (
    <Touchable
      ref={field}
      onPress={() => void choose().catch(tellFailure)}
      style={[introductionStyles.face, styles.placeholder, isMissing && styles.missing]}
      testID="introductionPhoto">
      <AwesomeIcon name="camera" weight="solid" size={24} color={isMissing ? vardumColors.red : vardumColors.green} />
      <Text center color={isMissing ? vardumColors.red : vardumColors.b60}>
        {t('posts.introduction.picture_placeholder')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', justifyContent: 'center', gap: 5, backgroundColor: vardumColors.b95 },
  missing: { borderColor: vardumColors.red },
});
