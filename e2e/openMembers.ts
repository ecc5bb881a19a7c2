import type { Page } from 'playwright-core';

import { openBuild, type OpenBuild } from './openApp';

/** What the members' root offers to the browser's console. */
export type Members = {
  routes: string[];
  navigationService: {
    navigate(name: string, params?: object, options?: object): void;
    goBack(): void;
    getCurrentRouteName(): string;
    getCurrentRouteName(options: { withParams: true }): { name: string; params?: object };
  };
};

/** The members' area on a phone, signed in as the demo member. */
export async function openMembers() {
  const app = await openBuild('dist/members');
  try {
    return { app, page: await openPhoneOf(app) };
  } catch (error) {
    await app.close(); // The test never gets it, and would not end.
    throw error;
  }
}

/** Another phone, and on it another member, by name; "nobody" is a visitor. */
export async function openPhoneOf(app: OpenBuild, name?: string) {
  const page = await app.openPhone({}, name && `/?as=${name}`);
  await page.getByTestId(name === 'nobody' ? 'signupBtn' : 'customTabBar').waitFor();
  return page;
}

declare const globalThis: Members;

export const openRoute = (phone: Page, name: string, params: object = {}) =>
  phone.evaluate(([route, given]) => globalThis.navigationService.navigate(route, given), [name, params] as const);

/** The route on show. */
export const getRoute = (phone: Page) =>
  phone.evaluate(() => globalThis.navigationService.getCurrentRouteName({ withParams: true }));

export const goBack = (phone: Page) => phone.evaluate(() => globalThis.navigationService.goBack());
