import type { BrowserContextOptions, Page } from 'playwright-core';

import { de } from '@/i18n/catalogs/de';
import { he } from '@/i18n/catalogs/he';

import { press, pressPart, tap } from './hands';
import { openBuild, type OpenBuild } from './openApp';
import { chooseCountry, fillSignUp, joinVardum, tellCountries } from './wizard';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  app = await openBuild();
});
afterAll(() => app.close());

const openPhone = async (options?: BrowserContextOptions) => {
  page = await app.openPhone(options);
};
afterEach(async () => {
  await page.context().close();
  app.backend.calm();
  expect(app.problems.splice(0).filter(problem => !problem.startsWith('Failed to load'))).toEqual([]);
});

const findMember = (address: string) => [...app.backend.world.members.values()].find(({ email }) => email === address);

/** The next answers from there never come. */
const silence = (path: string, times = 1) => app.backend.trouble({ path: `/v1${path}`, delay: 60_000, times });

it.each([
  ['he-IL', 'ארה"ב', 'ארה"ב', 'us'],
  ['de-DE', 'frankr', 'Frankreich', 'fr'],
  ['en-US', 'Etats-Unis ', 'États-Unis', 'us'],
])('finds a country on a phone in %s by "%s"', async (locale, query, name, alpha2) => {
  await openPhone({ locale });
  await pressPart(page, 'signupBtn');
  await pressPart(page, 'signupDestinationButton');
  await page.getByTestId('searchCountryInput').fill(query);
  const first = page.getByTestId('searchCountryItem-0');
  await first.filter({ hasText: name }).waitFor();
  expect(await first.locator('img').getAttribute('src')).toContain(`/${alpha2}.png`);
});

it('speaks on in the language of the phone, and then in the one that is chosen', async () => {
  await openPhone({ locale: 'he-IL' });
  const isSaid = (text = '') => page.getByText(text.replace('\n', ' ')).last().waitFor();
  await tellCountries(page, 'גרמניה', 'ישראל');
  await joinVardum(page);
  await page.getByTestId('signUpContinueWithEmailBtn').waitFor();
  await pressPart(page, 'goBackButton');
  await isSaid(he.onboarding?.set_user_nationality?.title);

  await pressPart(page, 'languageButton');
  await pressPart(page, 'language-de');
  await isSaid(de.onboarding?.set_user_nationality?.title);
  for (const way of ['back', 'restart']) {
    await joinVardum(page);
    await page.getByTestId('signUpContinueWithEmailBtn').waitFor();
    await (way === 'back' ? pressPart(page, 'goBackButton') : page.reload());
    await page.getByTestId('signUpContinueWithEmailBtn').waitFor({ state: 'detached' });
    // The only group of Syrians would be spoken to in Arabic.
    await chooseCountry(page, 'Origin', 'Israel');
    await chooseCountry(page, 'Origin', 'Syrien');
    await isSaid(de.onboarding?.set_user_nationality?.title);
  }
});

it('leads on whoever has an account, but has never been told', async () => {
  await openPhone();
  await tellCountries(page, 'Germany', 'Israel');
  await joinVardum(page);
  await fillSignUp(page, 'lost@example.com');
  const submit = page.getByTestId('signupSubmitBtn');
  app.backend.trouble({ path: '/v1/auth/signup', lose: true, times: 1 });
  await tap(submit);
  await tap(page.getByRole('alertdialog').getByRole('button'));
  await tap(submit);
  await pressPart(page, 'signupSignInLink');
  await page.getByTestId('passwordInput').fill('welcome1');
  await page.keyboard.press('Enter');
  await joinVardum(page);
  await page.getByTestId('signupSetGenderSubmitButton').waitFor();
  expect(findMember('lost@example.com')).toMatchObject({ originCountry: 'il', destinationCountry: 'de' });
});

it('keeps what a newcomer has typed who goes back and forth again', async () => {
  await openPhone();
  await tellCountries(page, 'Germany', 'Israel');
  await joinVardum(page);
  await fillSignUp(page, 'back@example.com');
  await pressPart(page, 'goBackButton');
  await page.getByTestId('signupSubmitBtn').waitFor({ state: 'detached' });
  await pressPart(page, 'signUpContinueWithEmailBtn');
  await pressPart(page, 'signupSubmitBtn');
  await page.getByTestId('signupSetGenderSubmitButton').waitFor();
  expect(findMember('back@example.com')).toMatchObject({ firstName: 'Dana', lastName: 'Cohen' });
});

