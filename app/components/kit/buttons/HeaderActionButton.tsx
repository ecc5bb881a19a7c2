import { StyleSheet } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { NewTextButton } from './NewTextButton';
import { dropShadow } from '../layout/dropShadow';

type Props = { color: string; disabled?: boolean; onPress: () => void; children: string };

/** The action at the end of a header, in the colour of its screen; a disabled one needs a colour that tells so. */
export function HeaderActionButton({ color, disabled, onPress, children }: Props) {
  return (
    <NewTextButton
      autoWidth
      customColor={color}
      activeOpacity={0.75}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, dropShadow(color, { opacity: 0.3, offsetY: 5 })]}
      textStyle={[styles.label, disabled && styles.disabled]}>
      {children}
    </NewTextButton>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 10, paddingHorizontal: 15 },
  label: { color: vardumColors.white, fontSize: 16, fontWeight: 'bold' },
  disabled: { color: vardumColors.b30 },
});
