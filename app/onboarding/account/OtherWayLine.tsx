import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { keepFocus } from '@/components/kit/inputs/keepFocus';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = { question: string; way: string; onPress: () => void; testID?: string };

/** Leads whoever stands at the wrong form to the other one: "New User? Create an account" */
export const OtherWayLine = ({ question, way, onPress, testID }: Props) => (
  <Touchable {...keepFocus} role="link" onPress={onPress} style={styles.line} testID={testID}>
    <Text center size={14} color={vardumColors.b30}>
      {question}{' '}
      <Text size={14} color={vardumColors.green}>
        {way}
      </Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({ line: { alignSelf: 'center', paddingVertical: 4 } });
