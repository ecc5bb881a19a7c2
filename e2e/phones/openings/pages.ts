import { nothing, type Openings } from './types';
import { idOf } from '../../../dev/backend/world/ids';

const page = { id: idOf('page', 'shemesh'), name: 'Café Shemesh' };

export const pageOpenings: Openings = {
  PageView: ['shemesh', 'studio', 'books'].map(name => ({ entityId: idOf('page', name) })),
  PageEdit: [{ page }],
  Pages: [{}, { type: 'expert' }],
  PageInviteFollowers: [{ pageId: page.id }],
  SaversAndFollowers: [{ pageId: page.id }, { pageId: page.id, initialTabValue: 'followers' }],
  OpeningHours: [{ onChange: nothing }],
  AddPageDetails: [{ updateFields: nothing }],
  ReviewPage: [{ entityId: idOf('review', 'maya on shemesh') }],
  ReviewEditor: [{ page }],
};
