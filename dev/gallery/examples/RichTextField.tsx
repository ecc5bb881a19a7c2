import { useState } from 'react';

import { RichTextShowAndEdit, type RichTextShowAndEditProps } from '@/components/richTextEditor/RichTextShowAndEdit';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';

const markup = (title: string, sentence: string) =>
  `<h2>${title}</h2><p>${sentence}</p><ul><li><strong>${sentence}</strong></li><li>${title}</li></ul>`;

function Field({ text: initial, ...props }: RichTextShowAndEditProps) {
  const [text, setText] = useState(initial);
  return <RichTextShowAndEdit {...props} text={text} onSubmit={setText} />;
}

export const examples: Examples = {
  Empty: ({ sentence }) => <Field placeholderText={sentence} />,
  'With a text': ({ title, sentence }) => <Field text={markup(title, sentence)} placeholderText={sentence} />,
  'With an arrow in another colour': ({ title, sentence }) => (
    <Field
      forceArrowIcon
      text={markup(title, sentence)}
      placeholderText={sentence}
      placeholderColor={vardumColors.red}
    />
  ),
};
