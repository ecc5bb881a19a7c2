import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';

import { getHost, isWebAddress, type WebPageHandle, type WebPageProps, type WebPageState } from './types';

type Props = WebPageProps & { ref?: Ref<WebPageHandle> };

/** A page of the web or of our own. Its scripts can post texts to the app and reach nothing else of it. */
export function WebPage(props: Props) {
  const { ref, source, style, testID, isPrivate, scrolls = true, onState, onMessage, renderLoading } = props;
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    focus: () => view.current?.requestFocus(),
    call: (object, method, value) =>
      view.current?.injectJavaScript(`${object}.${method}(${JSON.stringify(value) ?? ''}); true;`),
  }));

  /** A phone that needs the room ends pages, above all while the app is away, and leaves them blank. */
  const [lives, setLives] = useState(1);
  const startAnew = () => setLives(count => count + 1);

  /**
   * An iPhone tells of a page before it asks for it, and Android tells the end of one that never came. Until a page has
   * come, the one before it is on the screen.
   */
  const arrived = useRef<string>(undefined);
  const tell = ({ url, title, canGoBack, canGoForward, loading }: WebPageState, isThere: boolean) =>
    onState?.({ url, title, canGoBack, canGoForward, loading: loading || !isThere });
  const isAndroid = Platform.OS === 'android';

  const isOwn = 'html' in source;
  return (
    <WebView
      key={lives}
      ref={view}
      source={isOwn || isWebAddress(source.uri) ? source : { html: '' }}
      style={style}
      testID={testID}
      // An address that isn't listed would open outside the app; a page of our own opens none at all.
      // An iPhone asks for frames too, also for those whose text is part of the page.
      originWhitelist={isOwn ? ['*'] : ['http://*', 'https://*', 'about:srcdoc']}
      onShouldStartLoadWithRequest={({ url }) => !isOwn || url === 'about:blank'}
      setSupportMultipleWindows={!isOwn}
      allowFileAccess={false}
      // The app's own permission is no page's.
      geolocationEnabled={false}
      incognito={isPrivate}
      scrollEnabled={scrolls}
      overScrollMode={scrolls ? 'always' : 'never'}
      // Our own pages take and show text as the app's fields do.
      textZoom={isOwn ? 100 : undefined}
      hideKeyboardAccessoryView={isOwn}
      keyboardDisplayRequiresUserAction={!isOwn}
      startInLoadingState={renderLoading !== undefined}
      renderLoading={renderLoading}
      onLoadStart={({ nativeEvent }) => {
        arrived.current = getHost(nativeEvent.url);
        tell(nativeEvent, isAndroid);
      }}
      onLoad={({ nativeEvent }) => tell(nativeEvent, !isAndroid || getHost(nativeEvent.url) === arrived.current)}
      onContentProcessDidTerminate={startAnew}
      onRenderProcessGone={startAnew}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
    />
  );
}
