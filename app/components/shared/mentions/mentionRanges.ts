import { escape } from '@/core/collections';
import { isIOS } from '@/core/device';
import type { Mention, MentionedEntity } from '@/core/records/search';
import { postTypes } from '@/core/vocabulary/content';
import { getVardumWebLink } from '@/shell/session/linkUtils';
import { Logger } from '@/telemetry/log/Logger';

import { replaceTokens, type StoredMentions } from './mentionTokens';

// While a text is written, a mention is the entity's name in it and the range where that name stands, counted in
// UTF-16 units as text fields count. The ranges are in order and don't overlap.

/** Where a text field can't show a name in bold, brackets tell it from the words around it. */
const areNamesInBrackets = !isIOS;

export type PlacedMention = Mention & { startIndex: number; endIndex: number };

export const isPlaced = (mention: Mention): mention is PlacedMention =>
  mention.startIndex !== undefined && mention.endIndex !== undefined;

const labelOf = ({ name = '' }: MentionedEntity, isWithBrackets: boolean) => (isWithBrackets ? `[${name}]` : name);

/** What has been typed after an "@" at the end of the text. */
export const getMentionText = (text?: string | null) => /(?:^|\s)@([^@]{1,30})$/.exec(text ?? '')?.[1];

export type Selection = { start: number; end: number };

export const isCursorOnMention = (selection: Selection, mentions: Mention[]) =>
  mentions
    .filter(isPlaced)
    .some(({ startIndex, endIndex }) => selection.end >= startIndex && selection.start <= endIndex);

/** The stored or sent form of a text: trimmed, and something else in place of each name. */
function replaceNames(text: string, mentions: Mention[], write: (entity: MentionedEntity) => string) {
  const cut = text.length - text.trimStart().length;
  return mentions
    .filter(isPlaced)
    .reduceRight(
      (written, { startIndex, endIndex, entity }) =>
        written.slice(0, startIndex - cut) + write(entity) + written.slice(endIndex - cut),
      text.trim(),
    );
}

/** The text as it is stored: tokens in place of the names. */
export const getTrimmedTextWithMentionEntities = (text: string, mentions: Mention[]) =>
  replaceNames(text, mentions, ({ entityType, objectID, id }) => `@${entityType}:${objectID || id}`);

/** The text as a chat message: links to the web site in place of the names. */
export const getTrimmedTextWithMentionLinks = (text: string, mentions: Mention[]) =>
  replaceNames(text, mentions, ({ name, entityType, postType, objectID }) => {
    const link = getVardumWebLink({
      entityType: postType === postTypes.GUIDE ? postTypes.GUIDE : entityType,
      entityId: objectID,
    });
    return `<b><a href=${link}>${escape(name)}</a></b>`;
  });

/** The text where nobody remembers its mentions: names are words there. */
export const getTextWithoutMentions = (text: string, mentions: Mention[]) =>
  mentions.length > 0 ? replaceNames(text, mentions, ({ name = '' }) => name) : text;

type StoredText = { text?: string | null; mentions?: StoredMentions | null; isWithBrackets?: boolean };

/** A stored text as a text field edits it. */
export function enrichInputTextWithMentionsList({ text, mentions, isWithBrackets = areNamesInBrackets }: StoredText): {
  text: string;
  mentionsList: Mention[];
} {
  const mentionsList: Mention[] = [];
  if (!mentions) return { text: text ?? '', mentionsList };

  let growth = 0;
  const edited = replaceTokens(text ?? '', mentions, ({ token, mentioned, index }) => {
    const startIndex = index + growth;
    if (!mentioned?.entity) {
      // It stays what it is, and so isn't lost when the text is stored again.
      Logger.error(`mention entity was not found in ${text} on index ${startIndex}`);
      return token;
    }
    const { entityType = mentioned.entityType } = mentioned.entity;
    const label = labelOf(mentioned.entity, isWithBrackets);
    mentionsList.push({ entity: { ...mentioned.entity, entityType }, startIndex, endIndex: startIndex + label.length });
    growth += label.length - token.length;
    return label;
  });
  return { text: edited, mentionsList };
}

