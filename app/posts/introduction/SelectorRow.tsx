import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { useMissingField } from '@/components/kit/inputs/missingFields';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = {
  /** The beginning of a sentence, which the value ends. */
  label: string;
  value?: string | null;
  placeholder: string;
  /** The member wanted to go on without it. */
  isMissing: boolean;
  onPress: () => void;
  testID?: string;
};

export function SelectorRow({ label, value, placeholder, isMissing, onPress, testID }: Props) {
  const row = turnedRow(isRTL(label));
  const color = isMissing ? vardumColors.red : vardumColors.black;
  const lineColor = isMissing ? vardumColors.red : vardumColors.green;
  return (
    <Touchable ref={useMissingField(isMissing)} onPress={onPress} style={[row, styles.row]} testID={testID}>
      <Text size={16} lineHeight={22}>
        {label}
      </Text>
      <View style={[row, styles.value, { borderColor: lineColor }]}>
        <Text bold size={16} lineHeight={22} color={color} style={styles.text}>
          {value || placeholder}
        </Text>
        <AwesomeIcon name="caret-down" weight="solid" size={14} color={lineColor} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', gap: 5, marginTop: 15 },
  value: { flexShrink: 1, gap: 5, borderBottomWidth: 1 },
  text: { flexShrink: 1 },
});
