import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebPageState = {
  url: string;
  title: string;
  canGoBack: boolean;
  canGoForward: boolean;
  /** Until it is false, another page may still be on the screen. */
  loading: boolean;
};

export type WebPageHandle = {
  goBack(): void;
  goForward(): void;
  reload(): void;
  /** Gives the page the keyboard. */
  focus(): void;
  /** Calls a method of a global object in a page of our own, without an answer. */
  call(object: string, method: string, value?: string | number): void;
};

/** The address of a page (http or https: others show nothing), or a page of our own as text, which never leads away. */
export type WebPageSource = { uri: string } | { html: string };

export type WebPageProps = {
  source: WebPageSource;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** The page finds no cookies of the member's and leaves none. */
  isPrivate?: boolean;
  /** False for a page that is as high as its content. */
  scrolls?: boolean;
  onState?: (state: WebPageState) => void;
  /** Texts that the page posts with `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  renderLoading?: () => ReactElement;
};

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

export function getHost(address: string) {
  try {
    return new URL(address).hostname;
  } catch {
    return undefined;
  }
}

/** What web pages have stored to know their visitor again. */
export interface WebCookies {
  /** On Android those of every page, on iPhones those of the app's own requests: a private page leaves none there. */
  clear(): Promise<void>;
}
