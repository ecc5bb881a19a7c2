import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { Touchable } from '../buttons/Touchable';
import { VardumIcon } from '../icons';
import { turnedRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

type Props<Option> = {
  options: readonly Option[];
  /** The field of an option that is shown. */
  optionValueName: keyof Option;
  /** The text of the chosen option, which the owner passes back. */
  selectedOption?: string | null;
  /** Shown while nothing is chosen. */
  emptyStateText?: string;
  /** Shown after the options, for information. */
  disabledOptions?: readonly { main: string; secondary?: string }[];
  onOptionSelection: (selection: { index: number }) => void;
};

const CLOSED = 60;
const ROW = 47;

/** A box that opens into a list of options. */
export function DropDown<Option extends { id: string | number }>({
  options,
  optionValueName,
  selectedOption,
  emptyStateText,
  disabledOptions,
  onOptionSelection,
}: Props<Option>) {
  const [texts] = useState({ emptyStateText, optionValueName });
  const [isExpanded, setIsExpanded] = useState(false);
  const [height] = useState(() => new Animated.Value(CLOSED));

  const openHeight = CLOSED + ROW * options.length + (disabledOptions ? ROW * (disabledOptions.length - 1) + 72 : 0);
  const target = isExpanded ? openHeight : CLOSED;
  useEffect(() => {
    const spring = Animated.spring(height, { toValue: target, bounciness: 4, useNativeDriver: false });
    spring.start();
    return () => spring.stop();
  }, [height, target]);

  const toggle = () => setIsExpanded(!isExpanded);
  const select = (index: number) => {
    toggle();
    onOptionSelection({ index });
  };

  const arrowTurn = height.interpolate({
    inputRange: [CLOSED, openHeight],
    outputRange: ['90deg', '-90deg'],
    extrapolate: 'clamp',
  });
  const shown = selectedOption || texts.emptyStateText;
  const label = { medium: true, size: 16, lineHeight: 22, letterSpacing: 0.2, numberOfLines: 1 };
  return (
    <Animated.View style={[styles.box, { height }]}>
      <View style={[styles.list, disabledOptions && styles.listWithMargins]} aria-hidden={!isExpanded}>
        {options.map((option, index) => {
          const text = String(option[texts.optionValueName]);
          return (
            <Pressable
              key={option.id}
              role="button"
              tabIndex={isExpanded ? 0 : -1}
              style={[turnedRow(isRTL(text)), styles.row]}
              onPress={() => select(index)}>
              <Text {...label}>{text}</Text>
            </Pressable>
          );
        })}
        {disabledOptions?.map(({ main, secondary }) => (
          <View key={main} style={[turnedRow(isRTL(main)), styles.row]}>
            <Text {...label} color={vardumColors.placeholderGrey} style={styles.main}>
              {main}
            </Text>
            <Text size={13} lineHeight={15} color={vardumColors.placeholderGrey}>
              {secondary}
            </Text>
          </View>
        ))}
      </View>
      <Touchable
        activeOpacity={1}
        aria-expanded={isExpanded}
        hitSlop={{ left: 20, right: 20, top: 18, bottom: 18 }}
        onPress={toggle}
        style={[turnedRow(isRTL(shown)), styles.header, Boolean(selectedOption) && styles.selectedHeader]}>
        <Text {...label} color={selectedOption ? vardumColors.white : vardumColors.placeholderGrey} style={styles.main}>
          {shown}
        </Text>
        <Animated.View style={{ transform: [{ rotate: arrowTurn }] }}>
          <VardumIcon
            name="right-arrow"
            size={19}
            color={selectedOption ? vardumColors.white : vardumColors.buttonGrey}
          />
        </Animated.View>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: vardumColors.disabledGrey,
  },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 58,
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 20,
    backgroundColor: vardumColors.white,
  },
  selectedHeader: { backgroundColor: vardumColors.blue },
  // It hangs from the lower edge and so slides out from behind the header.
  list: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: vardumColors.white,
    borderTopWidth: 1,
    borderColor: vardumColors.disabledGrey,
  },
  listWithMargins: { paddingVertical: 12 },
  row: {
    justifyContent: 'space-between',
    gap: 10,
    height: ROW,
    paddingHorizontal: 20,
  },
  main: { flexShrink: 1 },
});
