import { StyleSheet } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { Icon } from '../icons';
import { Touchable, type TouchableProps } from './Touchable';
import { useGlyphName } from '../icons/useGlyphName';

type Props = Omit<TouchableProps, 'children'> & { iconName: string; isAwesomeIcon?: boolean };

/** A green icon in an upright frame. */
export function RectangleIconButton({
  iconName,
  isAwesomeIcon = false,
  disabled = false,
  style,
  ...touchableProps
}: Props) {
  const glyphName = useGlyphName(iconName);
  const color = disabled ? vardumColors.disabledGrey : vardumColors.green;
  return (
    <Touchable
      aria-label={glyphName}
      hitSlop={0}
      {...touchableProps}
      disabled={disabled}
      style={[styles.box, { borderColor: color }, style]}>
      <Icon name={iconName} isAwesomeIcon={isAwesomeIcon} size={isAwesomeIcon ? 18 : 25} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 40,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 7,
    backgroundColor: vardumColors.white,
  },
});
