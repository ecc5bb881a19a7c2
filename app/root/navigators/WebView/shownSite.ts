import { getHost, type WebPageState } from '@/platform/webView/types';

/** What the browser's top bar says. Nothing, where one site may still be on the screen while another loads. */
export type ShownSite = { host?: string; title?: string };

type PageState = Pick<WebPageState, 'url' | 'title' | 'loading'>;

/** A site keeps the title with which it has been opened. Another one names itself, and is never taken for the first. */
export function followSite(current: ShownSite, { url, title, loading }: PageState): ShownSite {
  const host = getHost(url);
  if (host === current.host) return { host, title: current.title || title };
  return loading ? {} : { host, title };
}
