import { StyleSheet, View } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { AwesomeIcon } from '../icons';

type Props = Omit<TouchableProps, 'children'> & {
  name: string;
  size?: number;
  color?: string;
  fillPercentage?: number;
};

/** An icon that is coloured from its left edge up to a percentage, and grey beyond; with `onPress` it is a button. */
export function FilledIcon({ name, size = 14, color, fillPercentage = 0, onPress, style, ...touchableProps }: Props) {
  const icon = (
    <>
      <AwesomeIcon name={name} weight="solid" size={size} color={vardumColors.geyser} />
      <View style={[styles.filled, { width: `${fillPercentage}%` }]}>
        <AwesomeIcon name={name} weight="solid" size={size} color={color} style={[styles.whole, { width: 2 * size }]} />
      </View>
    </>
  );
  if (!onPress) return <View style={style}>{icon}</View>;
  return (
    <Touchable activeOpacity={0.9} {...touchableProps} onPress={onPress} style={style}>
      {icon}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  filled: { position: 'absolute', top: 0, bottom: 0, left: 0, overflow: 'hidden' },
  // Wider than the icon, which would else be laid out in the part that is filled.
  whole: { position: 'absolute', top: 0, left: 0 },
});
