import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = Pick<ViewStyle, 'top' | 'bottom' | 'start' | 'end'> & { style?: StyleProp<ViewStyle> };

/** Marks a control that only administrators see. */
export function AdminIndicator({ top, bottom, start, end, style }: Props) {
  return (
    <View style={[styles.badge, { top, bottom, start, end }, style]}>
      <AwesomeIcon name="star" weight="solid" size={15} color={vardumColors.pinkishRed} style={styles.star} />
      <Text bold size={9} lineHeight={15} color={vardumColors.white} style={styles.letter}>
        A
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  star: { lineHeight: 15 },
  letter: { position: 'absolute' },
});
