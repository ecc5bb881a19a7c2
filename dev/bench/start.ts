import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import type { BrowserContext, Page } from 'playwright-core';

import { localBackendUrl } from '@/core/config/settings';

import { launchProfile } from '../../e2e/browser';
import { signIn } from '../../e2e/openApp';
import { serveBuild } from '../../e2e/serveBuild';
import { startBackend, type Backend } from '../backend/server';
import { exportRoot } from '../exportRoot';
import type { Result } from './measure';

/** A phone runs compiled code. A browser keeps what it has compiled after some starts, once a page has come to rest. */
const WARM_UPS = 5;
const REST = 1000;

const SHOWN = 'first screen after';

/** A page that tells when the frame is on show that first holds the test id. */
async function openTab(browser: BrowserContext, testID: string): Promise<Page> {
  const page = await browser.newPage();
  await page.addInitScript(
    ({ id, message }) => {
      const observer = new MutationObserver(() => {
        if (!document.querySelector(`[data-testid="${id}"]`)) return;
        observer.disconnect();
        const tell = { priority: 'user-blocking' as const }; // before anything that the app does next
        requestAnimationFrame(() => void scheduler.postTask(() => console.debug(message, performance.now()), tell));
      });
      observer.observe(document, { childList: true, subtree: true });
    },
    { id: testID, message: SHOWN },
  );
  return page;
}

/** Milliseconds from the call of the page on, by the page's own clock. */
async function timeFirstScreen(page: Page, call: () => Promise<unknown>): Promise<number> {
  const told = page.waitForEvent('console', message => message.text().startsWith(SHOWN));
  await call();
  return Number((await told).text().slice(SHOWN.length));
}

/** The quickest quarter of the rounds, which nothing else on the machine has disturbed. */
const typical = (times: number[]) => times.sort((one, other) => one - other)[Math.floor(times.length / 4)] ?? Infinity;

/** The builds start by turns, so that a slow moment strikes all of them. */
async function timeVisitors(browser: BrowserContext, builds: { url: string; testID: string }[]): Promise<number[]> {
  const times = builds.map((): number[] => []);
  for (let round = -WARM_UPS; round < 20; round += 1) {
    for (const [index, { url, testID }] of builds.entries()) {
      const page = await openTab(browser, testID);
      const time = await timeFirstScreen(page, () => page.goto(url));
      if (round < 0) await delay(REST);
      else times[index]?.push(time);
      await page.close();
    }
  }
  return times.map(typical);
}

/** The start of a stored member, with each answer of the server as late as given. */
async function timeMember(browser: BrowserContext, url: string, backend: Backend, latency: number): Promise<number> {
  const page = await openTab(browser, 'servicePausedNotice');
  await page.goto(url);
  await signIn(page);
  backend.trouble({ path: '/v1', delay: latency });
  const times: number[] = [];
  for (let round = -WARM_UPS; round < 8; round += 1) {
    const time = await timeFirstScreen(page, () => page.reload());
    await delay(REST);
    if (round >= 0) times.push(time);
  }
  backend.calm();
  await page.close();
  return typical(times);
}

/** What visitors wait for, against an empty page of React Native, and members on a slow and on a dead network. */
export async function measureStart(): Promise<Result[]> {
  const builds = [exportRoot(''), exportRoot('bench/emptyRoot')] as const;
  const [app, emptyRoot] = await Promise.all([serveBuild(builds[0].folder), serveBuild(builds[1].folder)]);
  const backend = await startBackend();
  const profile = mkdtempSync(path.join(tmpdir(), 'browser-'));
  const browser = await launchProfile(profile, [
    `--host-resolver-rules=MAP ${new URL(localBackendUrl).host} 127.0.0.1:${backend.port}`,
  ]);

  const [visitor = Infinity, empty = 0] = await timeVisitors(browser, [
    { url: app.url, testID: 'firstPicture' },
    { url: emptyRoot.url, testID: 'emptyRoot' },
  ]);
  const onSlowNetwork = await timeMember(browser, app.url, backend, 300);
  const onDeadNetwork = await timeMember(browser, app.url, backend, 5000);

  await browser.close();
  await Promise.all([backend.close(), app.close(), emptyRoot.close()]);
  builds.forEach(build => build.remove());
  rmSync(profile, { recursive: true });

  return [
    { name: 'start of a visitor, against an empty root', value: visitor / empty, limit: 1.5, unit: 'times' },
    { name: 'start of a member, each answer taking 300 ms', value: onSlowNetwork, limit: 600, unit: 'ms' },
    { name: 'start of a member, no answer at all', value: onDeadNetwork, limit: 1000, unit: 'ms' },
  ];
}
