import type { ReviewRecord } from '@/core/records/community';

/** Words or pictures: stars alone only count among the page's ratings. */
export const hasContent = ({ text, mediaGallery }: ReviewRecord) => Boolean(text || mediaGallery?.length);
