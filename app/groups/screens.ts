/*
 * Tells the navigation which routes groups and events have, what params each takes and how its
 * screen is loaded. The `declare module` block adds the routes to the `RouteParams` that the whole
 * app shares, and `groupScreens` holds the entries built by `screenOf`. `CreateGroupModal` and
 * `CreateEventModal` have params here but no entry in `groupScreens`. Screens are reached through
 * dynamic imports, so listing one does not load its code.
 */
import type { EventRecord, GroupRecord } from '@/core/records/community';
import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { EntityParams, NoParams } from '@/shell/navigation/routeParams';
import { titled } from '@/shell/navigation/screenHeader';

import type {
  CreateEventParams,
  EventDateAndTimeParams,
  EventInviteesListParams,
  EventInviteGuestsParams,
} from './events/eventParams';

type GroupViewParams = EntityParams & {
  /** Decides between the page of a group, "0", and that of a topic, "1", before the record has come. */
  groupType?: string;
  /** Shapes what stands there until then. */
  isGroupMember?: boolean;
  showGroupCreatedModal?: boolean;
  /** Of a topic: the part to open on. */
  subTag?: string;
  /** The form of the feed, "default" or "v1". */
  subTab?: string;
  /** A post to show first. */
  firstPostId?: string;
};

/** A group to invite to, or all that was chosen for one that is still to be created. */
type InviteMembersParams = {
  /** A value of `editModes`: invites to a new group, or to the one of `entityId`. */
  mode?: number;
  /**
   * Goes with the edit mode, as `openInvitation` sends it. The fields from `name` to
   * `contextCountryCode` describe a group that has no id yet.
   */
  entityId?: string;
  name?: string;
  privacyType?: string;
  mediaUrl?: string | null;
  extraMediaInfo?: object | null;
  description?: string;
  tags?: string[];
  contextCountryCode?: number[];
  onUnanswered?: () => void;
};

/**
 * This merges with the interface in that module instead of replacing it. A name here has to equal
 * the one given to `screenOf`, or the params and the screen belong to different routes.
 */
declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    CreateGroupModal: NoParams;
    CreateGroup: NoParams;
    InviteMembers: InviteMembersParams;
    GroupView: GroupViewParams;
    /**
     * The record is optional, so the screen has to allow for being opened without it.
     */
    GroupEdit: { data?: GroupRecord };
    GroupRules: { name?: string; rules?: string; openActionSheet?: () => void };
    ViewOnlyMembersList: { entityId?: string; memberAllowedToAdd?: boolean };
    /**
     * `openMembersManagement` fills these; its `subTab` is undefined when the caller asks for no
     * certain part.
     */
    ManageGroupMembers: { entityId?: string; privacyType?: string; subTab?: string };
    CreateEventModal: CreateEventParams;
    CreateEvent: CreateEventParams;
    EventView: EntityParams;
    /** `focusKeyboard`: begins with the description. */
    EventEdit: { data?: EventRecord; focusKeyboard?: boolean };
    EventDateAndTime: EventDateAndTimeParams;
    EventInviteGuests: EventInviteGuestsParams;
    EventInviteesList: EventInviteesListParams;
  }
}

/**
 * `satisfies` checks the entries against `FeatureScreens` and still keeps their own exact type,
 * which a type annotation would replace.
 */
export const groupScreens = {
  CreateGroup: screenOf('CreateGroup', {
    // The component is a named export, so it is taken out of the module once the import resolves.
    // Later calls get the same module, as it is evaluated once.
    load: async () => (await import('./CreateGroup/CreateGroup')).CreateGroup,
  }),
  InviteMembers: screenOf('InviteMembers', {
    // The object, the lists and the callback among the params are named in `records`; plain values
    // such as `name` and `mode` are not.
    load: async () => (await import('./InviteMembers/InviteMembers')).InviteMembers,
    shows: ['entityId'],
    records: { extraMediaInfo: true, tags: true, contextCountryCode: true, onUnanswered: true },
  }),
  GroupView: screenOf('GroupView', {
    // `groupType` and `isGroupMember` are left out of `shows`: they only serve until the record
    // has come.
    load: async () => (await import('./GroupView/GroupView')).GroupView,
    shows: ['entityId', 'subTag', 'subTab', 'firstPostId', 'showGroupCreatedModal'],
    isInEveryTab: true,
    modalError: true,
    records: { data: true },
  }),
  GroupEdit: screenOf('GroupEdit', {
    load: async () => (await import('./GroupEdit/GroupEdit')).GroupEdit,
    isInEveryTab: true,
    records: { data: true },
  }),
  ViewOnlyMembersList: screenOf('ViewOnlyMembersList', {
    load: async () => (await import('./ViewOnlyMembersList/ViewOnlyMembersList')).ViewOnlyMembersList,
    shows: ['entityId'],
    isInEveryTab: true,
  }),
  ManageGroupMembers: screenOf('ManageGroupMembers', {
    load: async () => (await import('./ManageGroupMembers/ManageGroupMembers')).ManageGroupMembers,
    shows: ['entityId', 'subTab'],
    isInEveryTab: true,
  }),
  GroupRules: screenOf('GroupRules', {
    load: async () => (await import('./GroupRules/GroupRules')).GroupRules,
    isInEveryTab: true,
    records: { openActionSheet: true },
  }),
  CreateEvent: screenOf('CreateEvent', {
    load: async () => (await import('./events/CreateEvent/CreateEvent')).CreateEvent,
    records: { publishAs: true, postIn: true },
  }),
  EventEdit: screenOf('EventEdit', {
    load: async () => (await import('./events/EventEdit/EventEdit')).EventEdit,
    isInEveryTab: true,
    records: { data: true },
  }),
  EventView: screenOf('EventView', {
    load: async () => (await import('./events/EventView/EventView')).EventView,
    shows: ['entityId'],
    isInEveryTab: true,
    records: { data: true },
  }),
  EventDateAndTime: screenOf('EventDateAndTime', {
    load: async () => (await import('./events/EventDateAndTime/EventDateAndTime')).EventDateAndTime,
    isInEveryTab: true,
    records: { saveAction: true },
  }),
  EventInviteGuests: screenOf('EventInviteGuests', {
    load: async () => (await import('./events/EventInviteGuests/EventInviteGuests')).EventInviteGuests,
    shows: ['entityId'],
    isInEveryTab: true,
    records: { hosts: true },
  }),
  EventInviteesList: screenOf('EventInviteesList', {
    // `titled` is given a key of the catalog and not the text itself, so whoever renames that text
    // has to rename it here too.
    load: async () => (await import('./events/EventInviteesList/EventInviteesList')).EventInviteesList,
    isInEveryTab: true,
    header: titled('events.invitees_list.screen_header'),
    records: { rsvpCounts: true },
  }),
} satisfies FeatureScreens;
