import { Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { Icon } from '../icons';
import { Text } from '../texts/Text';

type Props = {
  type?: 'rectangular' | 'square' | 'circle';
  size?: 'large' | 'medium' | 'small' | 'tiny';
  text?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconName?: string;
  iconSize?: number;
  color?: string;
  isAwesomeIcon?: boolean;
  onPress?: () => void;
};

/** The dashed box where a picture will go. */
export function ImagePlaceholder({
  type = 'rectangular',
  size = 'large',
  text,
  style,
  textStyle,
  iconName,
  iconSize = 70,
  color = vardumColors.placeholderGrey,
  isAwesomeIcon = false,
  onPress,
}: Props) {
  const look = [styles.box, sizes[type][size], style];
  const content = (
    <>
      {iconName !== undefined && (
        <Icon
          name={iconName}
          isAwesomeIcon={isAwesomeIcon}
          size={iconSize}
          color={color}
          style={Boolean(text) && styles.iconAboveText}
        />
      )}
      {Boolean(text) && !(type === 'square' && size === 'small') && (
        <Text center size={16} lineHeight={19} color={vardumColors.placeholderGrey} style={textStyle}>
          {text}
        </Text>
      )}
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Pressable style={look} role="button" testID="imagePlaceholder" onPress={onPress}>
      {content}
    </Pressable>
  );
}

const square = (side: number): ViewStyle => ({ width: side, height: side });
const band = (height: number): ViewStyle => ({ width: '100%', height });

/** A pair without an entry takes its size from `style` or from its content. */
const sizes: Record<
  'rectangular' | 'square' | 'circle',
  Partial<Record<'large' | 'medium' | 'small' | 'tiny', ViewStyle>>
> = {
  rectangular: { large: band(180), medium: band(150), small: band(130) },
  square: { large: square(180), medium: square(120), small: square(90), tiny: square(55) },
  circle: { medium: { ...square(140), borderRadius: 70, paddingHorizontal: 15 } },
};

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: vardumColors.b70,
    borderRadius: 5,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  iconAboveText: { marginBottom: 2 },
});
