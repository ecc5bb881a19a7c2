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

  /** Whether a finger moves the screen in front away, or one that holds it. All views on show, each with its holder. */
  function canSwipe(views: [View, View | undefined][]) {
    const holders = new Map(views);
    const screens = new Map([...gestures.values()].flatMap(it => (it.hitSlop ? [[it.view, it.enabled]] : [])));
    let [holder] = views.findLast(([{ tag }]) => screens.has(tag)) ?? [];
    while (holder && !screens.get(holder.tag)) holder = holders.get(holder);
    return holder !== undefined;
  }
  return { module, canSwipe };
}
