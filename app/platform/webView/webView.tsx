import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { isWebAddress, type WebPageHandle, type WebPageProps, type WebPageSource } from './types';

/**
 * Gives a page of our own what it finds in a phone's web view. It stands before the page, and so outside the policy that
 * the page has for its own scripts.
 */
const bridge = `<!doctype html><script>
  window.ReactNativeWebView = { postMessage: text => parent.postMessage(String(text), '*') };
  addEventListener('message', ({ source, data }) => {
    if (source === parent && data && data.object) window[data.object][data.method](data.value);
  });
</script>`;

/** Where a page says that it is. */
type Report = { page: { url: string; title: string } };

const isReport = (data: unknown): data is Report => typeof data === 'object' && data !== null && 'page' in data;

function getFrame(source: WebPageSource) {
  // Without an origin of its own a page of ours can't reach the app that shows it.
  if ('html' in source) return { srcDoc: bridge + source.html, sandbox: 'allow-scripts' };
  return {
    src: isWebAddress(source.uri) ? source.uri : 'about:blank',
    sandbox: 'allow-scripts allow-same-origin allow-forms allow-popups',
  };
}

type Props = WebPageProps & { ref?: Ref<WebPageHandle> };

/**
 * A frame. A browser doesn't tell where pages of other sites go, so the state is that of the first address; the local
 * backend's pages report theirs by posting `{ page: { url, title } }`.
 */
export function WebPage({ ref, source, style, testID, scrolls = true, onState, onMessage, renderLoading }: Props) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [reloads, setReloads] = useState(0);

  useImperativeHandle(ref, () => ({
    goBack: () => window.history.back(),
    goForward: () => window.history.forward(),
    reload: () => setReloads(count => count + 1),
    focus: () => frame.current?.focus(),
    call: (object, method, value) => frame.current?.contentWindow?.postMessage({ object, method, value }, '*'),
  }));

  const report = (page: { url: string; title: string }) =>
    onState?.({ ...page, canGoBack: false, canGoForward: false, loading: false });

  useEffect(() => {
    const listener = ({ source: sender, data }: MessageEvent<unknown>) => {
      if (sender !== frame.current?.contentWindow) return;
      if (typeof data === 'string') onMessage?.(data);
      else if (isReport(data)) report(data.page);
    };
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  });

  return (
    <View style={[styles.page, style]} testID={testID}>
      <iframe
        key={reloads}
        ref={frame}
        {...getFrame(source)}
        scrolling={scrolls ? 'auto' : 'no'}
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={() => {
          setIsLoading(false);
          if (isLoading && 'uri' in source) report({ url: source.uri, title: '' });
        }}
      />
      {isLoading && renderLoading && <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
