import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = {
  children: string;
  color?: string;
  /** Without one the text only tells. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A small text to press in the header of a post. */
export const HeaderAction = ({ children, color = vardumColors.green, onPress, style }: Props) => (
  <Touchable disabled={!onPress} onPress={onPress} style={[styles.action, style]}>
    <Text size={13} lineHeight={18} color={color} numberOfLines={1}>
      {children}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({ action: { flexShrink: 0 } });
