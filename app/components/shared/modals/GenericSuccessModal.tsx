import { StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';

import { DialogWindow } from './DialogWindow';
import { DialogButton, DialogCard } from './parts/DialogCard';

type Props = {
  show: boolean;
  headerText: string;
  mainText: string;
  confirmText: string;
  onConfirm?: () => unknown;
  style?: StyleProp<ViewStyle>;
};

/** Tells of a success; a cheering figure looks out from behind the card. */
export function GenericSuccessModal({ show, headerText, mainText, confirmText, onConfirm, style }: Props) {
  const { width } = useWindowDimensions();
  return (
    <DialogWindow show={show}>
      <Image source={images.modals.man} resizeMode="contain" style={[styles.figure, { width }]} />
      <DialogCard style={style}>
        <Text bold center size={24} lineHeight={32} color={vardumColors.b30} role="heading">
          {headerText}
        </Text>
        <Text center size={16} lineHeight={24}>
          {mainText}
        </Text>
        <DialogButton onPress={onConfirm}>{confirmText}</DialogButton>
      </DialogCard>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  figure: { position: 'absolute', top: 86, left: 0, height: 242 },
});
