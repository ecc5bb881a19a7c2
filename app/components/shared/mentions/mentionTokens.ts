import { escape, escapeRegExp } from '@/core/collections';
import type { MentionedEntity } from '@/core/records/search';
import { closeTurns } from '@/core/text/direction';
import { enrichTextWithLinks } from '@/core/text/links';

/** How a stored text mentions: "@", a kind of entity and its id. */
const tokens = /@((?:user|page|event|group|category|post|list):([0-9a-fA-F]{24}))/g;

/** What the tokens of a stored text stand for. */
export type StoredMentions = { entityType?: string; entity?: MentionedEntity }[];

type StoredText = { text?: string | null; mentions?: StoredMentions | null };

const findMentioned = (mentions: StoredMentions, id: string) =>
  mentions.find(({ entity }) => entity?.id === id || entity?.objectID === id);

/** Each token of the text with the entity that it stands for, which may not be known any more. */
export const replaceTokens = (
  text: string,
  mentions: StoredMentions,
  replace: (mention: { token: string; target: string; mentioned?: StoredMentions[number]; index: number }) => string,
) =>
  text.replace(tokens, (token, target: string, id: string, index: number) =>
    replace({ token, target, mentioned: findMentioned(mentions, id), index }),
  );

/** The markup that shows a stored text: mentions by name, mentions and web addresses as links. */
export function enrichText({ text, mentions, withoutLinks = false }: StoredText & { withoutLinks?: boolean }): string {
  const written = text ?? '';
  const withNames = mentions?.length
    ? replaceTokens(written, mentions, ({ target, mentioned }) => {
        // A name that isn't known any more leaves nothing behind.
        const name = escape(closeTurns(mentioned?.entity?.name ?? ''));
        return withoutLinks || !name ? name : `<b><a href="${target}">${name}</a></b>`;
      })
    : written;
  const enriched = enrichTextWithLinks(withNames);
  return withoutLinks || (written && enriched === written) ? enriched : `<p>${enriched}</p>`;
}

export const removeMentions = ({ text }: Pick<StoredText, 'text'>) => text && text.replace(tokens, '');

/** The rich-text editor's own elements in place of the tokens; `editorMentionsConvertor` turns them back. */
export function enrichTextWithQuillMentions({ text, mentions }: StoredText): string {
  return (mentions ?? []).reduce((enriched, { entityType = '', entity }, index) => {
    if (!entity?.id) return enriched;
    const [id, name, type] = [entity.id, entity.name, entityType].map(escape);
    const element = `<span class="mention" data-index="${index}" data-denotation-char="@" data-id="${id}" data-value="${name}" data-entity-type="${type}">
        <span contenteditable="false">
          <span class="ql-mention-denotation-char">@</span>
          ${name}
        </span>
      </span>`;
    return enriched.replace(new RegExp(escapeRegExp(`@${entityType}:${entity.id}`), 'gi'), () => element);
  }, text ?? '');
}
