import { StyleSheet, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { VardumIcon } from '../icons';
import { Touchable, type TouchableProps } from './Touchable';
import { useGlyphName } from '../icons/useGlyphName';

type Props = Omit<TouchableProps, 'children'> & {
  iconName: string;
  iconSize?: number;
  iconColor?: string;
  size?: 'medium' | 'large';
  type?: 'default' | 'secondary' | 'outline' | 'dotted';
};

const { green, white, buttonGrey, disabledGrey } = vardumColors;

const looks = {
  default: { background: green, border: green, icon: white },
  secondary: { background: white, border: green, icon: green },
  outline: { background: white, border: buttonGrey, icon: buttonGrey },
  dotted: { background: white, border: buttonGrey, icon: buttonGrey },
};

const frames: Record<'medium' | 'large', ViewStyle> = {
  medium: { width: 30, height: 30, borderRadius: 9 },
  large: { width: 40, height: 40, borderRadius: 12 },
};

/** An icon in a framed square. */
export function SquareIconButton({
  iconName,
  size = 'medium',
  type = 'default',
  iconSize = size === 'large' ? 20 : 15,
  iconColor,
  disabled = false,
  style,
  ...touchableProps
}: Props) {
  const glyphName = useGlyphName(iconName);
  const look = looks[type];
  const isFilled = type === 'default';
  const frame: ViewStyle = {
    backgroundColor: disabled && isFilled ? disabledGrey : look.background,
    borderColor: disabled ? disabledGrey : look.border,
    borderStyle: type === 'dotted' ? 'dashed' : 'solid',
  };
  return (
    <Touchable
      aria-label={glyphName}
      {...touchableProps}
      disabled={disabled}
      style={[styles.box, frames[size], frame, style]}>
      <VardumIcon
        name={iconName}
        size={iconSize}
        color={iconColor ?? (disabled && !isFilled ? disabledGrey : look.icon)}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
