import { StyleSheet } from 'react-native';

import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = { title: string; value: string; valueColor?: string };

/** Tells above a slider what it is set to. */
export const RangeHeader = ({ title, value, valueColor }: Props) => (
  <TurningRow text={title} style={styles.line}>
    <Text size={16} lineHeight={20} color={vardumColors.b30}>
      {title}
    </Text>
    <Text size={16} lineHeight={20} bold={valueColor !== undefined} color={valueColor ?? vardumColors.b30}>
      {value}
    </Text>
  </TurningRow>
);

const styles = StyleSheet.create({
  line: { justifyContent: 'space-between', gap: 10, alignSelf: 'stretch' },
});
