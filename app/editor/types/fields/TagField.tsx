import type { ComponentProps } from 'react';

import { TagPicker } from '@/components/shared/forms/TagPicker';
import { POST_EDITOR_FIELD_HEIGHT } from '@/core/tokens';

import { getLabelColor, MissingMark } from './MissingMark';
import type { TypeEditorProps } from '../../contract';

type Props = Pick<TypeEditorProps, 'form' | 'updateForm'> &
  Omit<ComponentProps<typeof TagPicker>, 'selectedTags' | 'updateFunc'> & { isMissing: boolean };

/** What the post is about. */
export const TagField = ({ form, updateForm, isMissing, ...picker }: Props) => (
  <MissingMark isMissing={isMissing}>
    <TagPicker
      {...picker}
      selectedTags={form.tags ?? undefined}
      updateFunc={({ tags }) => updateForm({ tags })}
      placeholderColor={getLabelColor(isMissing)}
      minHeight={POST_EDITOR_FIELD_HEIGHT}
    />
  </MissingMark>
);
