import { useImperativeHandle, useRef, type Ref } from 'react';
import { WebView } from 'react-native-webview';

import type { WebPageHandle, WebPageProps } from './types';

type Props = WebPageProps & { ref?: Ref<WebPageHandle> };

/** A page of the web or of our own. Its scripts can post texts to the app and reach nothing else of it. */
export function WebPage({ ref, source, style, onState, onMessage, renderLoading }: Props) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    run: script => view.current?.injectJavaScript(`${script}; true;`),
  }));

  return (
    <WebView
      ref={view}
      source={source}
      style={style}
      originWhitelist={['http://*', 'https://*']}
      allowFileAccess={false}
      startInLoadingState={renderLoading !== undefined}
      renderLoading={renderLoading}
      onNavigationStateChange={({ url, title, canGoBack, canGoForward, loading }) =>
        onState?.({ url, title, canGoBack, canGoForward, loading })
      }
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
    />
  );
}
