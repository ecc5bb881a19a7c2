import { openBuild } from './openApp';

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
  const page = await app.openPhone();
  await page.getByTestId('customTabBar').waitFor();
  return { app, page };
}
