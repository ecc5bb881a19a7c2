import { isText, type View } from './views';

/** What Android's screen reader comes to by itself, also within something that it reads. */
const isStop = ({ props }: View) => Boolean(props.accessible || props.focusable || props.selectable);

const wordsOf = ({ props, children }: View): string => [props.text, ...children.map(wordsOf)].join('');

/** What Android's screen reader says where it stops: the name, or else all words within that are no stop of their own. */
export function readAloud(view: View): string {
  const { accessibilityLabel, importantForAccessibility = '' } = view.props;
  if (String(importantForAccessibility).startsWith('no')) return '';
  if (accessibilityLabel || isText(view)) return accessibilityLabel || wordsOf(view);
  const parts = view.children.filter(child => !isStop(child)).map(readAloud);
  return parts.filter(Boolean).join(', ');
}
