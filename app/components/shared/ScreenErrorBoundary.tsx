import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/Text';
import type { BoundaryName } from '@/core/vocabulary/interactions';
import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

type Props = { boundaryName?: BoundaryName; children: ReactNode };

/** Reports what fails while a screen draws. The error pages of each kind are still to come. */
export class ScreenErrorBoundary extends Component<Props, { error?: unknown }> {
  state: { error?: unknown } = {};

  static getDerivedStateFromError = (error: unknown) => ({ error });

  componentDidCatch(error: unknown) {
    ErrorsLogger.boundaryError(this.props.boundaryName ?? '', error);
  }

  render() {
    if (this.state.error === undefined) return this.props.children;
    return (
      <View style={styles.page} testID="screenError">
        <Text center>{String(this.state.error)}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 } });
