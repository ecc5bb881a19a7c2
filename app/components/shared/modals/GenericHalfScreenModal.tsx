import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { castShadow, uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { DialogWindow } from './DialogWindow';

type Props = {
  show?: boolean;
  /** Without it the card is as high as its content. */
  height?: number;
  minHeight?: number;
  showCloseBtn?: boolean;
  closeModal?: () => void;
  children: ReactNode;
  /** Over the backdrop's look. */
  modalStyle?: StyleProp<ViewStyle>;
};

/** A white card on the dimmed screen, for any content. */
export function GenericHalfScreenModal({
  show,
  height,
  minHeight,
  showCloseBtn = false,
  closeModal,
  children,
  modalStyle,
}: Props) {
  const { t } = useTexts();
  return (
    <DialogWindow show={show} style={modalStyle}>
      <View style={[styles.card, { height, minHeight }, minHeight !== undefined && styles.row]}>{children}</View>
      {showCloseBtn && (
        <IconButton
          name="close"
          iconSize={22}
          iconColor="white"
          aria-label={t('common.buttons.close')}
          onPress={closeModal}
          style={styles.close}
        />
      )}
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 10,
    backgroundColor: vardumColors.white,
    ...castShadow(vardumColors.modalShadow, 10, 20),
  },
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  close: {
    position: 'absolute',
    top: uiConstants.PHONE_BAR_HEIGHT,
    right: 15,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
});
