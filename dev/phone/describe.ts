import type { Phone } from './startPhone';
import { isField, isText, nameOf, type View } from './views';

/** Icons are letters of a font of our own. */
const textOf = ({ children, props }: View): string =>
  [props.text?.replace(/\p{Co}/gu, ''), ...children.map(textOf)].join('').trim().replaceAll('\n', ' / ');

/** What is on show, line by line: roles, names and #test-ids, and below them what they hold. */
export function describe({ alerts, screen, getPlace }: Phone) {
  const depths = new Map<View | undefined, number>();
  const lines = [`--- ${getPlace()}`];
  for (const [view, parent] of screen.getViews()) {
    const depth = depths.get(parent) ?? 0;
    const holdsText = (isText(view) && !isText(parent)) || isField(view);
    const words = [...nameOf(view), holdsText ? textOf(view) : ''].filter(Boolean);
    if (words.length > 0) lines.push('  '.repeat(depth) + words.join(' '));
    depths.set(view, words.length > 0 ? depth + 1 : depth);
  }
  for (const { title, message, buttons } of alerts) {
    lines.push(`ALERT ${title}: ${message} [${buttons.map(({ text }) => text).join('] [')}]`);
  }
  return lines.join('\n');
}