it('takes a newcomer to an account though one answer never comes at each step', async () => {
  await openPhone();
  silence('/nationalityGroups/byOriginAndDestination', 2); // for the choice, and for the button
  await tellCountries(page, 'Germany', 'Japan');
  await joinVardum(page);
  await chooseCountry(page, 'Origin', 'Israel'); // in place of waiting
  await joinVardum(page);

  silence('/auth/isEmailAddressExists');
  await fillSignUp(page, 'silent@example.com');
  const submit = page.getByTestId('signupSubmitBtn');
  silence('/auth/signup');
  await tap(submit);
  await page.getByTestId('signupLastNameInput').fill('Levi');
  await tap(submit);
  await page.getByTestId('signupSetGenderSubmitButton').waitFor();
  expect(findMember('silent@example.com')).toMatchObject({ lastName: 'Levi', originCountry: 'il' });
});

it('signs in, and sets a new password, though one answer never comes', async () => {
  await openPhone();
  await pressPart(page, 'signinBtn');
  silence('/auth/isEmailAddressExists');
  await page.getByTestId('emailInput').fill('maya@example.com');
  await page.keyboard.press('Enter');
  silence('/auth/login');
  await page.getByTestId('passwordInput').fill('welcome');
  await page.keyboard.press('Enter');
  await page.getByTestId('passwordInput').fill('welcome1');
  silence('/flow/init');
  await page.keyboard.press('Enter');
  await page.getByTestId('servicePausedNotice').waitFor();
  await page.context().close();

  await openPhone();
  await page.getByTestId('signinBtn').waitFor();
  const id = findMember('maya@example.com')?.id ?? '';
  app.backend.world.sessions.set(`reset-${id}`, id); // by a mail
  app.backend.raise('url', `vardum://ChangePassword?token=reset-${id}`);
  silence('/users/changePassword');
  await page.getByTestId('newPasswordInput').fill('brand-old');
  await page.getByTestId('confirmNewPasswordInput').fill('brand-old');
  await page.keyboard.press('Enter');
  await page.getByTestId('newPasswordInput').fill('brand-new');
  await page.getByTestId('confirmNewPasswordInput').fill('brand-new');
  silence('/flow/init');
  await page.keyboard.press('Enter');
  await tap(page.getByRole('alertdialog').filter({ hasText: 'Change Password' }).getByRole('button'));
  await page.getByTestId('emailInput').waitFor();
  expect(findMember('maya@example.com')?.password).toBe('brand-new');
});

it('leads the keyboard into a sheet and back, and tells a screen reader what has been chosen', async () => {
  await openPhone();
  await page.getByTestId('signupBtn').press('Enter');
  const language = page.getByRole('button', { name: 'English' });
  await language.press('Enter');
  await page.locator('[data-testid="language-en"]:focus').waitFor();
  await page.keyboard.press('Escape');
  await page.locator('[data-testid="languageButton"]:focus').waitFor();

  await page.getByRole('button', { name: 'Where do you live now?' }).press('Enter');
  await page.keyboard.type('germ');
  await page.getByTestId('searchCountryItem-0').press('Enter');
  await page.getByRole('button', { name: 'Where do you live now? Germany' }).and(page.locator(':focus')).waitFor();
});

it('covers nothing with the notice of a lost connection, which goes with its reason', async () => {
  await openPhone({ viewport: { width: 320, height: 568 } });
  await pressPart(page, 'signupBtn');
  await page.getByTestId('signupDestinationButton').waitFor();
  const notice = page.getByText('No internet connection.');
  while (!(await notice.isVisible())) {
    await page.context().setOffline(false); // the app may not have listened yet
    await page.context().setOffline(true);
    await page.waitForTimeout(200);
  }
  await pressPart(page, 'languageButton');
  await press(page, 'Close');
  await pressPart(page, 'signupOriginButton');
  await page.getByTestId('searchCountryInput').fill('Israel');
  await press(page, 'Close');
  await page.context().setOffline(false);
  await page.getByTestId('snackbar').waitFor({ state: 'hidden' });
});
