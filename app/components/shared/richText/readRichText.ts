import { shortenAddresses } from '@/core/text/links';
import { parseMarkup, type MarkupElement, type MarkupNode } from '@/core/text/markupTree';
import { keepTyped } from '@/core/text/richTextTags';

const headingTags = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const;

export type HeadingTag = (typeof headingTags)[number];

/** What stands one below the other in a rich text. */
export type Block =
  | { type: 'text'; heading?: HeadingTag; nodes: MarkupNode[] }
  | { type: 'list'; isOrdered: boolean; items: Block[][] }
  | { type: 'quote'; class?: string; blocks: Block[] }
  | { type: 'picture'; uri: string };

const blockTags = new Set<string>([...headingTags, 'p', 'div', 'ul', 'ol', 'li', 'blockquote', 'img']);

const isElement = (node?: MarkupNode): node is MarkupElement => typeof node === 'object';

const isBlock = (node: MarkupNode): boolean =>
  isElement(node) && (blockTags.has(node.tag) || node.children.some(isBlock));

const endsWithBreak = (node?: MarkupNode) => (isElement(node) ? node.tag === 'br' : node?.endsWith('\n'));

const spaceBetweenTags = /^[ \t\n]*$/;

/** Gives an empty line its height. */
const nothing = '\u200B';

/** The last break of some lines only ends them. */
function readLines(nodes: MarkupNode[]): Block[] {
  if (nodes.every(node => typeof node === 'string' && spaceBetweenTags.test(node))) return [];
  const last = nodes.at(-1);
  if (!endsWithBreak(last)) return [{ type: 'text', nodes }];
  const lines = [...nodes.slice(0, -1), ...(typeof last === 'string' ? [last.slice(0, -1)] : [])];
  return [{ type: 'text', nodes: !lines.length || endsWithBreak(lines.at(-1)) ? [...lines, nothing] : lines }];
}

function readBlock({ tag, children, src, class: name }: MarkupElement): Block[] {
  switch (tag) {
    case 'img':
      return src ? [{ type: 'picture', uri: src }] : [];
    case 'ul':
    case 'ol': {
      const items = children
        .filter(isElement)
        .map(item => readBlocks(item.tag === 'li' ? item.children : [item]))
        .filter(item => item.length);
      return items.length ? [{ type: 'list', isOrdered: tag === 'ol', items }] : [];
    }
    case 'blockquote':
      return [{ type: 'quote', class: name, blocks: readBlocks(children) }];
    default: {
      const heading = headingTags.find(headingTag => headingTag === tag);
      const blocks = readBlocks(children);
      return heading ? blocks.map(block => (block.type === 'text' ? { ...block, heading } : block)) : blocks;
    }
  }
}

function readBlocks(nodes: MarkupNode[]): Block[] {
  const blocks: Block[] = [];
  let lines: MarkupNode[] = [];
  for (const node of nodes) {
    if (isElement(node) && isBlock(node)) {
      blocks.push(...readLines(lines), ...readBlock(node));
      lines = [];
    } else lines.push(node);
  }
  return [...blocks, ...readLines(lines)];
}

const shortenWithin = (nodes: MarkupNode[]): MarkupNode[] =>
  nodes.map(node => (isElement(node) ? { ...node, children: shortenWithin(node.children) } : shortenAddresses(node)));

const shortenLinks = (nodes: MarkupNode[]): MarkupNode[] =>
  nodes.map(node => {
    if (!isElement(node)) return node;
    return { ...node, children: (node.tag === 'a' ? shortenWithin : shortenLinks)(node.children) };
  });

const readName = (node: MarkupNode): string => (isElement(node) ? node.children.map(readName).join('') : node.trim());

/** The editor's element for a mention has line breaks between its tags, which are none of the text's. */
const joinMentions = (nodes: MarkupNode[]): MarkupNode[] =>
  nodes.map(node => {
    if (!isElement(node)) return node;
    return { ...node, children: node.class === 'mention' ? [readName(node)] : joinMentions(node.children) };
  });

/** Reads members' markup, or the plain text that they have typed. */
export function readRichText(markup: string, { withShortAddresses = false } = {}): Block[] {
  const nodes = joinMentions(parseMarkup(keepTyped(markup).replaceAll('\r', '')));
  return readBlocks(withShortAddresses ? shortenLinks(nodes) : nodes);
}

const INDENT = '\u00A0'.repeat(4);

const markOf = (isOrdered: boolean, index: number): MarkupNode =>
  isOrdered ? `${INDENT}${index + 1}.\u00A0` : { tag: 'span', class: 'bullet', children: [`${INDENT}•\u00A0`] };

const readFlow = (blocks: Block[]): MarkupNode[][] =>
  blocks.flatMap(block => {
    if (block.type === 'text') return [block.heading ? [{ tag: 'b', children: block.nodes }] : block.nodes];
    if (block.type !== 'list') return [];
    return block.items.flatMap((item, index) =>
      readFlow(item).map((line, row) => (row ? line : [markOf(block.isOrdered, index), ...line])),
    );
  });

/** The words of the blocks as one text, that can be cut after some lines: without pictures and quotes. */
export const joinBlocks = (blocks: Block[]): MarkupNode[] =>
  readFlow(blocks).flatMap((line, index) => (index ? ['\n', ...line] : line));

const firstText = (node?: MarkupNode): string => (isElement(node) ? firstText(node.children[0]) : (node ?? ''));

/** What decides whether something is read from right to left. */
export function getFirstText([first]: Block[]): string {
  switch (first?.type) {
    case 'text':
      return firstText(first.nodes[0]);
    case 'list':
      return getFirstText(first.items[0] ?? []);
    case 'quote':
      return getFirstText(first.blocks);
    default:
      return '';
  }
}
