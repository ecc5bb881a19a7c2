import { postTypes } from '@/core/vocabulary/content';

import { PlainTextEditor } from './PlainTextEditor';
import type { AnyEditorProps, TypeEditor } from '../contract';

/** The editor of each type of post; the others are a text with pictures. */
const typeEditors: Partial<Record<string, TypeEditor<AnyEditorProps>>> = {
  [postTypes.SHARE]: PlainTextEditor,
};

export const getTypeEditor = (postType = '', isStory = false): TypeEditor<AnyEditorProps> =>
  (isStory ? undefined : typeEditors[postType]) ?? PlainTextEditor;
