/*
 * Takes a member from a group to the screens where its members are listed, managed or invited.
 * Each function picks from the record the params its screen takes and navigates at once.
 */
import { isGroupMember } from '@/core/groupRoles';
import type { GroupRecord } from '@/core/records/community';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

type Group = Pick<GroupRecord, 'id' | 'memberType' | 'privacyType'>;

/**
 * The right to add is worked out from `memberType` at the press, so the list gets a fixed answer
 * and not the role.
 */
export const openMembersList = ({ id, memberType }: Group) =>
  navigationService.navigate(screenNames.ViewOnlyMembersList, {
    entityId: id,
    memberAllowedToAdd: isGroupMember(memberType),
  });

/** For administrators. */
export const openMembersManagement = ({ id, privacyType }: Group, subTab?: string) =>
  navigationService.navigate(screenNames.ManageGroupMembers, { entityId: id, privacyType, subTab });

/**
 * The edit mode and the id go together: they invite to a group that exists already.
 */
export const openInvitation = (groupId: string) =>
  navigationService.navigate(screenNames.InviteMembers, { mode: editModes.EDIT, entityId: groupId });
