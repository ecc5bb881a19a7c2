import type { MentionRecord } from './comment';
import type { ActorRecord, AddressRecord, AuthorRecord, LinkRecord, MediaRecord } from './common';
import type { EventRecord, GroupRecord, ListRecord, PageRecord } from './community';
import type { DealData } from './deal';
import type { MemberRecord } from './member';

/** The group, page or member in which a post stands. */
export type PostContext = {
  id?: string;
  type?: string;
  name?: string;
  payload?: { groupType?: string; privacyType?: string };
  entity?: { id?: string; name?: string };
};

/** What a passive post tells of: a new list item, a member who joined. The post is shown as if it were that itself. */
export type PresentedEntity = {
  id?: string;
  name?: string;
  title?: string;
  about?: string;
  description?: string;
  website?: string;
  location?: AddressRecord | null;
  address?: AddressRecord | null;
  media?: MediaRecord | MediaRecord[];
  creator?: ActorRecord;
  isSaved?: boolean;
  saves?: number;
  savers?: ActorRecord[];
  /** How many; of a list item their ids. */
  comments?: number | string[];
  /** Of a member who has connected a photo service: it opens the gallery there. */
  instagramV2Token?: string | null;
};

/** The fields that one type of post has and others don't. */
export type TemplateData = DealData & {
  // Job
  company?: string;
  workFromHome?: boolean;
  // Real estate
  size?: string;
  rooms?: number;
  startDate?: string | null;
  endDate?: string | null;
  // Recommendation
  reviewId?: string;
  rating?: number;
  placeName?: string;
  // Introduction, and the new members of a time
  introText?: string;
  minBetweenDate?: string;
  maxBetweenDate?: string;
  // The answer to an activation
  activationId?: string;
  activationType?: string;
  activationSubType?: string;
  /** A share that tells of something new, not of what somebody has found. */
  entityCreation?: boolean;
  // Passive post
  entityType?: string;
  entityId?: string;
  entity?: PresentedEntity;
};

export type PostPayload = {
  postType?: string;
  postSubType?: string;
  title?: string | null;
  text?: string | null;
  /** Of the text, where they don't stand on the post. */
  mentions?: MentionRecord[];
  tags?: string[];
  mediaGallery?: MediaRecord[];
  /** `mediaGallery` may hold the first ones only. */
  totalMediaItems?: number;
  location?: AddressRecord | null;
  /** Of the location. */
  googlePlaceId?: string | null;
  pageId?: string;
  page?: PageRecord;
  /** False once the author has closed it; true when absent. */
  active?: boolean;
  url?: string;
  phoneNumber?: string;
  templateData?: TemplateData;
};

type Shared<Kind extends string, Entity> = {
  entityType: Kind;
  entityId: string;
  /** Missing when the viewer may no longer see it. */
  entity?: Entity | null;
  /** Among the highlights of the group in which the post stands. */
  highlighted?: boolean;
};

/** What a post shares. Posts and pages come inside a record of their own. */
export type SharedEntity =
  | Shared<'post', { post: PostRecord }>
  | Shared<'page', { page: PageRecord; follows?: ActorRecord[] }>
  | Shared<'group', GroupRecord>
  | Shared<'event', EventRecord>
  // The items are paged: the record tells only whether there are any.
  | Shared<'list', ListRecord & { items?: object }>;

/** Every entry of a feed: a post, or an activation or suggested block, told apart by `eventType`. */
export type PostRecord = {
  id: string;
  /** A value of `feedEventTypes`. */
  eventType?: string;
  actor?: AuthorRecord;
  context?: PostContext;
  eventTime?: string;
  createdAt?: string;
  edited?: boolean;
  pinned?: boolean;
  /** The copy of a pinned post that the server puts at the top of a feed. */
  injectedPinnedPost?: boolean;
  saved?: boolean;
  saves?: number;
  /** Newest first, as are `likers`. */
  savers?: ActorRecord[];
  liked?: boolean;
  likes?: number;
  likers?: ActorRecord[];
  comments?: number;
  views?: number;
  shares?: number;
  score?: number;
  tags?: string[];
  mentions?: MentionRecord[];
  link?: LinkRecord | null;
  /** Of a post that tells of a connected photo service, if its template has no entity. */
  instagramV2Token?: string | null;
  /** What the viewer may do with it: values of `userPermissions`. */
  hasPermissions?: string[];
  /** How good administrators find the content. */
  cq?: number;
  /** Among the highlights of the group that it stands in. */
  highlighted?: boolean;
  /** Not published yet. */
  scheduledDate?: string | null;
  /** The countries whose members see it. */
  contextCountryCode?: string[];
  communityId?: string;
  communityItem?: boolean;
  /** The neighborhoods in which its place lies. */
  inHood?: { neighborhoodId: string }[];
  /** By name. */
  postLocation?: string | null;
  mapUrl?: string;
  urlSlug?: string | null;
  /** Another id under which lists name the same post. */
  mergedId?: string;
  sharedEntity?: SharedEntity;
  /** What its author shows on a connected photo service. */
  mediaGallery?: MediaRecord[];
  /** Of the answer to an activation. */
  numOfSimilarPosts?: number;
  /** Of the post that greets them. */
  newUsers?: { data?: MemberRecord[]; totalCount?: number };
  payload?: PostPayload;
};

/** A question or proposal that members answer with a post. */
export type ActivationRecord = {
  id: string;
  activationType?: string;
  activationSubType?: string;
  /** What the answer's editor offers: values of `editorFeaturesTypes`. */
  editorFeatures?: string[];
  /** Answers go to the whole nationality group. */
  isNational?: boolean;
  fields?: {
    header?: string;
    body?: string;
    cta?: string;
    /** The title of the answer. */
    resultHeader?: string;
    listId?: string;
    media?: MediaRecord;
  };
  numOfSimilarAnswers?: number;
  type?: string;
  /** The higher, the earlier it stands on a profile. */
  profileAppearanceRank?: number;
  /** The member's answer. */
  post?: PostRecord;
};
