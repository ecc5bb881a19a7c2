import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { commonStyles, vardumColors } from '@/core/tokens';

import { DialogWindow } from './DialogWindow';

type Props = {
  show: boolean;
  headerText: string;
  mainText: string;
  confirmText: string;
  onConfirm?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Tells of a success; a cheering figure looks out from behind the card. */
export function GenericSuccessModal({ show, headerText, mainText, confirmText, onConfirm, style }: Props) {
  const { width } = useWindowDimensions();
  return (
    <DialogWindow show={show}>
      <Image source={images.modals.man} resizeMode="contain" style={[styles.figure, { width }]} />
      <View style={[styles.card, style]}>
        <Text bold center size={24} lineHeight={32} color={vardumColors.b30} role="heading">
          {headerText}
        </Text>
        <Text center size={16} lineHeight={24}>
          {mainText}
        </Text>
        <Touchable activeOpacity={0.9} onPress={onConfirm} style={styles.button}>
          <Text bold center size={16} numberOfLines={1} color={vardumColors.white}>
            {confirmText}
          </Text>
        </Touchable>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  figure: { position: 'absolute', top: 86, left: 0, height: 242 },
  card: { gap: 15, padding: 20, borderRadius: 10, backgroundColor: vardumColors.white },
  button: {
    height: 50,
    justifyContent: 'center',
    paddingHorizontal: 15,
    marginTop: 10,
    borderRadius: 10,
    backgroundColor: vardumColors.green,
    ...commonStyles.greenBtnShadow,
  },
});
