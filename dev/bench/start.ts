import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { BrowserContext } from 'playwright-core';

import { localBackendUrl } from '@/core/config/settings';

import { launchProfile } from '../../e2e/browser';
import { serveBuild } from '../../e2e/serveBuild';
import { startBackend } from '../backend/server';
import { exportRoot } from '../exportRoot';
import type { Result } from './measure';

/** Roots in this folder, the app itself among them, and what their first screen is known by. */
const roots = [
  { root: '', testID: 'signupBtn' },
  { root: 'bench/emptyRoot', testID: 'emptyRoot' },
  { root: 'bench/emptyScreen', testID: 'emptyScreen' },
];

/** A phone runs compiled code. A browser keeps what it has compiled after some starts. */
const WARM_UPS = 5;
const ROUNDS = 15;

/** Milliseconds from the call of a page until the frame that shows its first screen. */
async function start(browser: BrowserContext, url: string, testID: string): Promise<number> {
  const page = await browser.newPage();
  await page.addInitScript(id => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(`[data-testid="${id}"]`)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => performance.mark('shown')));
    });
    observer.observe(document, { childList: true, subtree: true });
  }, testID);
  await page.goto(url);
  const shown = await page.waitForFunction(() => performance.getEntriesByName('shown')[0]?.startTime);
  const time = await shown.jsonValue();
  await page.close();
  return time ?? Infinity;
}

/** The quickest quarter of the rounds, which nothing else on the machine has disturbed. */
const typical = (times: number[]) => times.sort((one, other) => one - other)[Math.floor(times.length / 4)] ?? Infinity;

/**
 * What a visitor waits for, by turns with an empty page of React Native and with an empty screen in the navigation
 * library, which takes twice as long as that page.
 */
export async function measureStart(): Promise<Result[]> {
  const builds = roots.map(({ root }) => exportRoot(root));
  const servers = await Promise.all(builds.map(({ folder }) => serveBuild(folder)));
  const backend = await startBackend();
  const profile = mkdtempSync(path.join(tmpdir(), 'browser-'));
  const browser = await launchProfile(profile, [
    `--host-resolver-rules=MAP ${new URL(localBackendUrl).host} 127.0.0.1:${backend.port}`,
  ]);

  const times = roots.map((): number[] => []);
  for (let round = -WARM_UPS; round < ROUNDS; round += 1) {
    for (const [index, { testID }] of roots.entries()) {
      const time = await start(browser, servers[index]?.url ?? '', testID);
      if (round >= 0) times[index]?.push(time);
      // Compiled code is written once a page has come to rest.
      else await new Promise(resolve => setTimeout(resolve, 1000));
    }
  }

  await browser.close();
  await Promise.all([backend.close(), ...servers.map(server => server.close())]);
  builds.forEach(build => build.remove());
  rmSync(profile, { recursive: true });

  const [app = 0, emptyRoot = 0, emptyScreen = 0] = times.map(typical);
  return [
    { name: 'start, against an empty screen in a navigator', value: app / emptyScreen, limit: 2, unit: 'times' },
    { name: 'start, against an empty root', value: app / emptyRoot, limit: 1.5, unit: 'times' },
  ];
}
