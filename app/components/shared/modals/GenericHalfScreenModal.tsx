import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { uiConstants } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { DialogWindow } from './DialogWindow';
import { DialogCard } from './parts/DialogCard';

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
      <DialogCard style={[styles.card, { height, minHeight }, minHeight !== undefined && styles.row]}>
        {children}
      </DialogCard>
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
  card: { gap: 0, padding: 0 },
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  close: {
    position: 'absolute',
    top: uiConstants.PHONE_BAR_HEIGHT,
    right: 15,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
});
