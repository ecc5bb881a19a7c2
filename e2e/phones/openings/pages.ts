import { nothing, type Openings } from './types';
import { idOf } from '../../../dev/backend/world/ids';

const page = { id: idOf('page', 'shemesh'), name: 'Café Shemesh' };

export const pageOpenings: Openings = {
  PageView: [{ entityId: page.id }],
  PageEdit: [{ page }],
  PageInviteFollowers: [{ pageId: page.id }],
  SaversAndFollowers: [{ pageId: page.id }],
  OpeningHours: [{ onChange: nothing }],
  AddPageDetails: [{ updateFields: nothing }],
  ReviewPage: [{ entityId: idOf('review', 'noa on shemesh') }],
  ReviewEditor: [{ page }],
};
