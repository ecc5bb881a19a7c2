import { groupRoleTypes } from '@/core/vocabulary/groups';

import { nothing, type Openings } from './types';
import { idOf } from '../../../dev/backend/world/ids';
import { memberId } from '../../../dev/backend/world/members';

const group = { id: idOf('group', 'newcomers'), name: 'New in Berlin' };

export const groupOpenings: Openings = {
  GroupView: [
    { entityId: group.id },
    { entityId: idOf('group', 'night'), groupType: '0' },
    { entityId: idOf('topic', 'eatDrink'), groupType: '1' },
  ],
  GroupEdit: [{ data: { ...group, memberType: groupRoleTypes.OWNER } }],
  GroupRules: [{ name: group.name, rules: 'Be kind.', openActionSheet: nothing }],
  ViewOnlyMembersList: [{ entityId: idOf('group', 'parents'), memberAllowedToAdd: true }],
  ManageGroupMembers: [{ entityId: idOf('group', 'swimmers'), privacyType: '1', subTab: 'Member Requests' }],
  InviteMembers: [
    { mode: 1, entityId: idOf('group', 'parents') },
    { mode: 0, name: 'Night bakers' },
  ],
  CreateEvent: [{}, { publishAs: { id: idOf('page', 'shemesh'), name: 'Café Shemesh', entityType: 'page' } }],
  EventEdit: [{ data: { id: idOf('event', 'drawing'), name: 'Drawing', hasEditPermissions: true } }],
  EventDateAndTime: [{ saveAction: nothing }, { focusOn: 'endTime', saveAction: nothing }],
  EventInviteesList: [{ eventId: idOf('event', 'drawing'), hasEditPermissions: true, userId: memberId('maya') }],
  EventInviteGuests: [
    { entityId: idOf('event', 'drawing') },
    { entityId: idOf('event', 'wine'), hosts: [{ id: idOf('page', 'grove'), name: 'Grove', entityType: 'page' }] },
  ],
  EventView: [{ entityId: idOf('event', 'picnic') }],
};
