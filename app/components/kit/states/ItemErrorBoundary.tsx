import { Component, type ReactNode } from 'react';

import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

type Props = {
  boundaryName: string;
  /** Another value gives an item that has failed another try. */
  attempt?: number;
  children?: ReactNode;
};

/** Leaves out an item that fails to draw, and reports it, so that the others stay. */
export class ItemErrorBoundary extends Component<Props, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: unknown) {
    ErrorsLogger.boundaryError(this.props.boundaryName, error);
  }

  componentDidUpdate({ attempt }: Props) {
    if (this.state.hasError && attempt !== this.props.attempt) this.setState({ hasError: false });
  }

  render() {
    return this.state.hasError ? null : this.props.children;
  }
}
