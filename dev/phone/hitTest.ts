import { isOnShow, isText, type Box, type View } from './views';

// Who gets a touch, by React Native's own rules: ViewShadowNode.cpp says which views a phone builds at all,
// TouchTargetHelper.kt and RCTViewComponentView.mm who is found at a point.

/** Reckoned from the corner of the screen. */
export type Point = { x: number; y: number };
type Options = {
  isIOS: boolean;
  /** As laid out, before anything is scrolled. */
  getBox: (view: View) => Box;
  /** How far a view has scrolled what it holds. */
  getOffset: (view: View) => number;
};

const isPlain = ({ name }: View) => name === 'RCTView';

const clips = ({ name, props }: View) => name.endsWith('ScrollView') || /hidden|scroll/.test(props.overflow ?? '');

const marks = ['accessible', 'accessibilityElementsHidden', 'elevation', 'nativeID', 'shadowColor', 'transform'];
const listener = /^on(Click|Pointer|Touch|\w*Responder)/;

/** Whether it stands among others as a whole. What a lesser view holds stands there beside it. */
function isWhole(view: View) {
  const { collapsable, opacity = 1, pointerEvents = 'auto', position, zIndex } = view.props;
  return (
    !isPlain(view) ||
    clips(view) ||
    collapsable === false ||
    opacity !== 1 ||
    ['none', 'box-only'].includes(pointerEvents) ||
    (zIndex !== undefined && position !== 'static') ||
    Object.entries(view.props).some(([name, value]) => value && (marks.includes(name) || listener.test(name)))
  );
}

const isSeen = (color: unknown) => Number(color) >>> 24 > 0;

/** A phone has no view for what neither shows nor hears anything. */
function isBuilt(view: View) {
  const { backgroundColor, focusable, testID } = view.props;
  const hasBorder = Object.keys(view.props).some(name => /^border\w*Width$/.test(name));
  return isWhole(view) || isSeen(backgroundColor) || hasBorder || Boolean(focusable) || Boolean(testID);
}

/** What stands in a view, the lowest first. */
function getLayers(view: View): View[] {
  if (isText(view) || !isWhole(view)) return [];
  const gather = ({ children }: View): View[] =>
    children.filter(isOnShow).flatMap(child => (isWhole(child) ? [child] : [child, ...gather(child)]));
  const depthOf = ({ props }: View) => Number(props.zIndex ?? 0);
  return gather(view).sort((one, other) => depthOf(one) - depthOf(other));
}

/** Finds the view that a finger touches at a point of what holds it. */
export function createHitTest({ isIOS, getBox, getOffset }: Options) {
  function isInside(view: View, { x, y }: Point) {
    const box = getBox(view);
    const { top = 0, left = 0, bottom = 0, right = 0 } = Object(view.props.hitSlop) as Partial<Record<string, number>>;
    const [fromLeft, fromTop] = [x - box.x, y - box.y];
    return fromLeft >= -left && fromLeft < box.width + right && fromTop >= -top && fromTop < box.height + bottom;
  }

  /** Whether it takes touches itself, and whether what it holds does. */
  function getWillingness(view: View) {
    const { accessibilityState, pointerEvents = 'auto' } = view.props;
    // On Android, texts and views of other libraries don't heed it, and what is disabled takes none.
    const wish = isIOS || isPlain(view) ? pointerEvents : 'auto';
    const isOff = !isIOS && Object(accessibilityState).disabled === true;
    return { itself: !isOff && /auto|box-only/.test(wish), inner: /auto|box-none/.test(wish) };
  }

  return function findAt(holder: View, point: Point): View | undefined {
    const { itself, inner } = getWillingness(holder);
    const isHit = isInside(holder, point);
    if (inner && (isHit || !clips(holder))) {
      const scrolled = { x: point.x, y: point.y + getOffset(holder) };
      for (const layer of getLayers(holder).reverse()) {
        const found = findAt(layer, scrolled);
        if (found) return found;
      }
    }
    return itself && isHit && isBuilt(holder) ? holder : undefined;
  };
}
