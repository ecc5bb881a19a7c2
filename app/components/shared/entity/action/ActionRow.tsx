import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';

import type { EntityActionProps } from './types';

type Props = EntityActionProps & { children: ReactNode };

/** Where the button of a card stands: at the end of the card's last row, or over its upper corner. */
export function ActionRow({
  isSharedPostEntity = false,
  isAbsoluteWrapper = false,
  withOriginalPadding = true,
  withOriginalWrapperStyle = true,
  children,
}: Props) {
  const isRightToLeft = useIsRightToLeft();
  return (
    <View
      style={[
        turnedRow(isRightToLeft),
        styles.row,
        withOriginalWrapperStyle && styles.wide,
        withOriginalPadding && styles.padded,
        isSharedPostEntity && styles.shared,
        isAbsoluteWrapper && styles.floating,
      ]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'flex-end' },
  wide: { flexGrow: 1 },
  padded: { paddingHorizontal: 10, paddingTop: 10 },
  shared: { marginBottom: 10, borderBottomLeftRadius: 15, borderBottomRightRadius: 15 },
  floating: { position: 'absolute', top: 0, right: 0 },
});
