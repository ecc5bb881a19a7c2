import type { Device } from './devices';
import { createHitTest, type Point } from './hitTest';
import type { LayOut } from './layOut';
import { createScrolling, isScroller, scrollsDown } from './scrolling';
import { isField, isText, isWindow, nowhere, walk, type Box, type View } from './views';

type Props = View['props'];
type Place = [view: View, parent: View | undefined];
type SendEvent = (handle: object, name: string, detail: object) => void;
type Answer = (...measures: number[]) => void;
type Options = {
  layOut: LayOut;
  device: Device;
  isIOS: boolean;
  note: (name: string, args: unknown[]) => void;
  callApp: (run: () => unknown) => unknown;
};

const nothing = () => {};

/** What some views tell as soon as they stand. */
const greetings: Record<string, (view: View, frame: Box, device: Device) => Record<string, object>> = {
  RNCSafeAreaProvider(_view, frame, { size, insets: { bottom, ...others } }) {
    const roomBelow = size.height - frame.y - frame.height;
    const insets = { ...others, bottom: Math.max(0, bottom - roomBelow) };
    return { topInsetsChange: { frame, insets } };
  },
  RNMapsMapView: () => ({ topMapReady: {} }),
  RNCWebView({ props: { newSource } }) {
    const page = { url: Object(newSource).uri, title: 'Page', loading: false, canGoBack: false, canGoForward: false };
    return { topLoadingStart: page, topLoadingFinish: page };
  },
};

/** Libraries of animations take a plain record for an object of theirs, unless they hear that it is none. */
const createView = (view: View) => new Proxy(view, { has: (it, key) => key === 'REANIMATED_MAGIC_KEY' || key in it });

const renew = (view: View, props: Props = {}, children: View[] = []) =>
  createView({ ...view, props: { ...view.props, ...props }, children: [...children] });

