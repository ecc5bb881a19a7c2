import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { Icon, type AwesomeIconWeight } from '../icons';
import { useGlyphName } from '../icons/useGlyphName';

type Props = Omit<TouchableProps, 'children' | 'onPress'> & {
  iconName: string;
  iconSize: number;
  isAwesomeIcon?: boolean;
  iconWeight?: AwesomeIconWeight;
  color?: string;
  iconStyle?: StyleProp<TextStyle>;
  onPress: () => void;
};

/** A way of sharing, or another choice, as an icon in a circle. */
export function ShareTypeIcon({
  iconName,
  iconSize,
  isAwesomeIcon = false,
  iconWeight,
  color = vardumColors.black,
  iconStyle,
  style,
  ...touchableProps
}: Props) {
  const glyphName = useGlyphName(iconName);
  return (
    <Touchable
      aria-label={glyphName}
      role={undefined}
      activeOpacity={0.5}
      {...touchableProps}
      style={[styles.circle, style]}>
      <Icon
        name={iconName}
        isAwesomeIcon={isAwesomeIcon}
        weight={iconWeight}
        size={iconSize}
        color={color}
        style={iconStyle}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 17.5,
    borderColor: vardumColors.transparent,
  },
});
