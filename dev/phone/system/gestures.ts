import type { View } from '../views';

type Settings = { enabled?: boolean; hitSlop?: object | null };
type Gesture = Settings & { view?: number };

/** The gestures that views listen to. A screen listens to the finger that moves it away, which must start at its edge. */
export function createGestures() {
  const gestures = new Map<number, Gesture>();

  const module = {
    createGestureHandler: (_kind: string, tag: number, settings: Settings) => void gestures.set(tag, settings),
    updateGestureHandler: (tag: number, settings: Settings) =>
      void gestures.set(tag, { ...settings, view: gestures.get(tag)?.view }),
    attachGestureHandler: (tag: number, view: number) => void gestures.set(tag, { ...gestures.get(tag), view }),
    dropGestureHandler: (tag: number) => void gestures.delete(tag),
  };

  /** Whether a finger moves one of the screens away that hold this view. */
  function canBeSwiped(view: View | undefined, holders: Map<View, View | undefined>) {
    const enabled = new Set([...gestures.values()].flatMap(it => (it.hitSlop && it.enabled ? [it.view] : [])));
    for (let holder = view; holder; holder = holders.get(holder)) if (enabled.has(holder.tag)) return true;
    return false;
  }
  return { module, canBeSwiped };
}
