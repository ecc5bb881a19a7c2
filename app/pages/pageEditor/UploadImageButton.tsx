import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { dropShadow } from '@/components/kit/layout/dropShadow';
import type { OnlinePicture } from '@/components/media/chooseOnlinePicture';
import { useCoverChange } from '@/components/media/useCoverChange';
import { vardumColors } from '@/core/tokens';

type Props = {
  saveMedia: (picture: OnlinePicture) => void;
  /** What the picture is for. */
  entityType: string;
  hasImage?: boolean;
  iconSize?: number;
  /** While there is no picture. */
  themeColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** The round camera on a picture, or on its empty place. */
export function UploadImageButton({
  saveMedia,
  entityType,
  hasImage = false,
  iconSize = 24,
  themeColor = vardumColors.green,
  style,
}: Props) {
  const { changeCover } = useCoverChange({ entityType, save: saveMedia });
  return (
    <Touchable
      activeOpacity={0.7}
      onPress={changeCover}
      style={[styles.button, hasImage && styles.onPicture, style]}
      testID="uploadImageButton">
      <AwesomeIcon name="camera" weight="solid" size={iconSize} color={hasImage ? vardumColors.white : themeColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: vardumColors.white,
    ...dropShadow(vardumColors.realBlack, { opacity: 0.15, offsetY: 2, radius: 6 }),
  },
  onPicture: { backgroundColor: vardumColors.realBlack50 },
});
