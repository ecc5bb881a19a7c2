import type { ChatChannel } from '@/platform/hostedChat/types';

import type { Openings } from './types';
import { idOf } from '../../../dev/backend/world/ids';
import { memberId } from '../../../dev/backend/world/members';

const page = { id: idOf('page', 'shemesh'), name: 'Café Shemesh' };

/** As much of a conversation as a screen reads before something is sent. */
const channel: ChatChannel = Object.assign(Object.create(null), { cid: 'messaging:tea', data: {} });

export const communicationOpenings: Openings = {
  Chat: [{ participantId: memberId('yonatan') }, { pageId: page.id, ownersIds: [memberId('omer')] }],
  ChatInteraction: [
    { channel, user: { id: memberId('elad'), name: 'Elad Peretz' }, interaction: { type: 'coffee' } },
    { channel, user: { ...page, type: 'page' }, interaction: { type: 'deal' }, entity: { payload: { title: 'Tea' } } },
  ],
};
