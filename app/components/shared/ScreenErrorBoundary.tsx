import { isAxiosError } from 'axios';
import { Component, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackOnline } from '@/components/kit/hooks/useBackOnline';
import { useNews } from '@/components/kit/hooks/useNews';
import { useReturn } from '@/components/kit/hooks/useReturn';
import {
  ErrorConnection,
  ErrorDefault,
  ErrorFeed,
  ErrorGoBack,
  ErrorMembersOnly,
  ErrorPageNotFound,
} from '@/components/kit/states/errorScreens';
import { RefreshControl } from '@/components/lists/InfiniteScroll/RefreshControl';
import { boundaryNames } from '@/core/vocabulary/interface';
import { navigationService } from '@/shell/navigation/navigationService';
import { logout } from '@/shell/session/signOut';
import { useAppDispatch } from '@/store/hooks';
import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { WayBack } from './headers/WayBack';

type Props = {
  /** One of `boundaryNames`; any other text counts as a screen. */
  boundaryName?: string;
  children: ReactNode;
};

/** Shows an error page in place of a screen, feed or navigator that fails while it draws. */
export function ScreenErrorBoundary({ boundaryName = boundaryNames.SCREEN, children }: Props) {
  const dispatch = useAppDispatch();
  return (
    <Boundary boundaryName={boundaryName} onSessionLapsed={() => void dispatch(logout())}>
      {children}
    </Boundary>
  );
}

type BoundaryProps = Required<Props> & { onSessionLapsed: () => void };
type BoundaryState = { failure?: { error: unknown } };

const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

const says = (error: unknown, ...texts: string[]) => texts.some(text => messageOf(error).includes(text));

const isSessionLapsed = (error: unknown) =>
  (isAxiosError(error) && error.response?.status === 401) || says(error, 'Unauthenticated');

class Boundary extends Component<BoundaryProps, BoundaryState> {
  state: BoundaryState = {};

  static getDerivedStateFromError = (error: unknown): BoundaryState => ({ failure: { error } });

  componentDidCatch(error: unknown) {
    ErrorsLogger.boundaryError(this.props.boundaryName, error);
    if (isSessionLapsed(error)) this.props.onSessionLapsed();
  }

  /** Whatever draws the boundary anew, a navigation for one, gives its content another chance. */
  componentDidUpdate(_props: BoundaryProps, { failure }: BoundaryState) {
    // A new failure stays, or failing content would be tried for ever.
    if (failure && failure === this.state.failure) this.retry();
  }

  retry = () => this.setState({ failure: undefined });

  render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    // What is gone is said to be so on every screen.
    const isGone = says(failure.error, '404', '410');
    const boundaryName =
      isGone && this.props.boundaryName === boundaryNames.MODAL ? boundaryNames.SCREEN : this.props.boundaryName;
    return (
      <View style={styles.page} testID="screenError">
        <ErrorPage error={failure.error} boundaryName={boundaryName} onRetry={this.retry} />
        {boundaryName === boundaryNames.SCREEN && <WayBack />}
      </View>
    );
  }
}

type ErrorPageProps = { error: unknown; boundaryName: string; onRetry: () => void };

function ErrorPage({ error, boundaryName, onRetry }: ErrorPageProps) {
  useBackOnline(onRetry);
  // A tab stays as it is while the member looks at another.
  useReturn(onRetry);
  useNews(onRetry);

  // Signing out leads away from here.
  if (isSessionLapsed(error)) return says(error, '403') ? <ErrorMembersOnly /> : <ErrorDefault onRefresh={onRetry} />;
  if (boundaryName === boundaryNames.MODAL) return <ErrorGoBack onRefresh={() => navigationService.goBack()} />;
  if (boundaryName === boundaryNames.FEED) {
    return (
      // It can be pulled, as the feed can.
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={onRetry} />}
        contentContainerStyle={styles.feed}>
        <ErrorFeed onRefresh={onRetry} />
      </ScrollView>
    );
  }
  if (!messageOf(error)) return <ErrorDefault />;
  if (says(error, 'Network Error')) return <ErrorConnection onRefresh={onRetry} />;
  if (says(error, '500', '404', '410')) return <ErrorPageNotFound />;
  if (says(error, '403')) return <ErrorMembersOnly />;
  return <ErrorDefault onRefresh={onRetry} />;
}

const styles = StyleSheet.create({ page: { flex: 1 }, feed: { flexGrow: 1 } });
