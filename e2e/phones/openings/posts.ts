import { entityTypes, reportTypes } from '@/core/vocabulary/content';

import type { Openings } from './types';
import { postId } from '../../../dev/backend/world/posts';

const reasons = { options: [{ id: 'spam', text: 'Spam', type: reportTypes.SPAM }] };

export const postOpenings: Openings = {
  CommentEditor: [{ comment: { id: 'tea', text: 'Tea?' }, editComment: async () => {} }],
  AbusiveReportForm: [{ entityType: entityTypes.POST, entityId: postId('registration-guide'), formSheet: reasons }],
};
