import { screenOf, stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { EntityParams, NoParams } from '@/shell/navigation/routeParams';
import { titled } from '@/shell/navigation/screenHeader';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    CreateGroupModal: NoParams;
    CreateGroup: NoParams;
    InviteMembers: NoParams;
    GroupView: EntityParams & { groupType?: string; subTag?: string };
    GroupEdit: NoParams;
    GroupRules: NoParams;
    ViewOnlyMembersList: NoParams;
    ManageGroupMembers: NoParams;
    CreateEventModal: { publishAs?: object | null; postIn?: object | null; isActivation?: boolean };
    CreateEvent: { publishAs?: object | null; postIn?: object | null; isActivation?: boolean };
    EventView: EntityParams;
    EventEdit: NoParams;
    EventDateAndTime: NoParams;
    EventInviteGuests: NoParams;
    EventInviteesList: NoParams;
  }
}

export const groupScreens = {
  CreateGroup: screenOf('CreateGroup', { load: stillToBuild }),
  InviteMembers: screenOf('InviteMembers', { load: stillToBuild }),
  GroupView: screenOf('GroupView', {
    load: stillToBuild,
    isInEveryTab: true,
    records: { data: true, extraData: true },
  }),
  GroupEdit: screenOf('GroupEdit', { load: stillToBuild, isInEveryTab: true }),
  ViewOnlyMembersList: screenOf('ViewOnlyMembersList', { load: stillToBuild, isInEveryTab: true }),
  ManageGroupMembers: screenOf('ManageGroupMembers', { load: stillToBuild, isInEveryTab: true }),
  GroupRules: screenOf('GroupRules', { load: stillToBuild, isInEveryTab: true }),
  CreateEvent: screenOf('CreateEvent', { load: stillToBuild, records: { publishAs: true, postIn: true } }),
  EventEdit: screenOf('EventEdit', { load: stillToBuild, isInEveryTab: true }),
  EventView: screenOf('EventView', {
    load: stillToBuild,
    isInEveryTab: true,
    records: { data: true, extraData: true },
  }),
  EventDateAndTime: screenOf('EventDateAndTime', { load: stillToBuild, isInEveryTab: true }),
  EventInviteGuests: screenOf('EventInviteGuests', { load: stillToBuild, isInEveryTab: true }),
  EventInviteesList: screenOf('EventInviteesList', {
    load: stillToBuild,
    isInEveryTab: true,
    header: titled('events.invitees_list.screen_header'),
  }),
} satisfies FeatureScreens;
