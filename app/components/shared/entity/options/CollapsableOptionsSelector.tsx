import { useState, type ReactNode } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type LayoutRectangle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { Chip } from '@/components/kit/inputs/Chip';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Spinner } from '@/components/kit/states/Spinner';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { findCut, THREE_ROWS } from './findCut';

type Props = {
  /** Tags of the server. */
  optionsList: readonly string[];
  selectedOptionIndex?: number;
  selectOption: (index: number) => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Leaves the height, and the distance of the rows. */
  optionStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Tags of which one is chosen. Three rows show, and a last chip opens the rest. */
export const CollapsableOptionsSelector = (props: Props) => (
  // Other tags take other room.
  <MeasuredSelector key={props.optionsList.join()} {...props} />
);

const MORE = 'more';

type Measured = { cut?: number; fullHeight: number };

function MeasuredSelector(props: Props) {
  const { optionsList, selectedOptionIndex, selectOption, style } = props;
  const isRightToLeft = useIsRightToLeft();
  const [measured, setMeasured] = useState<Measured>();
  const [isExpanded, setIsExpanded] = useState(false);
  const [maxHeight] = useState(() => new Animated.Value(THREE_ROWS));
  const direction = turnedRow(isRightToLeft);

  if (!measured) {
    const finish = (chips: LayoutRectangle[], more: LayoutRectangle, width: number) =>
      setMeasured({
        cut: findCut({ chips, more, width, isRightToLeft }),
        fullHeight: Math.max(...chips.map(({ y, height }) => y + height)),
      });
    return (
      <View>
        <Spinner size="large" style={styles.measuring} />
        <Measuring {...props} style={[direction, styles.box, style]} onMeasured={finish} />
      </View>
    );
  }

  const { cut, fullHeight } = measured;
  const expand = () => {
    setIsExpanded(true);
    Animated.timing(maxHeight, { toValue: fullHeight, duration: 300, useNativeDriver: false }).start();
  };
  const isCut = cut !== undefined && !isExpanded;
  const shown = isCut ? optionsList.slice(0, cut) : optionsList;
  return (
    <Animated.View style={[direction, styles.box, style, cut !== undefined && { maxHeight }]}>
      {shown.map((tag, index) => (
        <Option
          key={tag}
          {...props}
          tag={tag}
          isActive={index === selectedOptionIndex}
          onPress={() => selectOption(index)}
        />
      ))}
      {isCut && <MoreOption {...props} onPress={expand} />}
    </Animated.View>
  );
}

type MeasuringProps = Props & {
  onMeasured: (chips: LayoutRectangle[], more: LayoutRectangle, width: number) => void;
};

/** All chips, out of sight, tell how much room they take. */
function Measuring({ optionsList, style, onMeasured, ...look }: MeasuringProps) {
  const [layouts] = useState(() => new Map<string, LayoutRectangle>());
  const measure = (name: string) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      layouts.set(name, nativeEvent.layout);
      const chips = optionsList.flatMap((_, index) => layouts.get(String(index)) ?? []);
      const more = layouts.get(MORE);
      const box = layouts.get('box');
      if (chips.length === optionsList.length && more && box) onMeasured(chips, more, box.width);
    },
  });
  return (
    <View style={styles.unseen} aria-hidden>
      <View style={style} testID="measuredOptions" {...measure('box')}>
        {optionsList.map((tag, index) => (
          <Option key={tag} {...look} tag={tag} {...measure(String(index))} />
        ))}
        <MoreOption {...look} {...measure(MORE)} />
      </View>
    </View>
  );
}

type OptionProps = Pick<Props, 'color' | 'optionStyle' | 'textStyle'> & {
  tag: string;
  isActive?: boolean;
  after?: ReactNode;
  onPress?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

function Option({
  tag,
  isActive = false,
  after,
  color = vardumColors.b30,
  optionStyle,
  textStyle,
  onPress,
  onLayout,
}: OptionProps) {
  const { t } = useTexts();
  const defaultValue = tag === MORE ? t('common.share.more') : addSpaceOnCapitalsAndCapitalize(tag);
  return (
    <Chip
      isBold
      active={isActive}
      color={color}
      afterTextComponent={after}
      onPress={onPress}
      onLayout={onLayout}
      style={[styles.option, optionStyle]}
      textStyle={[styles.text, textStyle]}>
      {t(`shared.tags.${tag}`, { defaultValue })}
    </Chip>
  );
}

const MoreOption = (props: Omit<OptionProps, 'tag' | 'after'>) => (
  <Option
    {...props}
    tag={MORE}
    after={<AwesomeIcon name="caret-down" weight="solid" size={14} color={vardumColors.b30} />}
  />
);

const styles = StyleSheet.create({
  box: { flexWrap: 'wrap', columnGap: 7, overflow: 'hidden' },
  measuring: { height: 70, margin: 0, backgroundColor: vardumColors.white },
  unseen: { position: 'absolute', top: 0, left: 0, right: 0, height: 0, overflow: 'hidden' },
  option: { height: 34, marginRight: 0, marginBottom: 10, borderRadius: 18 },
  text: { fontSize: 13 },
});
