import type { Openings } from './types';
import { idOf } from '../../../dev/backend/world/ids';
import { memberId } from '../../../dev/backend/world/members';

export const communicationOpenings: Openings = {
  Chat: [{ participantId: memberId('yonatan') }, { pageId: idOf('page', 'shemesh'), ownersIds: [memberId('omer')] }],
  // It takes a live conversation.
  ChatInteraction: [],
};
