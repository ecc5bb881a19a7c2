import { StyleSheet, type ColorValue } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { NewTextButton } from './NewTextButton';

type Props = { color: string; onPress: () => void; children: string };

const shadowOf = (shadowColor: ColorValue) => ({
  shadowColor,
  shadowOffset: { width: 0, height: 5 },
  shadowOpacity: 0.3,
  elevation: 2,
});

/** The action at the end of a header, in the colour of its screen. */
export function HeaderActionButton({ color, onPress, children }: Props) {
  return (
    <NewTextButton
      autoWidth
      customColor={color}
      activeOpacity={0.75}
      onPress={onPress}
      style={[styles.button, shadowOf(color)]}
      textStyle={styles.label}>
      {children}
    </NewTextButton>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 10, paddingHorizontal: 15 },
  label: { color: vardumColors.white, fontSize: 16, fontWeight: 'bold' },
});
