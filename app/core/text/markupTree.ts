import { Parser } from 'htmlparser2';

import { entityTypes } from '@/core/vocabulary/content';

import { ALLOWED_RICH_TEXT_TAGS } from './richTextTags';

/** An element of a rich text, with the only attributes that anything may be made of. */
export type MarkupElement = {
  tag: string;
  /** An address, or an entity as "type:id". */
  href?: string;
  src?: string;
  class?: string;
  children: MarkupNode[];
};

export type MarkupNode = string | MarkupElement;

const drawnTags = new Set(ALLOWED_RICH_TEXT_TAGS);

/** Nobody writes so deeply nested; a text made to be would hold up whatever draws it. */
const DEEPEST = 50;

/** What stands in them isn't text. */
const tagsWithoutText = new Set(['script', 'style', 'title', 'textarea', 'template']);

const safeLink = new RegExp(`^(https?|mailto|tel|${Object.values(entityTypes).join('|')}):`, 'i');
const withoutScheme = /^[^:/?#]*([/?#]|$)/;
const webAddress = /^https?:/i;

/** They tell whom a stock photo is owed to, and where somebody is named. */
const knownClasses = /^(unsplash(Credits|Link)?|mention)$/;

const keepIf = (isSafe: boolean, value?: string) => (isSafe ? value : undefined);

function createElement(tag: string, { href = '', src = '', class: name = '' }: Record<string, string>): MarkupElement {
  return {
    tag,
    href: keepIf(Boolean(href) && (safeLink.test(href) || withoutScheme.test(href)), href),
    src: keepIf(webAddress.test(src), src),
    class: keepIf(knownClasses.test(name), name),
    children: [],
  };
}

/**
 * Reads members' markup into elements that components draw; it is never handed to a page as HTML. A tag that isn't
 * allowed is left out, and its text stays.
 */
export function parseMarkup(markup: string): MarkupNode[] {
  const root: MarkupNode[] = [];
  const open = [root];
  const parser = new Parser({
    onopentag(tag, attributes) {
      const siblings = open.at(-1) ?? root;
      const element = createElement(tag, attributes);
      const isDrawn = drawnTags.has(tag) && open.length <= DEEPEST;
      if (isDrawn) siblings.push(element);
      open.push(isDrawn || tagsWithoutText.has(tag) ? element.children : siblings);
    },
    onclosetag() {
      open.pop();
    },
    ontext(text) {
      const siblings = open.at(-1) ?? root;
      const before = siblings.at(-1);
      // Entities come as pieces of their own.
      if (typeof before === 'string') siblings[siblings.length - 1] = before + text;
      else siblings.push(text);
    },
  });
  parser.end(markup);
  return root;
}

const getText = (node: MarkupNode): string =>
  typeof node === 'string' ? node : node.tag === 'br' ? '\n' : node.children.map(getText).join('');

/** What members' markup says, without its looks. */
export const readPlainText = (markup = '') => parseMarkup(markup).map(getText).join('').trim();
