import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { vardumColors } from '@/core/tokens';

import type { ActionSize } from './types';

type Props = Omit<ComponentProps<typeof NewTextButton>, 'children' | 'size'> & {
  /** The label; over a picture, where only the glyph shows, the name of the button. */
  text: string;
  size?: ActionSize;
};

/** The button of a card. The tiny one lies over a picture and shows its glyph alone. */
export function ActionButton({ text, size = 'small35', style, textStyle, iconSize = 15, ...button }: Props) {
  const { active = false, disabled, iconName = '', iconWeight, onPress } = button;
  if (size === 'tiny') {
    return (
      <IconButton
        name={iconName}
        isAwesomeIcon={iconWeight !== undefined}
        weight={iconWeight}
        iconSize={Math.max(iconSize - 3, 12)}
        iconColor="white"
        size="large"
        disabled={disabled}
        aria-label={text}
        aria-pressed={active}
        onPress={onPress}
        style={[styles.disc, active && styles.activeDisc]}
      />
    );
  }
  return (
    <NewTextButton
      autoWidth
      {...button}
      size={size}
      iconSize={iconSize}
      customColor={vardumColors.paleGreyFour}
      style={[styles.button, style]}
      textStyle={[size === 'small35' && styles.smallText, textStyle]}>
      {text}
    </NewTextButton>
  );
}

const styles = StyleSheet.create({
  disc: {
    borderWidth: 1,
    borderRadius: 20,
    borderColor: vardumColors.white50,
    backgroundColor: vardumColors.realBlack40,
  },
  activeDisc: { borderColor: vardumColors.transparent, backgroundColor: vardumColors.azure },
  button: { flexShrink: 1, paddingHorizontal: 12, borderRadius: 10 },
  smallText: { fontSize: 13 },
});
