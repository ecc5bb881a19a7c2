import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageState = { url: string; title: string; canGoBack: boolean; canGoForward: boolean; loading: boolean };

export type WebPageHandle = {
  goBack(): void;
  goForward(): void;
  reload(): void;
  /** Runs a script in the page; pages of other sites ignore it in the browser build. */
  run(script: string): void;
};

export type WebPageProps = {
  /** Either the address of a page, or a page of our own as text. */
  source: { uri: string } | { html: string };
  style?: StyleProp<ViewStyle>;
  onState?: (state: WebPageState) => void;
  /** Texts that the page posts to the app. */
  onMessage?: (text: string) => void;
  renderLoading?: () => ReactElement;
};
