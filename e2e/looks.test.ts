import axe from 'axe-core';
import type { Page } from 'playwright-core';

import { openBuild, type OpenBuild } from './openApp';
import { openPhoneOf, openRoute, type Members } from './openMembers';
import { openings } from './phones/openings';
import type { Openings } from './phones/openings/types';
import { memberId } from '../dev/backend/world/members';
import { postId } from '../dev/backend/world/posts';

let app: OpenBuild;
beforeAll(async () => {
  app = await openBuild('dist/members');
});
afterAll(() => app.close());

declare const globalThis: Members & { axe: typeof axe };

/** Waits until nothing on the page has changed for a moment, or for as long as a member would. */
const rest = (phone: Page) =>
  phone.evaluate(
    () =>
      new Promise<void>(resolve => {
        const end = () => {
          observer.disconnect();
          resolve();
        };
        let calm = setTimeout(end, 300);
        const observer = new MutationObserver(() => {
          clearTimeout(calm);
          calm = setTimeout(end, 300);
        });
        observer.observe(document.body, { childList: true, subtree: true, characterData: true });
        setTimeout(end, 3000);
      }),
  );

/** What stands out of the window where nothing scrolls to it. */
const findOutside = (phone: Page) =>
  phone.evaluate(() => {
    const isReached = (element: Element): boolean => {
      const { overflowX } = getComputedStyle(element);
      if (overflowX === 'auto' || overflowX === 'scroll') return true;
      return element.parentElement ? isReached(element.parentElement) : false;
    };
    return [...document.querySelectorAll('[dir="auto"], input, textarea, [role="button"]')]
      .filter(element => {
        const { left, right, width, height } = element.getBoundingClientRect();
        const isOutside = right > document.documentElement.clientWidth + 1 || left < -1;
        return width > 0 && height > 0 && isOutside && element.checkVisibility({ opacityProperty: true });
      })
      .filter(element => !element.parentElement || !isReached(element.parentElement))
      .map(element => `outside: ${element.textContent || element.outerHTML.slice(0, 80)}`);
  });

/** Rows that one can swipe on after the last thing in them has left the window. */
const findEmptyEnds = (phone: Page) =>
  phone.evaluate(() =>
    [...document.querySelectorAll('div')]
      .filter(row => row.scrollWidth > row.clientWidth && getComputedStyle(row).overflowX === 'auto')
      .filter(row => {
        const things = [...row.querySelectorAll('img, svg, [dir]')].map(thing => thing.getBoundingClientRect());
        const [first, last] = [
          Math.min(...things.map(({ left }) => left)),
          Math.max(...things.map(({ right }) => right)),
        ];
        return row.scrollWidth - (last - first) > row.clientWidth;
      })
      .map(row => `an empty end: ${row.textContent.slice(0, 80)}`),
  );

/**
 * Whoever talks to the phone says what they see, so a button's name holds the words on it. Numbers may be words there,
 * and initials stand for a picture.
 */
const findUnnamedWords = (phone: Page) =>
  phone.evaluate(() =>
    [...document.querySelectorAll('button[aria-label]')].flatMap(button =>
      [...button.querySelectorAll(':not([aria-hidden=true], [aria-hidden=true] *)')]
        .filter(part => part.checkVisibility())
        .flatMap(({ childNodes }) => [...childNodes].filter(({ nodeType }) => nodeType === Node.TEXT_NODE))
        .map(({ textContent }) => textContent?.replace(/\p{Bidi_Control}/gu, '').trim() ?? '')
        .filter(words => /\p{L}{3}/u.test(words) && !button.ariaLabel?.includes(words))
        .map(words => `"${button.ariaLabel}" doesn't say "${words}"`),
    ),
  );

/**
 * The colours are the brand's own, so their contrast isn't asked about. Axe takes two lines on a button for one word, and
 * misses it in the name; frames are only the browser's stand-in for a phone's web view. A list without buttons is reached
 * by Chromium's keyboard all the same.
 */
const findBrokenRules = (phone: Page) =>
  phone.evaluate(
    async unasked => {
      const { violations } = await globalThis.axe.run(document, {
        runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
        rules: Object.fromEntries(unasked.map(rule => [rule, { enabled: false }])),
        resultTypes: ['violations'],
      });
      return violations.flatMap(({ id, nodes }) =>
        nodes.map(({ html }) => `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200)}`),
      );
    },
    ['color-contrast', 'label-content-name-mismatch', 'frame-title', 'scrollable-region-focusable'],
  );

/** Nothing is done on the screens, so whoever waits for their work can be anybody. */
const open = (phone: Page, name: string, params: object) =>
  phone.evaluate(
    ([route, given]) => {
      const revive = (_: string, value: unknown) => (value === 'callback' ? () => {} : value);
      globalThis.navigationService.navigate(route, JSON.parse(given, revive) as object);
    },
    [name, JSON.stringify(params, (_, value: unknown) => (typeof value === 'function' ? 'callback' : value))] as const,
  );

/** Opens every screen there is, on some phones side by side, and tells what is wrong on each. */
async function walk(openPhone: () => Promise<Page>) {
  const phones = await Promise.all(Array.from({ length: 4 }, openPhone));
  const troubles: Record<string, string[]> = {};
  const rooms = await phones[0]!.evaluate(() => globalThis.routes);
  const walkAlone = async (phone: Page) => {
    await phone.evaluate(axe.source);
    for (let name = rooms.pop(); name !== undefined; name = rooms.pop()) {
      for (const params of openings[name as keyof Openings] ?? [{}]) {
        await open(phone, name, params);
        await rest(phone);
        const look = async () =>
          (
            await Promise.all([findOutside, findEmptyEnds, findUnnamedWords, findBrokenRules].map(find => find(phone)))
          ).flat();
        let found = await look();
        // What was only on its way is in its place at one of the next looks.
        for (let looks = 0; found.length > 0 && looks < 4; looks += 1)
          found = await phone.waitForTimeout(600).then(look);
        if (found.length > 0) troubles[name] = [...new Set([...(troubles[name] ?? []), ...found])];
        await phone.evaluate(() => globalThis.navigationService.goBack());
      }
    }
    await phone.context().close();
  };
  await Promise.all(phones.map(walkAlone));
  return troubles;
}

it('has room for every screen, and names for whoever hears it', async () => {
  expect(await walk(() => openPhoneOf(app))).toEqual({});
}, 300_000);

it('does so on a narrow phone that reads from right to left', async () => {
  const dana = app.backend.world.members.get(memberId('dana'));
  if (dana) dana.settings.language = 'he';
  const openNarrow = async () => {
    const phone = await app.openPhone({ viewport: { width: 320, height: 640 } }, '/?as=dana');
    await phone.getByTestId('customTabBar').waitFor();
    return phone;
  };
  expect(await walk(openNarrow)).toEqual({});
}, 300_000);

it('fades what lies above the button of a deal from side to side', async () => {
  const phone = await openPhoneOf(app);
  await openRoute(phone, 'Post', { entityId: postId('book-deal') });
  const fade = phone.locator('img[src*=gradient_pale_grey_two]').filter({ visible: true });
  expect((await fade.boundingBox())?.width).toBe(phone.viewportSize()?.width);
  await phone.context().close();
});
