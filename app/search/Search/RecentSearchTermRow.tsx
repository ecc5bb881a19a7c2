import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { rightToLeft, Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = { term: string; onPress: (term: string) => void };

/** Words that the member has searched for before. */
export function RecentSearchTermRow({ term, onPress }: Props) {
  const isRightToLeft = isRTL(term);
  return (
    <Touchable
      activeOpacity={0.5}
      onPress={() => onPress(term)}
      testID="recentSearchTerm"
      style={[turnedRow(isRightToLeft), styles.row]}>
      <AwesomeIcon name="clock" size={18} color={vardumColors.b60} />
      <Text
        bold
        size={16}
        numberOfLines={1}
        color={vardumColors.b30}
        style={[styles.term, isRightToLeft && rightToLeft]}>
        {term}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, height: 50, marginHorizontal: 15, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  term: { flex: 1 },
});
