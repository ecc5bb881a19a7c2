import type { EditorPageMessage } from '../messages';

declare global {
  interface Window {
    /** The app's ear. */
    ReactNativeWebView?: { postMessage: (text: string) => void };
  }
}

export const post = (message: EditorPageMessage) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));
