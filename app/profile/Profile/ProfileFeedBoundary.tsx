import { Component, type ReactNode } from 'react';

import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

type Props = { fallback: ReactNode; children: ReactNode };

/** When the feed fails, the profile goes on without it until it is left. */
export class ProfileFeedBoundary extends Component<Props, { withoutFeed: boolean }> {
  state = { withoutFeed: false };

  static getDerivedStateFromError = () => ({ withoutFeed: true });

  componentDidCatch(error: unknown) {
    ErrorsLogger.boundaryError('ProfileFeed', error);
  }

  render() {
    return this.state.withoutFeed ? this.props.fallback : this.props.children;
  }
}
