import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionButton } from './ActionButton';
import { AdminIndicator } from '../../AdminIndicator';

type Props = ComponentProps<typeof ActionButton> & {
  /** Members don't see it. */
  isForAdmins?: boolean;
};

/** A button that says when it is there for administrators alone. */
export const MarkedButton = ({ isForAdmins = false, ...button }: Props) => (
  <View style={styles.holder}>
    <ActionButton {...button} />
    {isForAdmins && <AdminIndicator top={-3} start={-3} />}
  </View>
);

const styles = StyleSheet.create({ holder: { flexShrink: 1 } });
