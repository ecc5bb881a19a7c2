import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { VardumIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = { text: string; onPress: () => void; style?: StyleProp<ViewStyle>; testID?: string };

/** Lies on a picture, and gives it up for another. */
export const UpdateCoverButton = ({ text, style, ...touch }: Props) => (
  <Touchable {...touch} style={[turnedRow(isRTL(text)), styles.button, style]}>
    <VardumIcon name="camera" size={20} color={vardumColors.white} />
    <Text medium size={16} lineHeight={20} color={vardumColors.white}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 15,
    borderRadius: 20,
    backgroundColor: vardumColors.realBlack40,
  },
});
