import { nothing, type Openings } from './types';
import { memberId } from '../../../dev/backend/world/members';

export const profileOpenings: Openings = {
  Profile: [{ entityId: memberId('maya') }, { entityId: memberId('dana') }],
  EditProfileDate: [{ saveAction: nothing }],
};
