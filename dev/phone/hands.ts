import { setTimeout as pause } from 'node:timers/promises';

import type { Device } from './devices';
import type { Screen } from './screen';
import type { Alert } from './system/alerts';
import { isField, isWindow, type View } from './views';

/** Milliseconds. */
const TOUCH = 140;
const PATIENCE = 10_000;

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
};

/** What a member does with a phone. Views are found by test id, name or text; the last one, which lies on top. */
export function createHands({ device, screen, alerts, isIOS, raise, swipeBack, rest }: Options) {
  // Android's stands on the system's bar, an iPhone's reaches to the edge.
  const { size, insets, keyboardHeight } = device;
  const keyboardTop = size.height - keyboardHeight - (isIOS ? 0 : insets.bottom);
  let focused: View | undefined;
  let eventCount = 0;

  const look = (what: string) =>
    screen.getViews().findLast(([{ props }]) => [props.testID, props.text, props.accessibilityLabel].includes(what));

  function find(what: string) {
    const found = look(what);
    if (!found) throw new Error(`Nothing on show is called "${what}"`);
    return found;
  }

  /** Some things come only after others have come to rest. */
  async function waitFor(what: string) {
    const end = performance.now() + PATIENCE;
    while (!look(what) && performance.now() < end) await rest();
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
    const isKeyboardOpen = leaveField();
    focused = view;
    screen.send(view, 'topFocus', { text: view.props.text ?? '', eventCount });
    if (!isKeyboardOpen) moveKeyboard('Show');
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

  async function touch(view: View) {
    const { x, y, width, height } = screen.boxOf(view);
    const finger = {
      identifier: 0,
      target: view.tag,
      pageX: x + width / 2,
      pageY: y + height / 2,
      locationX: width / 2,
      locationY: height / 2,
      timestamp: performance.now(),
    };
    screen.send(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] });
    await pause(TOUCH);
    screen.send(view, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] });
    if (isField(view)) focus(view);
  }

  return {
    find,
    keyboardTop,
    isShown: (what: string) => look(what) !== undefined,
    async press(what: string) {
      await rest();
      const alert = alerts.at(-1);
      if (alert) return answerAlert(alert, what);
      const [view, parent] = await waitFor(what);
      // The words of a text are no view of their own.
      await touch(view.name === 'RCTRawText' && parent ? parent : view);
    },
    /** Writes the whole text into a field at once. */
    async type(what: string, text: string) {
      await rest();
      const [field] = await waitFor(what);
      focus(field);
      await pause(20);
      const selection = { start: text.length, end: text.length };
      eventCount += 1;
      screen.send(field, 'topChange', { text, eventCount, selection });
      screen.send(field, 'topSelectionChange', { selection });
    },
    /** The keyboard's own button, "Next" or "Done". */
    async submit() {
      await rest();
      if (focused) screen.send(focused, 'topSubmitEditing', { text: focused.props.text ?? '', eventCount });
    },
    /** Android's back button, of which only an open window hears, or an iPhone's way back. */
    async back() {
      await rest();
      if (alerts.length > 0) return void alerts.pop();
      const top = screen.getViews().findLast(([view]) => isWindow(view));
      if (top) screen.send(top[0], 'topRequestClose', {});
      else if (isIOS) swipeBack();
      else raise('hardwareBackPress');
    },
  };
}
