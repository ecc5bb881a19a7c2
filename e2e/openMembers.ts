import { openBuild, type OpenBuild } from './openApp';

/** What the members' root offers to the browser's console. */
export type Members = {
  routes: string[];
  navigationService: {
    navigate(name: string, params?: object, options?: object): void;
    goBack(): void;
    getCurrentRouteName(): string;
  };
};

/** The members' area on a phone, signed in as the demo member. */
export async function openMembers() {
  const app = await openBuild('dist/members');
  return { app, page: await openPhoneOf(app) };
}

/** Another phone, and on it another member, by name. */
export async function openPhoneOf(app: OpenBuild, name?: string) {
  const page = await app.openPhone({}, name && `/?as=${name}`);
  await page.getByTestId('customTabBar').waitFor();
  return page;
}
