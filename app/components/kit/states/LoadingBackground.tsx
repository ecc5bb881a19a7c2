import { StyleSheet, View, type DimensionValue } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { Spinner } from './Spinner';

type Props = {
  /** Without one it covers its parent. */
  height?: number;
  width?: DimensionValue;
  backgroundColor?: string;
  borderRadius?: number;
};

/** Stands where a picture is about to show. */
export function LoadingBackground({ height, width, backgroundColor = vardumColors.paleGreyTwo, borderRadius }: Props) {
  return (
    <View style={[styles.box, { width, backgroundColor, borderRadius }, height ? { height } : StyleSheet.absoluteFill]}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
