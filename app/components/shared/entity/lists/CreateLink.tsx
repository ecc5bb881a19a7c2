import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';

type Props = {
  text?: string;
  color?: string;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Adds one more to what is listed. */
export const CreateLink = ({ text, color, style, ...touch }: Props) => (
  <Touchable {...touch} activeOpacity={1} aria-label={text} style={[turnedRow(isRTL(text)), { gap: 6 }, style]}>
    <Text size={16} lineHeight={21} color={color}>
      {text}
    </Text>
    <AwesomeIcon name="plus-circle" weight="solid" size={16} color={color} />
  </Touchable>
);
