import { ActivityIndicator, StyleSheet, type ActivityIndicatorProps } from 'react-native';

type Props = ActivityIndicatorProps & {
  /** Lies in the middle of its parent and takes no room. */
  center?: boolean;
};

export function Spinner({ center, color = 'black', style, ...indicatorProps }: Props) {
  return (
    <ActivityIndicator {...indicatorProps} color={color} style={[center ? styles.center : styles.spaced, style]} />
  );
}

const styles = StyleSheet.create({
  center: { position: 'absolute', width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  spaced: { margin: 50 },
});
