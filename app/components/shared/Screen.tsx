import type { ComponentType } from 'react';

import { boundaryNames } from '@/core/vocabulary/interface';

import { ScreenErrorBoundary } from './ScreenErrorBoundary';

/** Puts a screen into its own error boundary. `modalError`: its error page offers the way back, as a modal needs. */
export const Screen =
  ({ modalError }: { modalError?: boolean } = {}) =>
  <Props extends object>(Component: ComponentType<Props>) =>
    function BoundedScreen(props: Props) {
      return (
        <ScreenErrorBoundary boundaryName={modalError ? boundaryNames.MODAL : undefined}>
          <Component {...props} />
        </ScreenErrorBoundary>
      );
    };
