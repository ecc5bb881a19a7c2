import { groupRoleTypes } from '@/core/vocabulary/groups';

import type { Openings } from './types';
import { idOf } from '../../../dev/backend/world/ids';

const group = { entityId: idOf('group', 'newcomers') };

export const groupOpenings: Openings = {
  GroupView: [group],
  GroupEdit: [{ data: { id: group.entityId, name: 'New in Berlin', memberType: groupRoleTypes.OWNER } }],
  InviteMembers: [group],
  ManageGroupMembers: [group],
  ViewOnlyMembersList: [group],
  EventView: [{ entityId: idOf('event', 'picnic') }],
};
