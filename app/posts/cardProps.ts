import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { ShareableEntity } from '@/components/shared/entity/sharing/shareData';
import type { PostRecord } from '@/core/records/post';

/** Where a card stands: in the feed of a group, an event, a neighbourhood ... */
export type ScreenContext = {
  /** An entity type. */
  screenContextType?: string;
  screenContextId?: string;
};

type FeedOfCard = ScreenContext & {
  activeHomeTab?: string;
  /** After something that changes the feed, such as pinning. */
  refreshFeed?: () => void;
};

export type PostProps = FeedOfCard & {
  data: PostRecord;
  /** One of `originTypes`: the place decides the look, and analytics tell it. */
  originType?: string;
  withoutPostHeader?: boolean;
  withoutPostFooter?: boolean;
  isDealsAlternatePreview?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export type PostHeaderProps = FeedOfCard & {
  post: PostRecord;
  showMenuBtn?: boolean;
  /** In place of the post's own menu button. */
  actionSheetButton?: ReactNode;
  isPostPage?: boolean;
};

export type PostContentProps = {
  post: PostRecord;
  originType?: string;
  isPostPage?: boolean;
  isWithoutFooter?: boolean;
  /** As a result board shows it, without the header. */
  isAlternatePostView?: boolean;
  /** A deal among many: it can only be opened. */
  isDealsAlternatePreview?: boolean;
  /** The route from which the post page was opened. */
  origin?: string;
  /** Tells whether the place lies in the member's neighbourhood. */
  shouldShowInYourHood?: boolean;
};

export type PostFooterProps = {
  post: PostRecord;
  /** Shared in place of the post. */
  entity?: ShareableEntity;
  originType?: string;
  /** One of `componentNamesForAnalytics`. */
  componentName?: string;
};