/** What React draws on. It keeps the views as plain records, lays them out, and tells of sizes as a phone does. */
export function createScreen({ layOut, device, isIOS, note, callApp }: Options) {
  const root: View = { tag: 0, name: 'root', props: {}, children: [], handle: {} };
  let isLaidOut = true;
  let boxes = new Map<number, Box>();
  let places: Map<number, Place> | undefined;
  const toldBoxes = new Map<number, string>();
  const toldSizes = new WeakMap<View, string>();
  const openWindows = new Set<number>();
  const greeted = new Set<number>();
  let sendEvent: SendEvent = nothing;
  let isWaiting = false;
  let drawnAt = 0;

  const send = (view: View, name: string, detail: object) =>
    sendEvent(view.handle, name, { target: view.tag, ...detail });
  const scrolling = createScrolling({ getBox: layoutOf, send });
  const commands: Record<string, (view: View, ...args: unknown[]) => void> = { ...scrolling.commands };
  const findAt = createHitTest({ isIOS, getBox: layoutOf, getOffset: scrolling.getOffset });

  /** Before anything is scrolled. What React has just drawn can be measured at once. */
  function layoutOf(view?: View) {
    if (!isLaidOut) boxes = layOut(root);
    isLaidOut = true;
    return (view && boxes.get(view.tag)) ?? nowhere;
  }

  /** As a member sees it. */
  function boxOf(view?: View) {
    const box = layoutOf(view);
    const shift = view && scrolling.getShift(view, root);
    return { ...box, y: box.y - (shift ?? 0) };
  }

  function measureInWindow(view: View): [number, number, number, number] {
    const { x, y, width, height } = boxOf(view);
    return [x, y, width, height];
  }

  function measure(view: View, from?: View): [number, number, number, number] {
    const { x, y, width, height } = layoutOf(view);
    return [x - layoutOf(from).x, y - layoutOf(from).y, width, height];
  }

  function tellBox(view: View, parent?: View) {
    if (!view.props.onLayout) return;
    const [x, y, width, height] = measure(view, parent);
    const box = [x, y, width, height].join();
    if (toldBoxes.get(view.tag) === box) return;
    toldBoxes.set(view.tag, box);
    sendEvent(view.handle, 'topLayout', { layout: { x, y, width, height }, target: view.tag });
  }

  function tellWindow(view: View) {
    const isOpen = view.props.visible !== false;
    if (openWindows.has(view.tag) === isOpen) return;
    if (isOpen) openWindows.add(view.tag);
    else openWindows.delete(view.tag);
    sendEvent(view.handle, isOpen ? 'topShow' : 'topDismiss', {});
  }

  function greet(view: View) {
    const greeting = greetings[view.name];
    if (!greeting || greeted.has(view.tag)) return;
    greeted.add(view.tag);
    for (const event of Object.entries(greeting(view, layoutOf(view), device))) sendEvent(view.handle, ...event);
  }

  /** A phone draws no words but those of a text, and React says so in development only. */
  function checkWords({ name, props }: View, parent?: View) {
    if (name !== 'RCTRawText' || isText(parent) || parent?.name === 'RCTVirtualText') return;
    callApp(() => {
      throw new Error(`These words stand outside of any <Text>: "${props.text}"`);
    });
  }

  /** A view that is as it was, in the same size, has nothing new below it. */
  function tell(view: View, parent?: View) {
    tellBox(view, parent);
    const { width, height } = layoutOf(view);
    const size = `${width} ${height}`;
    if (toldSizes.get(view) === size) return;
    toldSizes.set(view, size);
    scrolling.settle(view);
    greet(view);
    checkWords(view, parent);
    if (isWindow(view)) tellWindow(view);
    view.children.forEach(child => tell(child, view));
  }

  function settle() {
    isWaiting = false;
    root.children.forEach(child => tell(child, root));
  }

  /** The interface that React Native's renderer draws through. */
  const uiManager = {
    createNode: (tag: number, name: string, _root: number, props: Props, handle: object) =>
      createView({ tag, name, props: { ...props }, children: [], handle }),
    cloneNode: (view: View) => renew(view, {}, view.children),
    cloneNodeWithNewProps: (view: View, props: Props) => renew(view, props, view.children),
    cloneNodeWithNewChildren: (view: View, children?: View[]) => renew(view, {}, children),
    cloneNodeWithNewChildrenAndProps: (view: View, ...news: [View[], Props] | [Props]) =>
      news.length === 2 ? renew(view, news[1], news[0]) : renew(view, news[0]),
    createChildSet: () => [],
    appendChild(parent: View, child: View) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(_root: number, set: View[]) {
      root.children = set;
      isLaidOut = false;
      places = undefined;
      drawnAt = performance.now();
      if (!isWaiting) setImmediate(settle);
      isWaiting = true;
    },
    registerEventHandler(handler: SendEvent) {
      sendEvent = (...event) => void callApp(() => handler(...event));
    },
    measure: (view: View, answer: Answer) => answer(...measure(view), boxOf(view).x, boxOf(view).y),
    measureInWindow: (view: View, answer: Answer) => answer(...measureInWindow(view)),
    measureLayout: (view: View, to: View, _fail: unknown, answer: Answer) => answer(...measure(view, to)),
    getBoundingClientRect: measureInWindow,
    getRelativeLayoutMetrics: (view: View, to: View) => measure(view, to),
    configureNextLayoutAnimation: (_config: object, done?: () => void) => done?.(),
    findShadowNodeByTag_DEPRECATED: () => null,
    findNodeAtPoint: () => null,
    compareDocumentPosition: () => 0,
    dispatchCommand(view: View, command: string, args: unknown[]) {
      note(`${view.name}.${command}`, args);
      commands[command]?.(view, ...args);
    },
    sendAccessibilityEvent: (view: View, name: string) => note(`ScreenReader.${name}`, [view.props.testID]),
    setNativeProps: nothing,
    setIsJSResponder: nothing,
    startSurface: nothing,
    stopSurface: nothing,
    unstable_DefaultEventPriority: 16,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 5,
    unstable_getCurrentEventPriority: () => 16,
  };

  /** All views on show by their tags, in the order of drawing. */
  const getPlaces = () => (places ??= new Map([...walk(root)].map(place => [place[0].tag, place])));
  const getViews = () => [...getPlaces().values()];

  /** The open window, which takes all touches, or all that is on show. */
  const getFront = () => getViews().findLast(([view]) => isWindow(view))?.[0] ?? root;

  /** A view as it is now, or the nearest one around it, that is of some kind. */
  function closest(view: View | undefined, isWanted: (view: View) => boolean = () => true) {
    let [holder, parent] = (view && getPlaces().get(view.tag)) ?? [];
    while (holder && !isWanted(holder)) [holder, parent] = (parent && getPlaces().get(parent.tag)) ?? [];
    return holder;
  }

  return {
    uiManager,
    /** What views can be told to do, such as "focus". */
    commands,
    boxOf,
    /** All views on show, each with the one that holds it; what is drawn last lies on top. */
    getViews,
    closest,
    /** What a view is scrolled in. */
    scrollerOf: (view?: View) => closest(view, isScroller),
    /** What answers to a touch on a view. */
    listenerOf: (view?: View) => closest(view, it => isField(it) || Boolean(it.props.onStartShouldSetResponder)),
    bringToMiddle(view: View) {
      const scroller = closest(view, scrollsDown);
      if (!scroller) return;
      const [{ y, height }, frame] = [boxOf(view), boxOf(scroller)];
      scrolling.scrollBy(scroller, y + height / 2 - frame.y - frame.height / 2);
    },
    getFront,
    /** What a finger touches there. */
    findAt: (point: Point) => findAt(getFront(), point),
    /** Milliseconds since React last drew. */
    getRest: () => performance.now() - drawnAt,
    send,
  };
}

export type Screen = ReturnType<typeof createScreen>;
