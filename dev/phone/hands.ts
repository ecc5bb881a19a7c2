import { setTimeout as pause } from 'node:timers/promises';

import type { Device } from './devices';
import { createFinger } from './finger';
import type { Point } from './hitTest';
import type { Screen } from './screen';
import type { Alert } from './system/alerts';
import { isField, isWindow, type View } from './views';

/** Milliseconds. */
const PATIENCE = 10_000;
const HASTE = 100;
/** What moves, and what takes the touches meanwhile, is gone after so many, however busy the machine is. */
const LOOKS = 200;

type Options = {
  device: Device;
  screen: Screen;
  alerts: Alert[];
  isIOS: boolean;
  raise: (event: string, detail?: unknown) => void;
  /** Moves the screen away, if it lets a finger do so that comes from an iPhone's edge. */
  swipeBack: () => void;
  /** Nobody touches what is still on its way. */
  rest: () => Promise<void>;
  /** All else goes by more quickly. */
  inRealTime: (run: () => Promise<void>) => Promise<void>;
};

/** What a member does with a phone. Views are found by test id, name or text; the last one, which lies on top. */
export function createHands({ device, screen, alerts, isIOS, raise, swipeBack, rest, inRealTime }: Options) {
  // Android's stands on the system's bar, an iPhone's reaches to the edge.
  const { size, insets, keyboardHeight } = device;
  const keyboardTop = size.height - keyboardHeight - (isIOS ? 0 : insets.bottom);
  let focused: View | undefined;
  let eventCount = 0;

  /** It goes while a window lies over its field. */
  const isKeyboardOpen = () => screen.closest(focused, ({ tag }) => tag === screen.getFront().tag) !== undefined;
  const finger = createFinger({ screen, isUnderKeyboard: ({ y }) => y >= keyboardTop && isKeyboardOpen(), inRealTime });

  const findAll = (what: string) =>
    screen
      .getViews()
      .filter(([{ props }]) => [props.testID, props.text, props.accessibilityLabel].includes(what))
      // The words of a text are no view of their own.
      .map(([view, parent]) => (view.name === 'RCTRawText' && parent ? parent : view));

  function find(what: string) {
    const found = findAll(what).at(-1);
    if (!found) throw new Error(`Nothing on show is called "${what}"`);
    return found;
  }

  /** Some things come only after others have come to rest. */
  async function waitFor(what: string) {
    const end = performance.now() + PATIENCE;
    while (findAll(what).length === 0 && performance.now() < end) await rest();
    return find(what);
  }

  /** iPhones tell of the keyboard before and after it moves, Android phones after. */
  function moveKeyboard(name: 'Show' | 'Hide') {
    const height = name === 'Show' ? keyboardHeight : 0;
    const screenY = name === 'Show' ? keyboardTop : size.height;
    const endCoordinates = { screenX: 0, screenY, width: size.width, height };
    const times = isIOS ? ['WillChangeFrame', `Will${name}`, 'DidChangeFrame', `Did${name}`] : [`Did${name}`];
    for (const time of times) {
      raise(`keyboard${time}`, {
        endCoordinates,
        duration: isIOS ? 250 : 0,
        easing: 'keyboard',
        isEventFromThisApp: true,
      });
    }
  }

  function leaveField() {
    const left = focused;
    focused = undefined;
    if (!left) return false;
    const detail = { text: left.props.text ?? '', eventCount };
    for (const event of ['topEndEditing', 'topBlur']) screen.send(left, event, detail);
    return true;
  }

  function focus(view: View) {
    if (focused?.tag === view.tag) return;
    const hasLeftOther = leaveField();
    focused = view;
    screen.send(view, 'topFocus', { text: view.props.text ?? '', eventCount });
    if (!hasLeftOther) moveKeyboard('Show');
  }

  function blur() {
    if (leaveField()) moveKeyboard('Hide');
  }

  Object.assign(screen.commands, { focus, blur });

  function answerAlert(alert: Alert, text: string) {
    const button = alert.buttons.find(each => each.text === text);
    if (!button) throw new Error(`An alert lies over "${text}": ${alert.title} ${alert.message}`);
    alerts.pop();
    button.choose();
  }

  /** Nobody touches what is still on its way. A field that has gone takes the keyboard along. */
  async function prepare() {
    await rest();
    if (!focused || screen.closest(focused)) return;
    focused = undefined;
    moveKeyboard('Hide');
    await rest();
  }

  /** What was named may have to be scrolled into sight, or something may lie over it for a moment. */
  async function reach(what: string) {
    const aim = () => findAll(what).map(finger.aimAt).findLast(Boolean);
    await waitFor(what);
    if (!aim()) screen.bringToMiddle(find(what));
    for (let looks = 0; looks < LOOKS && !aim(); looks += 1) await pause(10);
    const view = aim();
    if (!view) throw new Error(`In place of "${what}" a finger finds ${finger.findObstacle(find(what))}`);
    return view;
  }

  async function touch(view: View, point?: Point) {
    await finger.touch(view, point);
    if (isField(view)) focus(view);
  }

  return {
    find,
    findObstacle: finger.findObstacle,
    keyboardTop,
    isKeyboardOpen,
    isShown: (what: string) => findAll(what).length > 0,
    async press(what: string) {
      await prepare();
      const alert = alerts.at(-1);
      if (alert) return answerAlert(alert, what);
      await touch(await reach(what));
    },
    /** The second tap comes in haste, on whatever the first one has brought to that place. */
    async pressTwice(what: string) {
      await prepare();
      const view = await reach(what);
      const point = finger.middleOf(view);
      const first = screen.listenerOf(view)?.tag;
      await inRealTime(async () => {
        await touch(view);
        const end = performance.now() + PATIENCE;
        while (screen.listenerOf(finger.findAt(point))?.tag === first) {
          if (performance.now() > end) throw new Error(`Nothing has come in place of "${what}"`);
          await pause(5);
        }
        await pause(HASTE);
        const found = finger.findAt(point);
        if (found) await touch(found, point);
      });
    },
    /** Writes the whole text into a field at once. */
    async type(what: string, text: string) {
      await prepare();
      const field = await reach(what);
      if (field.tag !== focused?.tag) await touch(field);
      await pause(20);
      const selection = { start: text.length, end: text.length };
      eventCount += 1;
      screen.send(field, 'topChange', { text, eventCount, selection });
      screen.send(field, 'topSelectionChange', { selection });
    },
    /** The keyboard's own button, "Next" or "Done". */
    async submit() {
      await prepare();
      if (focused) screen.send(focused, 'topSubmitEditing', { text: focused.props.text ?? '', eventCount });
    },
    /** Android's back button, of which only an open window hears, or an iPhone's way back. */
    async back() {
      await prepare();
      if (alerts.length > 0) return void alerts.pop();
      const front = screen.getFront();
      if (isWindow(front)) screen.send(front, 'topRequestClose', {});
      else if (isIOS) swipeBack();
      else raise('hardwareBackPress');
    },
  };
}
