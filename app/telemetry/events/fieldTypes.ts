import type { Properties } from '@/platform/productAnalytics/types';

type Named = { id?: string | null; name?: string | null };

/** The page and title of a deal, or what a carousel says of itself. */
type ExtraAnalyticsData = Properties & { title?: string | null; page?: Named | null };

type DealPostData = {
  title?: string;
  redeemType?: string;
  directLink?: string | null;
  isVardumExclusive?: boolean;
  startTime?: string;
  endTime?: string;
  duration?: number;
  offerType?: string;
  oldPrice?: string | number | null;
  price?: string | number | null;
  couponCode?: string | boolean | null;
  scheduledDate?: unknown;
  page?: Named;
};

/** What the fields of events hold. A field that isn't listed here holds a text. */
export type FieldTypes = {
  activationPostData: { question?: string; answer?: string };
  addedFriendsCount: number;
  affiliation: boolean;
  amount: number;
  commentNumberOfChars: number;
  community: { cityName?: string };
  containsMedia: boolean;
  contextCountryCode: string | number;
  dealCategories: readonly string[];
  dealPostData: DealPostData;
  destinationCity: object;
  deviceLocales: readonly string[];
  emailEnabled: boolean;
  enabled: boolean;
  extraAnalyticsData: ExtraAnalyticsData;
  extraData: Properties;
  formData: object;
  friendRequests: readonly string[];
  friendRequestsPermission: unknown;
  gender: number;
  hasMentions: boolean;
  hasProfilePicture: boolean;
  index: number;
  isApproved: boolean;
  isClaimOwnership: boolean;
  isOnWaitingList: boolean;
  isOwner: boolean;
  isPageOwner: boolean;
  isPassive: boolean;
  isReply: boolean;
  isSenderPageOwner: boolean;
  mentions: readonly unknown[];
  notificationTypes: readonly string[];
  numberOfChars: number;
  numberOfResults: number;
  numOfRedeems: number;
  page: Named;
  postContainsMedia: boolean;
  postNumberOfChars: number;
  posts: readonly { id: string; timestamp: number }[];
  pushEnabled: boolean;
  rating: number;
  reportType: number;
  roles: readonly string[];
  route: { screenName?: string; params?: Properties };
  serviceData: object;
  shareType: string | number;
  success: boolean;
  tags: string | readonly string[];
  themes: readonly unknown[];
  totalMembers: number;
  totalMutualFriends: number;
  toWebsite: boolean;
};
