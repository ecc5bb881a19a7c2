import type { ActorRecord } from '@/core/records/common';
import type { EventRecord, GroupRecord, PageRecord } from '@/core/records/community';
import type { MemberRecord, ProfileEdit } from '@/core/records/member';
import type { ActivationRecord, CommentRecord, MentionRecord, PostRecord } from '@/core/records/post';

/** What a comment is written under: a post, another comment, a list item or a page's review. */
export type CommentContext = { id: string; type: string; pageId?: string };

type CommentPlace = { contextEntity: CommentContext; topContextEntity: CommentContext };

/**
 * A record is loaded in several slices: in its table, in lists, inside the posts that share it. A change of it is one
 * action, and every slice answers that action for the copies it holds, with the functions of this folder. Whoever
 * changes a record dispatches once and needs not know where it is loaded.
 */
export type SharedPayloads = {
  /** The new post is in the table already. */
  ADD_POST: { newPost: PostRecord; additionalData?: { activation?: ActivationRecord } };

  /** ADD_HIDDEN_POST, HIDE_POST_FROM_FEED and DELETE_POST */
  DELETE_POST: { postId: string };

  /** Of a post, wherever it stands, inside a post that shares it too. */
  LIKE_POST: { postId: string; liked: boolean; actor: ActorRecord };

  /** SAVE and UNSAVE, of any kind of entity; posts included. */
  SAVE: {
    entityId: string;
    entityType: string;
    saved: boolean;
    actor: ActorRecord;
    /** The themes that it came under or left. */
    tags?: string[];
    /** The list of a list item. */
    parentId?: string;
    /** What the entity was reached through, such as the post that shares it. */
    context?: { entityId?: string; entityType?: string; entity?: Pick<PostRecord, 'actor' | 'payload'> };
  };

  GROUP_EDIT: { groupId: string; patch: Partial<GroupRecord> };
  EVENT_EDIT: { eventId: string; patch: Partial<EventRecord> };
  LIST_UPDATE: { listId: string; delta: object };

  /** Of the signed-in member, who is not added while the request waits for approval. */
  GROUP_JOIN_OR_LEAVE: {
    groupId: string;
    member: MemberRecord;
    addMember: boolean;
    patch: Pick<GroupRecord, 'pendingCount' | 'memberType'>;
  };

  /** The signed-in member's answer to an event, with the server's new counts. */
  EVENT_SET_RSVP: {
    eventId: string;
    rsvpStatus: number;
    oldRSVP?: number;
    rsvpCounts: Record<string, number>;
    invitees?: ActorRecord[];
    tags?: string[];
  };

  /** `patch` tells what changes in each copy from that copy's own values. */
  'PAGES/PATCH_PAGE': { pageId: string; patch: (copy: { page: PageRecord }) => Partial<PageRecord> };

  /** LIST_ITEM_VOTE and LIST_ITEM_UNVOTE */
  LIST_ITEM_VOTE: { listId: string; listItemId: string; voted: boolean; voter: ActorRecord; sortByVotes?: boolean };

  /** GROUP_HIGHLIGHT_ITEM and GROUP_DEHIGHLIGHTED_ITEM */
  GROUP_HIGHLIGHT_ITEM: { groupId: string; entityId: string; entityType: string; entityData?: { id: string } };

  /** `tempId` stands for the comment until the server has answered. */
  ADD_COMMENT_PENDING: CommentPlace & {
    tempId: string;
    actor: ActorRecord;
    text: string;
    mentions?: MentionRecord[];
  };
  ADD_COMMENT_SUCCESS: CommentPlace & { tempId: string; data: { data: CommentRecord } };
  ADD_COMMENT_FAILED: CommentPlace & { commentId: string };
  /** The comment and its replies are counted. */
  DELETE_COMMENT: CommentPlace & { commentId: string; numberOfCommentsDeleted: number };

  /** Of the signed-in member with another. */
  UPDATE_FRIEND_STATUS: { userId: string; friendshipStatus: number };

  PROFILE_UPDATE: { userId: string; data: ProfileEdit };

  SET_INSTAGRAM_TOKEN: { userId: string; token: string };
  DELETE_INSTAGRAM_TOKEN: { userId: string };
};
