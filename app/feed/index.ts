/** What the other features take of feeds. */
export { ItemCtaHeader } from '@/posts/header/ItemCtaHeader';

export { Feed } from './Feed';
export { FeedItem } from './FeedItem';
export { FeedWithSubheader } from './FeedWithSubheader';
