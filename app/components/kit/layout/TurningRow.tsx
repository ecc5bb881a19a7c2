import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { isRTL } from '@/core/text/direction';

type Props = ViewProps & {
  /** Decides where the row begins: on the right for Hebrew and Arabic. */
  text: unknown;
  forceLTR?: boolean;
};

/** A row that turns with its text. What stands in it keeps its distance by `gap`, which turns too. */
export const TurningRow = ({ text, forceLTR = false, style, ...view }: Props) => (
  <View {...view} style={[turnedRow(!forceLTR && isRTL(text)), style]} />
);

/** The same for a row that is a button, or whose direction also decides other things. */
export const turnedRow = (isRightToLeft: boolean): ViewStyle => (isRightToLeft ? styles.fromRight : styles.fromLeft);

/**
 * Turns an arrow round. A strip that scrolls sideways begins on the right when it is mirrored, and each thing in it once
 * more.
 */
export const mirrored = (isRightToLeft: boolean): Pick<ViewStyle, 'transform'> | undefined =>
  isRightToLeft ? styles.mirrored : undefined;

const styles = StyleSheet.create({
  fromLeft: { flexDirection: 'row', alignItems: 'center' },
  fromRight: { flexDirection: 'row-reverse', alignItems: 'center' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
