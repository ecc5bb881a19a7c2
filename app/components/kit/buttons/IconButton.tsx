import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { vardumColors, type ColorName } from '@/core/tokens';

import { Icon, type AwesomeIconWeight } from '../icons';
import { Touchable, type TouchableProps } from './Touchable';
import { useGlyphName } from '../icons/useGlyphName';

type Props = Omit<TouchableProps, 'children'> & {
  name: string;
  size?: 'small' | 'default' | 'large' | 'xlarge';
  isAwesomeIcon?: boolean;
  weight?: AwesomeIconWeight;
  iconSize?: number;
  /** The name of a colour token. */
  iconColor?: ColorName;
  iconStyle?: StyleProp<TextStyle>;
};

const sides = { small: 20, default: 30, large: 40, xlarge: 70 };

/** An icon to press, without a frame. */
export function IconButton({
  name,
  size = 'default',
  isAwesomeIcon = false,
  weight,
  iconSize = size === 'large' ? 26 : 19,
  iconColor = 'buttonGrey',
  iconStyle,
  disabled,
  style,
  ...touchableProps
}: Props) {
  const glyphName = useGlyphName(name);
  const side = sides[size];
  return (
    <Touchable
      aria-label={glyphName}
      activeOpacity={0.6}
      {...touchableProps}
      disabled={disabled}
      style={[styles.box, { width: side, height: side }, style]}>
      <Icon
        name={name}
        isAwesomeIcon={isAwesomeIcon}
        weight={weight}
        size={iconSize}
        color={vardumColors[disabled ? 'disabledGrey' : iconColor]}
        style={iconStyle}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
