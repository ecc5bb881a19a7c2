import { setTimeout as pause } from 'node:timers/promises';

import type { Point } from './hitTest';
import type { Screen } from './screen';
import { drawersOf, nameOf, type View } from './views';

/** Milliseconds. */
const TOUCH = 140;

type Options = {
  screen: Screen;
  isUnderKeyboard: (point: Point) => boolean;
  inRealTime: (run: () => Promise<void>) => Promise<void>;
};

/** Touches the screen at a place, whatever lies there. */
export function createFinger({ screen, isUnderKeyboard, inRealTime }: Options) {
  function middleOf(view: View): Point {
    const { x, y, width, height } = screen.boxOf(view);
    return { x: x + width / 2, y: y + height / 2 };
  }

  const findAt = (point: Point) => (isUnderKeyboard(point) ? undefined : screen.findAt(point));

  /** What it finds in a view's place, if that is the view or a part of it, or if the same button answers for both. */
  function aimAt(view: View) {
    const found = findAt(middleOf(view));
    if (!found || screen.closest(found, ({ tag }) => tag === view.tag)) return found;
    return screen.listenerOf(found)?.tag === screen.listenerOf(view)?.tag ? view : undefined;
  }

  /** What it finds in a view's place instead, if it doesn't reach the view. */
  function findObstacle(view: View) {
    if (aimAt(view)) return undefined;
    if (isUnderKeyboard(middleOf(view))) return 'the keyboard';
    const found = findAt(middleOf(view));
    return (found && [...nameOf(found), drawersOf(found).join(' in ')].join(' ')) || 'nothing';
  }

  async function touch(view: View, { x, y } = middleOf(view)) {
    const box = screen.boxOf(view);
    const finger = {
      identifier: 0,
      target: view.tag,
      pageX: x,
      pageY: y,
      locationX: x - box.x,
      locationY: y - box.y,
      timestamp: performance.now(),
    };
    // In a quicker one it would be a long press.
    await inRealTime(async () => {
      screen.send(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
      await pause(TOUCH);
    });
    screen.send(view, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
  }
  return { middleOf, findAt, aimAt, findObstacle, touch };
}
