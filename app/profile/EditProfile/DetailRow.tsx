import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = {
  title: string;
  value?: string;
  placeholder: string;
  onPress: () => void;
  /** Of the value. */
  testID?: string;
};

/** One thing to know of the member, which an editor of its own changes. */
export const DetailRow = ({ title, value, placeholder, onPress, testID }: Props) => (
  <Touchable onPress={onPress} style={[turnedRow(isRTL(title)), styles.row]}>
    <Text size={16} lineHeight={22} color={vardumColors.b30} style={styles.title}>
      {title}
    </Text>
    <Text
      size={16}
      lineHeight={22}
      color={value ? vardumColors.b30 : vardumColors.b70}
      style={[styles.value, !isRTL(title) && styles.right]}
      testID={testID}>
      {value || placeholder}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    justifyContent: 'space-between',
    gap: 15,
    minHeight: 60,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  title: { flexShrink: 0, maxWidth: '50%' },
  value: { flexShrink: 1, textAlign: 'left' },
  right: { textAlign: 'right' },
});
