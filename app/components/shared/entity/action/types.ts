import type { EventRecord, GroupRecord, ListItemRecord, PageRecord } from '@/core/records/community';
import type { PostRecord } from '@/core/records/post';
import type { saveToThemes } from '@/store/actions/savingActions';

import type { Actor } from '../actors';

/** What the buttons read of an entity, whatever its kind. */
export type ActedEntity = Pick<PostRecord, 'id' | 'liked' | 'payload' | 'communityId'> &
  Partial<Pick<GroupRecord, 'name' | 'rules' | 'memberType' | 'membersCount' | 'privacyType'>> &
  Pick<PageRecord, 'followed' | 'tags' | 'saved'> &
  Partial<Pick<ListItemRecord, 'title' | 'listId' | 'isSaved'>> & {
    actor?: Actor | null;
    creator?: Actor | null;
    /** Some answers bring the code as a text. */
    userRSVP?: EventRecord['userRSVP'] | string;
    /** Of a group whose rules aren't loaded yet. */
    hasRules?: boolean;
    /** Of a deal. */
    page?: Pick<PageRecord, 'tags'> | null;
  };

type SaveContext = NonNullable<Parameters<typeof saveToThemes>[0]['context']>;

/** What the entity was reached through. */
export type EntityContext = Omit<SaveContext, 'entity'> & {
  id?: string;
  entity?: (SaveContext['entity'] & { tags?: string[] }) | null;
};

export type ActionSize = 'tiny' | 'small35' | 'medium';

export type EntityActionProps = {
  data: ActedEntity;
  /** A type of post or of entity: it decides what can be done. */
  contentType?: string;
  entityType?: string;
  context?: EntityContext | null;
  /** The card's author. */
  actor?: Actor | null;
  size?: ActionSize;
  isPostPage?: boolean;
  /** Among the pages of a collection, where one saves rather than follows. */
  isThemePage?: boolean;
  isCarousel?: boolean;
  isSharedPostEntity?: boolean;
  /** Floats in the card's upper corner. */
  isAbsoluteWrapper?: boolean;
  /** The contact button of a deal's page; with a fixed width it shows its glyph alone. */
  isMessageActionOnly?: boolean;
  isMessageActionFixedWidth?: boolean;
  /** Before the contact button opens the conversation. */
  extraAnalyticsAction?: () => void;
  /** It lies in the member's own neighbourhood. */
  isInUserHood?: boolean;
  /** Off, a save is done unseen. */
  withDisplayModal?: boolean;
  withOriginalPadding?: boolean;
  withOriginalWrapperStyle?: boolean;
  originType?: string;
  componentName?: string;
};
