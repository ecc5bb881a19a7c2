import { StyleSheet, View, type ViewProps } from 'react-native';

import { isRTL } from '@/core/text/direction';

type Props = ViewProps & {
  /** Decides where the row begins: on the right for Hebrew and Arabic. */
  text: unknown;
  forceLTR?: boolean;
};

/** A row that turns with its text. What stands in it keeps its distance by `gap`, which turns too. */
export const TurningRow = ({ text, forceLTR = false, style, ...view }: Props) => (
  <View {...view} style={[styles.row, !forceLTR && isRTL(text) && styles.turned, style]} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  turned: { flexDirection: 'row-reverse' },
});
