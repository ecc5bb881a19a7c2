import { useState, type ReactElement } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useActiveInSight } from '@/components/kit/hooks/useActiveInSight';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { Chip } from '@/components/kit/inputs/Chip';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { Gliding } from '@/components/kit/layout/Gliding';
import { sideways } from '@/components/kit/layout/sideways';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { useTexts } from '@/i18n/useTexts';

import { CHIP_GAP, layOutChips } from './chipLines';

type RowChip = { name: string; chip: ReactElement; isActive?: boolean };

type Props = {
  chips: readonly RowChip[];
  /** Stays in sight while the row is a single line that scrolls. */
  activeName?: string;
  isOneRow: boolean;
  /** Of the sign on the chip that opens the rest. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

const MORE = 'more';
const SIDE = 15;

/** An active chip says something else, and so has a width of its own. */
const getKey = ({ name, isActive }: RowChip) => (isActive ? `${name}, active` : name);

/** Chips on two lines, with one that opens the rest and folds it again; or on one line that scrolls. Active ones stay. */
export function ChipRow({ chips, activeName = chips[0]?.name ?? '', isOneRow, color, style }: Props) {
  const direction = turnedRow(useIsRightToLeft());
  const room = useWindowDimensions().width - 2 * SIDE;
  const inSight = useActiveInSight(activeName);
  const [isExpanded, setIsExpanded] = useState(false);
  const [widths, setWidths] = useState<Record<string, number>>({});

  const measure = (name: string, key: string) => (event: LayoutChangeEvent) => {
    const { width } = event.nativeEvent.layout;
    setWidths(known => (known[key] === width ? known : { ...known, [key]: width }));
    inSight.measure(name)(event);
  };
  const drawChips = (drawn: typeof chips) =>
    drawn.map(chip => (
      <Gliding key={getKey(chip)} onLayout={measure(chip.name, getKey(chip))} style={styles.chip}>
        {chip.chip}
      </Gliding>
    ));

  if (isOneRow) {
    return (
      <ScrollView
        {...inSight.row}
        {...sideways}
        contentContainerStyle={[direction, styles.chips, styles.single, style]}>
        {drawChips(chips)}
      </ScrollView>
    );
  }

  const known = chips.flatMap(chip => {
    // One that has just become active shows in any case, and tells its width then.
    const width = widths[getKey(chip)] ?? widths[chip.name];
    return width === undefined ? [] : { ...chip, width };
  });
  const { [MORE]: more } = widths;
  const isMeasured = known.length === chips.length && more !== undefined;
  const { shown, lines } = isMeasured ? layOutChips({ chips: known, more, room }) : { shown: chips, lines: 2 };
  const hasMore = shown.length < chips.length;
  return (
    <View
      style={[
        direction,
        styles.chips,
        styles.lines,
        !isExpanded && lines <= 2 && styles.folded,
        lines === 1 && styles.single,
        style,
      ]}>
      {drawChips(isExpanded ? chips : shown)}
      {(hasMore || !isMeasured) && (
        <FoldingChip
          name={isExpanded ? 'less' : MORE}
          color={color}
          onPress={() => setIsExpanded(!isExpanded)}
          onLayout={isExpanded ? undefined : measure(MORE, MORE)}
          style={!isMeasured && styles.unseen}
        />
      )}
      <ChangeCover content={String(isExpanded)} />
    </View>
  );
}

type FoldingProps = {
  name: 'more' | 'less';
  color?: string;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
};

function FoldingChip({ name, color, style, ...touch }: FoldingProps) {
  const { t } = useTexts();
  const iconName = name === MORE ? 'caret-down' : 'caret-up';
  return (
    <Chip
      {...touch}
      style={[styles.folding, style]}
      testID={`filterChip-${name}`}
      afterTextComponent={<AwesomeIcon name={iconName} weight="solid" size={14} color={color} />}>
      {t(`filters.${name}`)}
    </Chip>
  );
}

const styles = StyleSheet.create({
  chips: { gap: CHIP_GAP, paddingHorizontal: SIDE },
  lines: { flexWrap: 'wrap', paddingVertical: 10 },
  chip: { maxWidth: '100%' },
  // Two lines.
  folded: { maxHeight: 110, overflow: 'hidden' },
  single: { paddingVertical: 5 },
  folding: { marginRight: 0, borderRadius: 20 },
  unseen: { position: 'absolute', opacity: 0 },
});
