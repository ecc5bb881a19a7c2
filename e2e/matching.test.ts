import type { Page } from 'playwright-core';

import { he } from '@/i18n/catalogs/he';

import { part, pressPart, tap, tapTwice } from './hands';
import { openBuild, type OpenBuild } from './openApp';
import { chooseCountry, fillSignUp, joinVardum, tellCountries } from './wizard';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  app = await openBuild();
});
beforeEach(async () => {
  page = await app.openPhone();
});
afterEach(async () => {
  await page.context().close();
  const isOurs = (problem: string) => !problem.startsWith('Failed to load resource');
  expect(app.problems.splice(0).filter(isOurs)).toEqual([]);
});
afterAll(() => app.close());

const matchPath = '/v1/nationalityGroups/byOriginAndDestination/';

const choose = (field: 'Destination' | 'Origin', country: string) => chooseCountry(page, field, country);
const join = (destination: string, origin: string) => tellCountries(page, destination, origin);
const submit = () => joinVardum(page);

/** Of the step on show; earlier ones lie below it. */
const readCountries = async () => [
  await part(page, 'signupDestinationButton').textContent(),
  await part(page, 'signupOriginButton').textContent(),
];

const dismissAlert = () => tap(page.getByRole('alertdialog').getByRole('button'));

let newcomers = 0;

async function signUp() {
  const email = `newcomer${(newcomers += 1)}@example.com`;
  await fillSignUp(page, email);
  await pressPart(page, 'signupSubmitBtn');
  return { email, getMember: () => [...app.backend.world.members.values()].find(member => member.email === email) };
}

it('leads to the group of the way, by the keyboard alone, and back', async () => {
  await page.getByTestId('signupBtn').press('Enter');
  await page.getByTestId('setUserNationalitySubmitButton').press('Enter'); // tells what is missing, and stays
  for (const [field, country] of [
    ['Current (or future) country', 'Germany'],
    ['Your country of origin', 'Israel'],
  ] as const) {
    await page.getByRole('button', { name: field }).press('Enter');
    await page.getByTestId('searchCountryInput').pressSequentially(country);
    await page.getByTestId('searchCountryItem-0').press('Enter');
    await page.getByTestId('searchCountryInput').waitFor({ state: 'detached' });
  }
  await page.keyboard.press('Escape'); // no way back from here
  await page.getByTestId('setUserNationalitySubmitButton').press('Enter');
  await page.getByText('1,845').first().waitFor();

  await page.getByTestId('signUpContinueWithEmailBtn').waitFor();
  await page.getByTestId('goBackButton').press('Enter');
  await page.getByTestId('signUpContinueWithEmailBtn').waitFor({ state: 'detached' });
  expect(await readCountries()).toEqual(['Germany', 'Israel']);
});

it('lets newcomers choose among several groups', async () => {
  await join('United States', 'Israel');
  await submit();
  await pressPart(page, 'matchedNationality1');
  await page.getByText('1,532').first().waitFor();
  await page.getByTestId('signUpContinueWithEmailBtn').waitFor();
});

it('takes a second tap for what it is', async () => {
  await tapTwice(part(page, 'signupBtn'));
  await tapTwice(part(page, 'signupDestinationButton'));
  await page.getByTestId('searchCountryInput').fill('United States');
  await tapTwice(part(page, 'searchCountryItem-0'));
  await page.getByTestId('searchCountryInput').waitFor({ state: 'detached' });
  expect(await readCountries()).toEqual(['United States', 'Your country of origin']);

  await choose('Origin', 'Israel');
  await tapTwice(part(page, 'setUserNationalitySubmitButton'));
  await tapTwice(part(page, 'matchedNationality1'));
  await page.getByTestId('signUpContinueWithEmailBtn').waitFor();
  await tapTwice(part(page, 'goBackButton'));
  await part(page, 'languageButton').click({ trial: true }); // no list lies over it
  expect(await readCountries()).toEqual(['United States', 'Israel']);
});

it('speaks the language that is chosen, on the screen that is open', async () => {
  await join('Germany', 'Israel');
  for (const [language, title, country] of [
    ['he', he.onboarding?.set_user_nationality?.title, 'גרמניה'],
    ['en', 'Let’s find your community', 'Germany'],
  ] as const) {
    await pressPart(page, 'languageButton');
    await pressPart(page, `language-${language}`);
    await page.getByText(title?.replace('\n', ' ') ?? '').waitFor();
    expect((await readCountries())[0]).toBe(country);
  }
});

