import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { commonStyles, vardumColors } from '@/core/tokens';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle>; children: ReactNode };

/** The white card of a result. */
export const SearchCard = ({ onPress, style, children }: Props) => (
  <Touchable activeOpacity={0.8} onPress={onPress} style={[styles.card, commonStyles.smallShadow, style]}>
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 15,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
  },
});
