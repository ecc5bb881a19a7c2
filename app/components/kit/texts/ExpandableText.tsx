import { useState, type ReactNode } from 'react';
import { PixelRatio, Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { vardumColors } from '@/core/tokens';
import { dropTestIdFromChildren } from '@/core/values';

import { rightToLeft, Text } from './Text';

export type ExpandableTextProps = {
  children?: ReactNode;
  /** The children are no text but what stands below one another, such as lists and pictures. */
  hasBlocks?: boolean;
  /** Shown while collapsed. */
  numberOfLines?: number;
  /** That of the text: it tells how high `numberOfLines` lines are. */
  lineHeight?: number;
  showFullText?: boolean;
  showExpand?: boolean;
  ctaText?: string;
  ctaTextStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  isRightToLeft?: boolean;
  /** Takes the place of expanding. */
  onPress?: () => void;
  selectable?: boolean;
  testID?: string;
};

/** An Android phone rounds the height of each line up to whole pixels. */
const PIXEL = 1 / PixelRatio.get();

/** A text of which the first lines show until it is pressed. */
export function ExpandableText({ showFullText = false, showExpand = true, ...props }: ExpandableTextProps) {
  const { children, numberOfLines, selectable, style, isRightToLeft, testID } = props;
  if (showFullText) {
    return (
      <View style={style} testID={testID}>
        {children}
      </View>
    );
  }
  if (!showExpand) {
    return (
      // The cut is at the end of the text, wherever that is. Android draws the lines after it, too, if the text is
      // selectable: their tops would show, since it may draw a little beyond its box ("WholeLetters").
      <Text
        numberOfLines={numberOfLines}
        selectable={selectable}
        style={[selectable && styles.clipped, isRightToLeft && rightToLeft]}
        testID={testID}>
        {children}
      </Text>
    );
  }
  return <ClampedText {...props} />;
}

function ClampedText({
  children,
  hasBlocks = false,
  numberOfLines = 0,
  lineHeight = 0,
  ctaText,
  ctaTextStyle,
  textStyle,
  style,
  isRightToLeft = false,
  onPress,
  selectable,
  testID,
}: ExpandableTextProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [measured, setMeasured] = useState<{ children: ReactNode; overflows: boolean }>();
  const overflows = measured?.overflows ?? false;
  const lookOfText = [styles.clipped, isRightToLeft && rightToLeft, textStyle];

  const dots = <Text style={textStyle}>...</Text>;
  const shown = (
    <>
      {Boolean(children) && measured?.children !== children && (
        // The whole text, out of sight, tells whether the shown lines are all of it.
        <View style={styles.unseen} aria-hidden>
          <View
            style={[styles.clipped, style]}
            onLayout={({ nativeEvent }) =>
              setMeasured({ children, overflows: nativeEvent.layout.height > (lineHeight + PIXEL) * numberOfLines })
            }>
            {hasBlocks ? children : <Text style={lookOfText}>{dropTestIdFromChildren(children)}</Text>}
          </View>
        </View>
      )}
      <View style={style}>
        {hasBlocks ? (
          <View style={!isExpanded && { maxHeight: lineHeight * numberOfLines, overflow: 'hidden' }} testID={testID}>
            {children}
          </View>
        ) : (
          <Text
            numberOfLines={isExpanded ? 0 : numberOfLines}
            style={lookOfText}
            selectable={selectable}
            testID={testID}>
            {children}
          </Text>
        )}
        {overflows && !isExpanded && (
          <Text
            style={[
              styles.more,
              isRightToLeft ? styles.moreOnLeft : styles.moreOnRight,
              hasBlocks && styles.moreAcross,
              fadeEdge(ctaTextStyle, hasBlocks ? 'top' : isRightToLeft ? 'right' : 'left'),
              ctaTextStyle,
            ]}>
            {isRightToLeft ? (
              <>
                {ctaText} {dots}
              </>
            ) : (
              <>
                {dots} {ctaText}
              </>
            )}
          </Text>
        )}
      </View>
    </>
  );
  const press = onPress ?? (overflows ? () => setIsExpanded(!isExpanded) : undefined);
  // With nothing left to show, a press is for the card around the text.
  if (!press) return <View>{shown}</View>;
  return (
    <Pressable onPress={press} onLongPress={selectOnly}>
      {shown}
    </Pressable>
  );
}

type Edge = 'left' | 'right' | 'top';

/** From the control on, each step shows more of the letters below. They lie over one another. */
const steps = ['ff', '80', '59', '40', '33', '26', '1a'];
const STEP = 5;

/** The last letters, or the line that the control cuts in two, fade away. */
function fadeEdge(style: StyleProp<TextStyle>, edge: Edge): TextStyle {
  const background = String(StyleSheet.flatten(style)?.backgroundColor ?? vardumColors.white);
  if (edge === 'top') return { boxShadow: `0px -10px 6px 4px ${background}` };
  const direction = edge === 'left' ? -STEP : STEP;
  return {
    boxShadow: steps.map((opacity, index) => `${direction * (index + 1)}px 0px 0px ${background}${opacity}`).join(', '),
  };
}

/** A long press selects text and isn't a press. */
const selectOnly = () => {};

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  unseen: { position: 'absolute', top: 0, left: 0, right: 0, height: 0, overflow: 'hidden' },
  more: {
    position: 'absolute',
    bottom: 0,
    zIndex: 10,
    backgroundColor: vardumColors.white,
    color: vardumColors.placeholderGrey,
  },
  moreOnLeft: { left: 0, textAlign: 'left' },
  moreOnRight: { right: 0, textAlign: 'right' },
  /** Blocks may be cut along a line. */
  moreAcross: { left: 0, right: 0 },
});
