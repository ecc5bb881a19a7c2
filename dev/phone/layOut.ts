import {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  Overflow,
  PositionType,
  Wrap,
  type Node,
} from 'yoga-layout/load';

import { isField, isText, isWindow, type Box, type View } from './views';

// React Native's own layout engine, with the same leniences. Only the width of letters is a guess.

type SafeEdges = Partial<Record<'top' | 'bottom', string>>;
type Insets = Record<'top' | 'bottom', number>;

const LETTER_SHAPE = 0.5;

const sides = {
  '': Edge.All,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Inline: Edge.Horizontal,
  Block: Edge.Vertical,
  Top: Edge.Top,
  Bottom: Edge.Bottom,
  Left: Edge.Left,
  Right: Edge.Right,
  Start: Edge.Start,
  End: Edge.End,
};

/** "flex-start" by its number. */
const read = (options: object, value: unknown) =>
  Object(options)[String(value).replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase())] as never;

type Setter = (node: Node, value: never) => void;

/** How each style reaches the engine. */
const setters: Record<string, Setter> = {
  alignContent: (node, value) => node.setAlignContent(read(Align, value)),
  alignItems: (node, value) => node.setAlignItems(read(Align, value)),
  alignSelf: (node, value) => node.setAlignSelf(read(Align, value)),
  aspectRatio: (node, value) => node.setAspectRatio(Number(value)),
  columnGap: (node, value) => void node.setGap(Gutter.Column, value),
  display: (node, value) => node.setDisplay(read(Display, value)),
  flex: (node, value) => node.setFlex(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  flexDirection: (node, value) => node.setFlexDirection(read(FlexDirection, value)),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexWrap: (node, value) => node.setFlexWrap(read(Wrap, value === 'nowrap' ? 'no-wrap' : value)),
  gap: (node, value) => void node.setGap(Gutter.All, value),
  height: (node, value) => node.setHeight(value),
  justifyContent: (node, value) => node.setJustifyContent(read(Justify, value)),
  maxHeight: (node, value) => node.setMaxHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  overflow: (node, value) => node.setOverflow(read(Overflow, value)),
  position: (node, value) => node.setPositionType(read(PositionType, value)),
  rowGap: (node, value) => void node.setGap(Gutter.Row, value),
  width: (node, value) => node.setWidth(value),
};
for (const [side, edge] of Object.entries(sides)) {
  setters[`margin${side}`] = (node, value) => node.setMargin(edge, value);
  setters[`padding${side}`] = (node, value) => node.setPadding(edge, value);
  setters[`border${side}Width`] = (node, value) => node.setBorder(edge, value);
  setters[side ? side.toLowerCase() : 'inset'] = (node, value) => node.setPosition(edge, value);
}

/** The words of a text, with the size of its first letters. */
function readText(view: View): { text: string; size: number; line?: number } {
  const parts = view.children.map(readText);
  const { text = '', fontSize, lineHeight } = view.props;
  return {
    text: text + parts.map(part => part.text).join(''),
    size: fontSize ?? parts[0]?.size ?? 14,
    line: lineHeight ?? parts[0]?.line,
  };
}

function measureText(view: View, room: number) {
  const { text, size, line = size * 1.2 } = readText(view);
  const widths = text.split('\n').map(words => words.length * size * LETTER_SHAPE);
  const longest = Math.max(...widths);
  const width = Number.isNaN(room) ? longest : Math.min(longest, room);
  const lines = widths.reduce((sum, each) => sum + Math.max(1, Math.ceil(each / Math.max(width, 1))), 0);
  return { width, height: line * Math.min(lines, view.props.numberOfLines || Infinity) };
}

type Laid = { view: View; node: Node; holder?: Laid; box?: Box };

type Screen = { width: number; height: number; insets: Insets };

/** Lays views out, and keeps what it knows of those that stay as they are. */
export async function createLayout({ width, height, insets }: Screen) {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  config.setErrata(Errata.All);
  const known = new Map<number, Laid>();
  const boxes = new Map<number, Box>();

  function createNode(view: View) {
    const { name, props } = view;
    const node = yoga.Node.create(config);
    for (const [key, value] of Object.entries(props)) {
      // Some views have flags that are called like a style.
      if (typeof value === 'number' || typeof value === 'string') setters[key]?.(node, value as never);
    }
    if (name.includes('SafeAreaView')) {
      const { top, bottom } = props.edges as SafeEdges;
      if (top === 'additive') node.setPadding(Edge.Top, insets.top);
      if (bottom === 'additive') node.setPadding(Edge.Bottom, insets.bottom);
    }
    if (isWindow(view)) {
      node.setPositionType(PositionType.Absolute);
      node.setWidth(width);
      node.setHeight(height);
    }
    if (isText(view) || isField(view)) node.setMeasureFunc(room => measureText(view, room));
    return node;
  }

  function forget(laid: Laid) {
    for (const { tag } of laid.view.children) {
      const child = known.get(tag);
      if (child?.holder === laid) forget(child);
    }
    if (known.get(laid.view.tag) === laid) known.delete(laid.view.tag);
    laid.node.free();
  }

  /** Views never change: one that is known needs no second look, and neither does what it holds. */
  function prepare(view: View): Laid {
    const before = known.get(view.tag);
    if (before?.view === view) return before;
    const laid: Laid = { view, node: createNode(view) };
    known.set(view.tag, laid);
    if (!isText(view) && !isField(view)) {
      view.children.map(prepare).forEach((child, index) => {
        child.holder?.node.removeChild(child.node);
        child.holder = laid;
        laid.node.insertChild(child.node, index);
      });
    }
    if (before) forget(before);
    return laid;
  }

  /** What lies where it was, with the size that it had, still holds the same. */
  function readBoxes(laid: Laid, left = 0, top = 0) {
    const { view, node, box: before } = laid;
    const layout = node.getComputedLayout();
    const { width, height } = layout;
    const [x, y] = isWindow(view) ? [0, 0] : [left + layout.left, top + layout.top];
    if (before?.x === x && before.y === y && before.width === width && before.height === height) return;
    laid.box = { x, y, width, height };
    boxes.set(view.tag, laid.box);
    for (const { tag } of view.children) {
      const child = known.get(tag);
      if (child?.holder?.view === view) readBoxes(child, x, y);
    }
  }

  /** Where all that the root holds lies. */
  return (root: View) => {
    const laid = prepare({ ...root, props: { width, height } });
    laid.node.calculateLayout(width, height, Direction.LTR);
    readBoxes(laid);
    return boxes;
  };
}

export type LayOut = Awaited<ReturnType<typeof createLayout>>;
