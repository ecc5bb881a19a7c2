import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { vardumColors } from '@/core/tokens';

const ROWS = Array.from({ length: 10 }, (_, index) => index);

type RowsProps = { row: object; column?: object; children: ReactNode };

/** Ten times a round picture with the lines beside it. */
function Rows({ row, column, children }: RowsProps) {
  const turned = turnedRow(useIsRightToLeft());
  return ROWS.map(index => (
    <View key={index} style={[turned, styles.row, row]}>
      <PlaceholderRectangle width={55} height={55} borderRadius={40} marginBottom={0} marginRight={0} />
      <View style={column}>{children}</View>
    </View>
  ));
}

const bar = { borderRadius: 8, marginRight: 0 };

/** Stands for the notifications while they load. */
export const NotificationsLoadingState = () => (
  <Rows row={styles.notification}>
    <PlaceholderRectangle {...bar} width={170} height={15} />
    <PlaceholderRectangle {...bar} width={100} height={12} marginBottom={0} />
  </Rows>
);

/** Stands for conversations while they load. */
export const ConversationListsLoadingState = () => (
  <Rows row={styles.conversation} column={styles.lowered}>
    <PlaceholderRectangle {...bar} width={100} height={14} />
    <PlaceholderRectangle {...bar} width={130} height={14} />
    <PlaceholderRectangle {...bar} width={80} height={12} marginBottom={0} />
  </Rows>
);

const styles = StyleSheet.create({
  row: { gap: 15 },
  notification: { height: 70, width: '100%', padding: 15 },
  conversation: {
    height: 90,
    marginHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: vardumColors.veryLightPink,
  },
  lowered: { marginTop: 6 },
});
