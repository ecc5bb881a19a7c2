import type { BrowserContextOptions, Page } from 'playwright-core';

import { localBackendUrl } from '@/core/config/settings';

import { launchBrowser } from './browser';
import { serveBuild } from './serveBuild';
import { demoAccount } from '../dev/backend/demoAccount';
import { startBackend } from '../dev/backend/server';

const phone: BrowserContextOptions = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };

/** One exported build in a browser, with a backend of its own behind the address that the build knows. */
export async function openBuild(root = 'dist/app') {
  const backend = await startBackend();
  const build = await serveBuild(root);
  const browser = await launchBrowser([
    `--host-resolver-rules=MAP ${new URL(localBackendUrl).host} 127.0.0.1:${backend.port}`,
  ]);
  const problems: string[] = [];

  return {
    backend,
    /** What the pages have complained of on their consoles; a healthy app leaves it empty. */
    problems,
    /** A new visitor's phone. */
    async openPhone(options: BrowserContextOptions = {}, address = '/'): Promise<Page> {
      const context = await browser.newContext({ ...phone, baseURL: build.url, ...options });
      const page = await context.newPage();
      page.on('pageerror', error => problems.push(String(error)));
      page.on('console', message => message.type() === 'error' && problems.push(message.text()));
      await page.goto(address);
      return page;
    },
    async close() {
      await browser.close();
      await Promise.all([build.close(), backend.close()]);
    },
  };
}

/** Signs the demo member in, from the slides. */
export async function signIn(page: Page) {
  await page.getByTestId('signinBtn').click();
  await page.getByTestId('emailInput').fill(demoAccount.email);
  await page.keyboard.press('Enter');
  await page.getByTestId('passwordInput').fill(demoAccount.password);
  await page.keyboard.press('Enter');
  await page.getByTestId('servicePausedNotice').waitFor();
}

export type OpenBuild = Awaited<ReturnType<typeof openBuild>>;
