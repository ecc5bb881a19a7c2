import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const groupScreens = {
  CreateGroup: stillToBuild,
  InviteMembers: stillToBuild,
  GroupView: stillToBuild,
  GroupEdit: stillToBuild,
  ViewOnlyMembersList: stillToBuild,
  ManageGroupMembers: stillToBuild,
  GroupRules: stillToBuild,
  CreateEvent: stillToBuild,
  EventEdit: stillToBuild,
  EventView: stillToBuild,
  EventDateAndTime: stillToBuild,
  EventInviteGuests: stillToBuild,
  EventInviteesList: stillToBuild,
} satisfies FeatureScreens;
