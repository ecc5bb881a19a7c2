import { useImperativeHandle, useRef, type Ref } from 'react';
import { WebView } from 'react-native-webview';

import { isWebAddress, type WebPageHandle, type WebPageProps } from './types';

type Props = WebPageProps & { ref?: Ref<WebPageHandle> };

/** A page of the web or of our own. Its scripts can post texts to the app and reach nothing else of it. */
export function WebPage({ ref, source, style, testID, scrolls = true, onState, onMessage, renderLoading }: Props) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    run: script => view.current?.injectJavaScript(`${script}; true;`),
  }));

  const isOwn = 'html' in source;
  return (
    <WebView
      ref={view}
      source={isOwn || isWebAddress(source.uri) ? source : { html: '' }}
      style={style}
      testID={testID}
      originWhitelist={['http://*', 'https://*']}
      allowFileAccess={false}
      scrollEnabled={scrolls}
      overScrollMode={scrolls ? 'always' : 'never'}
      // Our own pages take text as the app's fields do.
      hideKeyboardAccessoryView={isOwn}
      keyboardDisplayRequiresUserAction={!isOwn}
      startInLoadingState={renderLoading !== undefined}
      renderLoading={renderLoading}
      onNavigationStateChange={({ url, title, canGoBack, canGoForward, loading }) =>
        onState?.({ url, title, canGoBack, canGoForward, loading })
      }
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
    />
  );
}
