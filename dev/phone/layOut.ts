import type { DimensionValue } from 'react-native';

import { nowhere, type Box, type View } from './views';

type Side = 'Left' | 'Right' | 'Top' | 'Bottom';

const LETTER = { width: 7, height: 18 };

const axisOf = { Left: 'Horizontal', Right: 'Horizontal', Top: 'Vertical', Bottom: 'Vertical' } as const;

/** Points, or a share of the whole; undefined where the content decides. */
const toPoints = (value: unknown, whole: number) =>
  typeof value === 'number' ? value : /%$/.test(String(value)) ? (parseFloat(String(value)) / 100) * whole : undefined;

function edge({ props }: View, kind: 'padding' | 'margin', side: Side): number {
  const value: DimensionValue | undefined = props[`${kind}${side}`] ?? props[`${kind}${axisOf[side]}`] ?? props[kind];
  return toPoints(value, 0) ?? 0;
}

function measureText({ children }: View, width: number) {
  const letters = children.reduce((sum, { props }) => sum + (props.text?.length ?? 0), 0);
  return LETTER.height * Math.max(1, Math.ceil((letters * LETTER.width) / Math.max(width, 40)));
}

/** A rough layout, enough for lists and sheets: columns and rows, fixed sizes and growing parts. */
export function layOut(view: View, boxes: Map<number, Box>, left: number, top: number, width: number, height?: number) {
  const place = (box: Box) => {
    boxes.set(view.tag, box);
    return box;
  };
  const { props, children, name } = view;
  if (props.display === 'none') return place({ ...nowhere, x: left, y: top });

  const ownWidth = toPoints(props.width, width) ?? width;
  const ownHeight = toPoints(props.height, height ?? 0) ?? height;
  const inner = Math.max(0, ownWidth - edge(view, 'padding', 'Left') - edge(view, 'padding', 'Right'));
  const bottom = edge(view, 'padding', 'Bottom');
  const isRow = String(props.flexDirection).startsWith('row');
  const isFree = ({ props: { position } }: View) => position === 'absolute';

  const inFlow = children.filter(child => !isFree(child));
  const fixed = inFlow.map(child => toPoints(child.props.width, inner)).filter(it => it !== undefined);
  const share = (inner - fixed.reduce((sum, it) => sum + it, 0)) / Math.max(1, inFlow.length - fixed.length);

  let x = left + edge(view, 'padding', 'Left');
  let y = top + edge(view, 'padding', 'Top');
  let reach = name === 'RCTText' || name === 'Paragraph' ? measureText(view, inner) : 0;

  for (const child of children) {
    const { props: style } = child;
    if (isFree(child)) {
      const isStretched = style.top !== undefined && style.bottom !== undefined;
      const childLeft = left + (toPoints(style.left, ownWidth) ?? 0);
      const childTop = top + (toPoints(style.top, ownHeight ?? 0) ?? 0);
      layOut(child, boxes, childLeft, childTop, ownWidth, isStretched ? ownHeight : undefined);
      continue;
    }
    const [above, below] = [edge(child, 'margin', 'Top'), edge(child, 'margin', 'Bottom')];
    const room = isRow ? (toPoints(style.width, inner) ?? Math.max(20, share)) : inner;
    const end = top + (ownHeight ?? 0) - bottom;
    const isGrowing = Number(style.flexGrow ?? style.flex ?? 0) > 0;
    const isBounded = ownHeight !== undefined && !name.includes('ScrollView');
    const rest = isBounded && (isRow || isGrowing) ? Math.max(0, end - y) : undefined;
    const box = layOut(child, boxes, x, y + above, room, rest);
    const taken = above + box.height + below;
    if (isRow) {
      x += box.width;
      reach = Math.max(reach, taken);
    } else {
      y += taken;
      reach += taken;
    }
  }
  const drawn = ownHeight ?? edge(view, 'padding', 'Top') + reach + bottom;
  return place({ x: left, y: top, width: ownWidth, height: Math.max(toPoints(props.minHeight, 0) ?? 0, drawn) });
}
