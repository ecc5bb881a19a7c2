import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = { text: string; onPress?: () => void; testID?: string };

export const HeaderCreateButton = ({ text, onPress, testID }: Props) => (
  <Touchable activeOpacity={1} onPress={onPress} testID={testID} style={[turnedRow(isRTL(text)), styles.row]}>
    <Text bold size={16} lineHeight={21} numberOfLines={1} color={vardumColors.green} style={styles.text}>
      {text}
    </Text>
    <AwesomeIcon name="plus-circle" weight="solid" size={16} color={vardumColors.green} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { gap: 5, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
