import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Checkbox } from '@/components/kit/inputs/Checkbox';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = {
  text: string;
  isActive: boolean;
  action: () => void;
  /** A line parts the rows: the first one, 0, has none above it. */
  index: number;
  activeColor?: string;
};

const OPTION_HEIGHT = 65;

/** One option of a filter. */
export function FilterOptionRow({ text, isActive, action, index, activeColor = vardumColors.green }: Props) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={isActive}
      activeOpacity={0.5}
      hitSlop={0}
      onPress={action}
      style={[turnedRow(useIsRightToLeft()), styles.row, index > 0 && styles.parted]}>
      <Checkbox size="small" value={isActive} selectedBackgroundColor={activeColor} />
      <Text alignLocale size={16} lineHeight={20} numberOfLines={2} color={vardumColors.b30} style={styles.text}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 15, height: OPTION_HEIGHT },
  parted: { borderTopWidth: 1, borderTopColor: vardumColors.b90 },
  text: { flexShrink: 1 },
});
