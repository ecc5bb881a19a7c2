import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

export type HeaderActionLook = {
  /** A dot parts it from what stands before it. */
  isAfterPlace?: boolean;
  style?: StyleProp<ViewStyle>;
};

type Props = HeaderActionLook & {
  children: string;
  color?: string;
  /** Without one the text only tells. */
  onPress?: () => void;
};

/** A small text to press in the header of a post. */
export const HeaderAction = ({ children, color = vardumColors.green, onPress, isAfterPlace = false, style }: Props) => (
  <Touchable disabled={!onPress} onPress={onPress} style={[styles.action, style]}>
    <Text forceLTR size={13} lineHeight={18} color={color} numberOfLines={1}>
      {isAfterPlace && <Text color={vardumColors.b60}>{'·  '}</Text>}
      {children}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({ action: { flexShrink: 0 } });
