import { Delta } from 'quill/core';
import type Quill from 'quill/core';

import { readPlaces } from './places';

export type ChosenMention = {
  index: number;
  entity: { objectID?: string; id?: string; name?: string; entityType?: string };
};

/** Writes a mention in place of the "@" and the letters before the cursor, and goes on behind a blank. */
export function insertMention(quill: Quill, { index, entity }: ChosenMention) {
  const end = quill.getSelection(true).index;
  const places = readPlaces(quill);
  const typed = /@[^@]*$/.exec(places.slice(0, end))?.[0] ?? '';
  const start = end - typed.length;
  const mention = {
    index: String(index),
    id: entity.objectID ?? entity.id ?? '',
    value: entity.name ?? '',
    entityType: entity.entityType ?? '',
  };
  const change = new Delta().retain(start).delete(typed.length).insert({ mention });
  quill.updateContents(places[end] === ' ' ? change : change.insert(' '), 'user');
  quill.setSelection(start + 2, 'user');
}
