import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { vardumColors } from '@/core/tokens';

type Props = {
  show?: boolean;
  /** Android's back button, for a dialog that asks nothing. */
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The dimmed screen on which a dialog lies. Only the dialog's owner closes it. */
export function DialogWindow({ show = false, onBack, style, children }: Props) {
  return (
    <ModalWindow isOpen={show} onBack={onBack}>
      <View style={[styles.backdrop, style]}>{children}</View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', paddingHorizontal: 20, backgroundColor: vardumColors.paleBlack },
});
