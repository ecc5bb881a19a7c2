import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { useGlyphName } from '@/components/kit/icons/useGlyphName';
import { vardumColors } from '@/core/tokens';

type Props = { onGallery: () => void; onCamera: () => void };

/** Lets the member send photos of the phone, or take one. */
export const ChatImageButtons = ({ onGallery, onCamera }: Props) => (
  <View style={styles.row}>
    <RoundButton icon="image" size={21} onPress={onGallery} testID="chatGalleryBtn" />
    <RoundButton icon="camera" size={19} onPress={onCamera} testID="chatCameraBtn" />
  </View>
);

type ButtonProps = { icon: string; size: number; onPress: () => void; testID: string };

function RoundButton({ icon, size, ...button }: ButtonProps) {
  const name = useGlyphName(icon);
  return (
    <Touchable {...button} aria-label={name} style={styles.button}>
      <AwesomeIcon name={icon} weight="solid" size={size} color={vardumColors.b30} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderWidth: 1,
    borderRadius: 25,
    borderColor: vardumColors.b90,
  },
});
