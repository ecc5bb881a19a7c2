import type { CDPSession, Page } from 'playwright-core';

import { tap } from './hands';
import type { OpenBuild } from './openApp';
import { openMembers, openRoute } from './openMembers';
import { getClip, getPicture } from '../dev/backend/world/pictures';

let app: OpenBuild;
let page: Page;
let touchscreen: CDPSession;
beforeAll(async () => {
  ({ app, page } = await openMembers());
  touchscreen = await page.context().newCDPSession(page);
});
afterAll(() => app.close());

type Finger = [x: number, y: number];

const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', fingers: Finger[]) =>
  touchscreen.send('Input.dispatchTouchEvent', { type, touchPoints: fingers.map(([x, y], id) => ({ x, y, id })) });

/** Each finger moves from its first place to its second. */
async function move(...ways: [from: Finger, to: Finger][]) {
  await touch(
    'touchStart',
    ways.map(([from]) => from),
  );
  for (let part = 0.1; part < 1.05; part += 0.1) {
    await touch(
      'touchMove',
      ways.map(([[x, y], [toX, toY]]) => [x + part * (toX - x), y + part * (toY - y)]),
    );
  }
  await touch('touchEnd', []);
}

/** Where a picture stands once nothing moves any more. */
async function readPlace(name: string) {
  const picture = page.locator(`img[src*="${name}"]`).last();
  await picture.evaluate(async element => {
    const read = () => JSON.stringify(element.getBoundingClientRect());
    let last = '';
    while (last !== read()) {
      last = read();
      await new Promise(resolve => setTimeout(resolve, 100));
    }
  });
  const { x = NaN, width = NaN } = (await picture.boundingBox()) ?? {};
  return { x: Math.round(x), width: Math.round(width) };
}

const whole = { x: 0, width: 390 };

it('turns the pages of a gallery, but not while a picture is enlarged', async () => {
  const medias = [getPicture('city'), getPicture('park')];
  await openRoute(page, 'MediaGalleryModal', { medias, initialSlide: 0, transition: { fade: true } });
  expect(await readPlace('city')).toEqual(whole);
  await page.locator('img[src*="city"]').last().click({ trial: true }); // The screen takes no touches while it opens.

  await move(
    [
      [150, 400],
      [40, 350],
    ],
    [
      [240, 440],
      [350, 490],
    ],
  );
  const { width } = await readPlace('city');
  expect(width).toBeGreaterThan(500);
  await move([
    [380, 420],
    [10, 420],
  ]);
  await move([
    [380, 420],
    [10, 420],
  ]);
  expect(await readPlace('city')).toEqual({ x: 390 - width, width });

  await page.touchscreen.tap(200, 420);
  await page.touchscreen.tap(200, 420);
  expect(await readPlace('city')).toEqual(whole);
  await move([
    [380, 420],
    [10, 420],
  ]);
  expect(await readPlace('park')).toEqual(whole);
  await tap(page.getByRole('button', { name: 'Close' }));
});

it('plays a video only while nothing lies over it', async () => {
  const isPaused = (paused: boolean) =>
    page.waitForFunction(wanted => document.querySelector('video')?.paused === wanted, paused);
  await openRoute(page, 'PostVideoModal', { media: getClip('travel') });
  await isPaused(false);
  await openRoute(page, 'MediaModal', { mediaUri: getPicture('city').url });
  await isPaused(true);
  await tap(page.getByRole('button', { name: 'Close' }).last());
  await isPaused(false);
});
