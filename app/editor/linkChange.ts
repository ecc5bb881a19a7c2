import type { LinkRecord } from '@/core/records/common';
import type { UrlScrapingState } from '@/store/slices/urlScraping';

/**
 * What an edit does to the link of a post: the id of the new one, null when it is to go, nothing when it stays. A
 * preview that is still being fetched, or can't be, takes no link away. Pictures hide the preview, and none comes unseen.
 */
export function getLinkChange(
  link: LinkRecord | null | undefined,
  { data, isCleared }: UrlScrapingState,
  hasMedia: boolean,
) {
  const isSame = data?.scrapedUrlId === link?.id || (link?.url !== undefined && data?.url === link.url);
  if (data?.scrapedUrlId && !isSame) return hasMedia ? undefined : data.scrapedUrlId;
  return isCleared && link ? null : undefined;
}
