import { postTypes } from '@/core/vocabulary/content';

import { nothing, type Openings } from './types';
import { postId } from '../../../dev/backend/world/posts';

export const editorOpenings: Openings = {
  Post: [{ entityId: postId('registration-guide') }],
  PostEditor: [{ postType: postTypes.STATUS_UPDATE }, { postType: postTypes.GIVE_TAKE }],
  AddDescription: [{ updateFunc: nothing, text: 'Tea', placeholder: 'Describe it', withMentions: true }],
  ContextPicker: [{ onContextChosen: nothing }],
  DatesPicker: [{ title: 'When?', saveAction: nothing }],
  RichTextEditor: [{ onSubmit: nothing }],
};
