import type { Box, View } from './views';

type Options = {
  /** As laid out, before anything is scrolled. */
  getBox: (view?: View) => Box;
  send: (view: View, event: string, detail: object) => void;
};

/** A refresh control may stand before it. */
const getContent = (scroller: View) => scroller.children.at(-1);

export const isScroller = ({ name }: View) => name === 'RCTScrollView';

/** A row that lies sideways is one too on an iPhone. */
export const scrollsDown = (view: View) =>
  isScroller(view) && !getContent(view)?.props.flexDirection?.startsWith('row');

/** Keeps how far each view is scrolled down, moves it as the app asks, and tells of it. */
export function createScrolling({ getBox, send }: Options) {
  const offsets = new Map<number, number>();
  const anchors = new Map<number, { tag: number; y: number }>();

  const getOffset = ({ tag }: View) => offsets.get(tag) ?? 0;

  const measure = (scroller: View) => ({
    frame: getBox(scroller),
    content: getBox(getContent(scroller)),
  });

  function scroll(scroller: View, wanted: number) {
    const { frame, content } = measure(scroller);
    const before = getOffset(scroller);
    const y = Math.min(Math.max(0, wanted), Math.max(0, content.height - frame.height));
    if (y === before) return;
    offsets.set(scroller.tag, y);
    const detail = {
      contentOffset: { x: 0, y },
      contentSize: { width: content.width, height: content.height },
      layoutMeasurement: { width: frame.width, height: frame.height },
      contentInset: { top: 0, right: 0, bottom: 0, left: 0 },
      zoomScale: 1,
    };
    send(scroller, 'topScroll', detail);
  }

  /** Once all that React has drawn with it is laid out. */
  const scrollSoon = (scroller: View, wanted: number) => void setImmediate(() => scroll(scroller, wanted));

  /** Whatever moves above what a member reads, that stays where it is, if the list asks for it. */
  function findDrift(scroller: View) {
    const { tag, props } = scroller;
    const { maintainVisibleContentPosition: wish } = props as { maintainVisibleContentPosition?: object | null };
    if (!wish) return 0;
    const { y: top } = measure(scroller).content;
    const rows = (getContent(scroller)?.children ?? []).map(row => ({ tag: row.tag, ...getBox(row) }));
    const before = anchors.get(tag);
    const same = rows.find(row => row.tag === before?.tag);
    const drift = same && before ? same.y - top - before.y : 0;
    const offset = getOffset(scroller) + drift;
    const first = rows.find(({ y, height }) => y - top + height > offset) ?? rows.at(-1);
    if (first) anchors.set(tag, { tag: first.tag, y: first.y - top });
    return drift;
  }

  /** How far what holds a view is scrolled, all together. */
  function getShift(view: View, holder: View, shift = 0): number | undefined {
    if (holder.tag === view.tag) return shift;
    const inner = shift + getOffset(holder);
    for (const child of holder.children) {
      const found = getShift(view, child, inner);
      if (found !== undefined) return found;
    }
    return undefined;
  }

  return {
    getShift,
    getOffset,
    scrollBy: (scroller: View, distance: number) => scroll(scroller, getOffset(scroller) + distance),
    commands: {
      scrollTo: (scroller: View, _x: unknown, y: unknown) => scrollSoon(scroller, Number(y)),
      scrollToEnd: (scroller: View) => scrollSoon(scroller, Infinity),
    },
    /** After what it holds, or its own size, has changed. */
    settle(view: View) {
      if (isScroller(view)) scroll(view, getOffset(view) + findDrift(view));
    },
  };
}