type TextChange = {
  oldText: string;
  newText: string;
  selectionBeforeChange?: Selection;
  selectionAfterChange?: Selection;
  mentions: Mention[];
};

/**
 * Which part of the old text is gone, and what came in its place. The cursor stands behind that: only it tells which of
 * two equal letters was meant. Where a phone reports it too early, the text knows better.
 */
function findEdit(oldText: string, newText: string, cursor: number) {
  let same = 0;
  while (same < Math.min(oldText.length, newText.length) && oldText.at(-same - 1) === newText.at(-same - 1)) same += 1;
  const writtenEnd = Math.max(cursor, newText.length - same);
  const end = writtenEnd - (newText.length - oldText.length);
  let start = 0;
  while (start < Math.min(writtenEnd, end) && oldText[start] === newText[start]) start += 1;
  return { start, end, written: newText.slice(start, writtenEnd) };
}

/**
 * Keeps the mentions in step with one change of the text. Writing inside a name makes it plain words, and deleting a part
 * of it deletes all of it.
 */
export function getUpdatedMentionsListAfterTextChange(change: TextChange) {
  const { oldText, newText, selectionBeforeChange, selectionAfterChange, mentions } = change;
  if (!oldText || !newText || !selectionBeforeChange || !selectionAfterChange) {
    const err = 'getUpdatedMentionsListAfterTextChange was invoked with null params';
    mentions.forEach(() => Logger.error({ err, params: change }));
    return { newMentions: [], changedText: newText, cursorPosition: newText.length };
  }

  const { start, end, written } = findEdit(oldText, newText, selectionAfterChange.end);
  const placed = mentions.filter(isPlaced);
  const isTouched = ({ startIndex, endIndex }: PlacedMention) => startIndex < end && endIndex > start;
  const deleted = start < end ? placed.filter(isTouched) : [];
  const from = Math.min(start, ...deleted.map(({ startIndex }) => startIndex));
  const to = Math.max(end, ...deleted.map(({ endIndex }) => endIndex));
  const growth = written.length - (to - from);
  return {
    newMentions: placed
      .filter(mention => !isTouched(mention))
      .map(({ entity, startIndex, endIndex }) =>
        startIndex < end
          ? { entity, startIndex, endIndex }
          : { entity, startIndex: startIndex + growth, endIndex: endIndex + growth },
      ),
    changedText: oldText.slice(0, from) + written + oldText.slice(to),
    cursorPosition: from + written.length,
  };
}

type Addition = { mentions: Mention[]; text: string; cursorPosition: number; isWithBrackets?: boolean };

/** Writes the name of a mention that was just chosen, the last of the list, in place of what was typed to find it. */
export function getUpdatedMentionListAfterMentionAdd({
  mentions,
  text,
  cursorPosition,
  isWithBrackets = areNamesInBrackets,
}: Addition): { newMentionsList: Mention[]; changedText: string; cursorPosition: number } {
  const added = mentions.at(-1);
  if (!added || isPlaced(added)) return { newMentionsList: mentions, changedText: text, cursorPosition };

  const label = labelOf(added.entity, isWithBrackets);
  const [before, after] = added.isReplyMention ? ['', ''] : [text.slice(0, cursorPosition), text.slice(cursorPosition)];
  const kept = before.replace(/@[^@]*$/, '');
  // A text that begins with a name would leave no room to write before it.
  const startIndex = kept.length || 1;
  const endIndex = startIndex + label.length;
  const growth = endIndex + 1 - before.length;
  const earlier = added.isReplyMention ? [] : mentions.filter(isPlaced);
  return {
    newMentionsList: [
      ...earlier.filter(mention => mention.endIndex <= kept.length),
      { ...added, startIndex, endIndex },
      ...earlier
        .filter(mention => mention.startIndex >= before.length)
        .map(mention => ({ ...mention, startIndex: mention.startIndex + growth, endIndex: mention.endIndex + growth })),
    ],
    changedText: `${kept || ' '}${label} ${after}`,
    cursorPosition: endIndex + 1,
  };
}
