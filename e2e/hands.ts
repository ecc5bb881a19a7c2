import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from 'playwright-core';

// How browser tests work a phone: they see and press what a member would, since other screens lie hidden below. A press
// waits by itself until its target has arrived.

export const seen = (phone: Page, words: string | RegExp) =>
  phone.getByText(words, { exact: true }).filter({ visible: true }).last();

export const part = (phone: Page, testId: string | RegExp) =>
  phone.getByTestId(testId).filter({ visible: true }).last();

/** A member waits until what arrives takes presses. Left to itself, the browser would scroll the target about meanwhile. */
export async function tap(target: Locator) {
  await eventually(() => target.scrollIntoViewIfNeeded()); // which fails for what is just drawn anew
  const arrival = target.click({ scroll: 'none', trial: true, timeout: 2000 });
  // What lies behind a bar would never take it.
  await arrival.catch(() => target.evaluate(element => element.scrollIntoView({ block: 'center' })));
  await target.click({ scroll: 'none' });
}

/** A button that is busy or off takes no press, and its words alone don't say so. */
export const press = (phone: Page, words: string | RegExp) =>
  tap(seen(phone, words).and(phone.locator(':not([aria-disabled=true] *)')));

export const pressPart = (phone: Page, testId: string | RegExp) => tap(part(phone, testId));

const PATIENCE = 30_000;

/** Asks until there is an answer, and hands it over: what the backend holds comes later than what the phone shows. */
export async function until<Found>(
  find: () => Found | false | undefined | Promise<Found | false | undefined>,
): Promise<Found> {
  const end = performance.now() + PATIENCE;
  while (performance.now() < end) {
    const found = await find();
    if (found) return found;
    await wait(50);
  }
  throw new Error(`Waited in vain until ${find}`);
}

/** Expects something as soon as it can hold. */
export async function eventually(expectation: () => void | Promise<void>) {
  const holds = async () => {
    try {
      await expectation();
      return true;
    } catch {
      return false;
    }
  };
  await until(holds).catch(expectation);
}

/** A switch tells only once it has arrived. */
export async function flip(toggle: Locator) {
  const readState = () => toggle.getAttribute('aria-checked');
  const before = await readState();
  await tap(toggle);
  await until(async () => (await readState()) !== before);
}

/** The second tap comes when the eye has not yet seen what the first has done; the page times it, however busy it is. */
export async function tapTwice(target: Locator) {
  await target.click({ trial: true }); // it has arrived
  await target.evaluate(async element => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const hit = () =>
      document.elementFromPoint(x + width / 2, y + height / 2)?.dispatchEvent(new MouseEvent('click', bubbling));
    const bubbling = { bubbles: true, cancelable: true };
    hit();
    await new Promise(resolve => setTimeout(resolve, 200));
    hit();
  });
}

/** With a finger, from below the header: what is there loads anew. */
export async function pullDown(phone: Page) {
  const touchscreen = await phone.context().newCDPSession(phone);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...heights: number[]) =>
    touchscreen.send('Input.dispatchTouchEvent', { type, touchPoints: heights.map(y => ({ x: 200, y })) });
  await touch('touchStart', 120);
  for (let y = 140; y <= 400; y += 20) await touch('touchMove', y);
  await touch('touchEnd');
  await touchscreen.detach();
}

/** The member looks at another app, or returns. */
export const turnTo = (phone: Page, state: 'hidden' | 'visible') =>
  phone.evaluate(visibility => {
    Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** Keeps the next request to a path on its way until the test lets it go. */
export async function hold(phone: Page, path: string) {
  let tellSent = () => {};
  let letGo = () => {};
  const isSent = new Promise<void>(resolve => (tellSent = resolve));
  const isFree = new Promise<void>(resolve => (letGo = resolve));
  let isNext = true;
  // The route stays for good: while the last one of a page goes, Playwright loses the answers that come.
  await phone.route(
    url => url.pathname.startsWith(path),
    async route => {
      if (isNext) {
        isNext = false;
        tellSent();
        await isFree;
      }
      await route.continue().catch(() => {}); // the app may have given it up
    },
  );
  return { isSent, letGo };
}
