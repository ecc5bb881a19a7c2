import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WebPageHandle, WebPageProps } from './types';

type Props = WebPageProps & { ref?: Ref<WebPageHandle> };

/** A frame. Pages of other sites tell nothing of where they go, so their state stays that of the first address. */
export function WebPage({ ref, source, style, onState, onMessage, renderLoading }: Props) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setIsLoading] = useState(true);

  useImperativeHandle(ref, () => ({
    goBack: () => window.history.back(),
    goForward: () => window.history.forward(),
    reload: () => {},
    run: () => {},
  }));

  useEffect(() => {
    const listener = ({ source: sender, data }: MessageEvent) => {
      if (sender === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
    };
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [onMessage]);

  const url = 'uri' in source ? source.uri : 'about:blank';
  return (
    <View style={[styles.page, style]}>
      <iframe
        ref={frame}
        {...('uri' in source ? { src: source.uri } : { srcDoc: source.html })}
        sandbox="allow-scripts allow-forms allow-popups allow-same-origin"
        data-testid="webPage"
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={() => {
          setIsLoading(false);
          onState?.({ url, title: '', canGoBack: false, canGoForward: false, loading: false });
        }}
      />
      {isLoading && renderLoading && <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
