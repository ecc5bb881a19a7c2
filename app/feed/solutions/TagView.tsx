import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import type { SolutionRecord } from '@/core/records/schemes';
import { vardumColors } from '@/core/tokens';

type Props = { item: Pick<SolutionRecord, 'name' | 'tagName'>; onPress: () => void };

/** A solution as a chip. */
export const TagView = ({ item, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.chip}>
    <Text center size={14} lineHeight={18} numberOfLines={1} color={vardumColors.b30}>
      {item.name || item.tagName}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    maxWidth: '100%',
    height: 40,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: vardumColors.green,
    backgroundColor: vardumColors.white,
  },
});
