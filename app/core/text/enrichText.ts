import { escape } from '@/core/collections';

import { enrichTextWithLinks } from './links';

/** "@", a kind of entity and its id. */
const mentionToken = /@((?:user|page|event|group|category|post|list):([0-9a-fA-F]{24}))/g;

/** A hit of the search has its id under another name. */
type Mention = { entity?: { id?: string; objectID?: string; name?: string } };

type Options = {
  text?: string | null;
  /** What the tokens of the text stand for. */
  mentions?: Mention[];
  /** Names the entities without linking to them. */
  withoutLinks?: boolean;
};

/** The markup that shows a stored text: mentions by name, mentions and web addresses as links. */
export function enrichText({ text, mentions = [], withoutLinks = false }: Options): string {
  const written = text ?? '';
  const withNames = mentions.length
    ? written.replace(mentionToken, (_token, target: string, id: string) => {
        // A name that isn't known any more leaves nothing behind.
        const name = escape(mentions.find(({ entity }) => entity?.id === id || entity?.objectID === id)?.entity?.name);
        return withoutLinks || !name ? name : `<b><a href="${target}">${name}</a></b>`;
      })
    : written;
  const enriched = enrichTextWithLinks(withNames);
  return withoutLinks || (written && enriched === written) ? enriched : `<p>${enriched}</p>`;
}