it('speaks as before to who corrects a country, however late the server answers', async () => {
  await join('United Kingdom', 'France');
  await page.getByRole('button', { name: 'Français' }).waitFor();
  app.backend.trouble({ path: matchPath, delay: 2500, times: 1 });
  await choose('Origin', 'Isra');
  await submit();
  await page.getByText('Continue with Email').waitFor();
});

it('asks whether the countries were taken for each other', async () => {
  await join('Israel', 'Germany');
  await submit();
  const reversed = page.getByTestId('reversedNationality');
  await reversed.waitFor();
  await page.keyboard.press('Escape');
  await reversed.waitFor({ state: 'detached' });
  await submit();

  app.backend.trouble({ path: matchPath, status: 500, times: 1 });
  await tap(reversed);
  await dismissAlert();
  await tap(reversed);
  await page.getByTestId('signUpContinueWithEmailBtn').waitFor();

  await page.reload();
  await page.getByTestId('signupOriginButton').waitFor();
  expect(await readCountries()).toEqual(['Germany', 'Israel']);
});

it('offers other groups to newcomers without one', async () => {
  await join('Germany', 'Italy');
  await submit();
  const { getMember } = await signUp();
  await pressPart(page, 'noNationalityShowSuggestedBtn');
  await pressPart(page, 'suggestedNationality-india');

  const joinGroup = page.getByTestId('noNationalitySubmitBtn');
  app.backend.trouble({ path: '/v1/users/me/profile', status: 500, times: 1 });
  await tap(joinGroup);
  await dismissAlert();
  await tap(joinGroup);
  await page.getByTestId('signupSetGenderSubmitButton').waitFor();
  expect(getMember()).toMatchObject({ originCountry: 'it', destinationCountry: 'de' });
});

it('keeps newcomers on the waiting list where nobody is yet', async () => {
  await join('Japan', 'Norway');
  await submit();
  const { email } = await signUp();

  const address = page.getByTestId('noNationalityEmailInput');
  const notifyMe = page.getByTestId('noNationalitySubmitBtn');
  await address.fill('dana@');
  await tap(notifyMe);
  await page.getByText('Please enter a valid Email').waitFor();
  await address.fill('dana@example.com');
  app.backend.trouble({ path: '/v1/waitingList', status: 500, times: 1 });
  await tap(notifyMe);
  await dismissAlert();
  await notifyMe.dblclick();
  await notifyMe.waitFor({ state: 'detached' });
  expect(app.backend.world.waitingList.slice(-2)).toMatchObject([
    { email, fromCountry: 'Norway', toCountry: 'Japan' },
    { email: 'dana@example.com' },
  ]);

  await pressPart(page, 'goBackButton');
  await part(page, 'setUserNationalitySubmitButton').waitFor();
  expect(await readCountries()).toEqual(['Japan', 'Norway']);
});

it('goes on where the app was closed', async () => {
  await join('Japan', 'Norway');
  await page.reload();
  await page.getByTestId('signupOriginButton').waitFor();
  expect(await readCountries()).toEqual(['Japan', 'Norway']);
  await submit();
  const { getMember } = await signUp();
  await page.getByTestId('noNationalitySubmitBtn').waitFor();

  await page.reload();
  await page.getByTestId('signupOriginButton').waitFor();
  expect(await page.getByRole('link').count()).toBe(0); // a member has no need to sign in
  await choose('Destination', 'Germany');
  await choose('Origin', 'Israel');
  await submit();
  await page.getByTestId('signupSetGenderSubmitButton').waitFor();
  expect(getMember()).toMatchObject({ originCountry: 'il', destinationCountry: 'de' });
});

it('stays at the countries until the server has answered, and asks it once', async () => {
  const countRequests = () => app.backend.received.filter(({ path }) => path === matchPath).length;
  await join('Japan', 'Norway');
  app.backend.trouble({ path: matchPath, status: 500, times: 1 });
  await submit();
  await dismissAlert();

  const before = countRequests();
  app.backend.trouble({ path: matchPath, delay: 500, times: 1 });
  await tapTwice(part(page, 'setUserNationalitySubmitButton'));
  await page.getByTestId('signUpContinueWithEmailBtn').waitFor();
  expect(countRequests() - before).toBe(1);
});
