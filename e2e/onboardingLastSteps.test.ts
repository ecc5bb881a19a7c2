import { eventually, press, pressPart, tap, until } from './hands';
import { openBuild, type OpenBuild } from './openApp';
import { describeNationalityGroup, nationalityGroups } from '../dev/backend/world/communities';

let app: OpenBuild;
beforeAll(async () => {
  app = await openBuild();
});
afterAll(() => app.close());

/** The phone of somebody who has signed up to live among the Israelis of Germany, and then closed the app. */
async function openAt(step: string) {
  const page = await app.openPhone();
  const group = nationalityGroups.find(({ name }) => name === 'Israelis in Germany');
  const email = `${step}${app.backend.received.length}@example.com`;
  const response = await page.request.post(`http://127.0.0.1:${app.backend.port}/v1/auth/signup`, {
    data: { email, password: 'welcome1', firstName: 'Dana', lastName: 'Cohen', destinationCountryCode: 276 },
  });
  const { data, token } = await response.json();
  const stored = {
    user: { ...data.user, token },
    misc: {
      isNewUser: true,
      onboardingPersistentScreen: step,
      nationalityChoices: { matchedNationality: group && describeNationalityGroup(group) },
    },
  };
  await page.evaluate(items => {
    for (const [key, item] of Object.entries(items)) sessionStorage.setItem(key, JSON.stringify(item));
  }, stored);
  await page.reload();
  const getMember = () => app.backend.world.members.get(data.user.id);
  return { page, getMember };
}

const countRequests = (path: string) => app.backend.received.filter(request => request.path === `/v1${path}`).length;

it('leads a newcomer to the members, by the keyboard alone', async () => {
  const { page, getMember } = await openAt('SetUserGender');
  await page.getByRole('radio', { name: 'Female' }).press('Space');
  await page.getByRole('button', { name: 'Next' }).press('Enter');
  await page.getByTestId('signupSearchCityButton').waitFor();
  await until(() => getMember()?.gender === 1);
  await page.reload(); // goes on where it was

  await page.getByRole('button', { name: 'Select your current city' }).press('Enter');
  await page.getByRole('textbox').pressSequentially('mun');
  await page.getByRole('button', { name: 'Munich' }).press('Enter');
  await page.getByRole('button', { name: 'Next' }).press('Enter');

  await page.getByRole('checkbox', { name: 'Ran Zohar' }).press('Space');
  await page.getByRole('button', { name: "Let's go!" }).press('Enter');

  await page.getByTestId('servicePausedNotice').waitFor();
  await eventually(() => expect(getMember()).toMatchObject({ gender: 1, destinationCity: 'Munich', isNew: false }));
  await eventually(() => expect(countRequests('/friendships/invite')).toBe(1));
  await page.reload();
  await page.getByTestId('servicePausedNotice').waitFor();
  expect(app.problems).toEqual([]);
});

it('keeps a newcomer at the city until a community has taken them in', async () => {
  const { page, getMember } = await openAt('SetUserDetails');
  const next = page.getByRole('button', { name: 'Next' });
  await tap(next);
  await page.keyboard.press('Escape'); // no way back from here

  const field = page.getByTestId('signupSearchCityButton');
  await tap(field);
  await page.getByText('Leipzig').waitFor();
  await page.keyboard.press('Escape'); // the keyboard goes first
  await page.keyboard.press('Escape');
  await page.getByText('Leipzig').waitFor({ state: 'detached' });
  await tap(field);
  await tap(page.getByText('Berlin'));

  app.backend.trouble({ path: '/v1/users/me/profile', status: 500, times: 1 });
  await tap(next);
  await tap(page.getByRole('alertdialog').getByRole('button'));
  expect(getMember()?.communityId).toBeNull();
  await page.getByText('Berlin').waitFor();
  await tap(next);
  await page.getByTestId('addFriendsSubmitButton').waitFor();
  expect(getMember()?.communityId).not.toBeNull();
});

it('takes no other city for the one that is typed, however late the answer', async () => {
  const { page } = await openAt('SetUserDetails');
  const field = page.getByTestId('signupSearchCityButton');
  await tap(field);
  await page.getByText('Leipzig').waitFor();
  app.backend.trouble({ path: '/city-search', delay: 1500, times: 1 });
  await page.getByRole('textbox').fill('freib');
  await pressPart(page, 'searchAddressResult0');
  await field.getByText('Freiburg').waitFor();
});

it('leads a newcomer to the members though one answer never comes at each step', async () => {
  const { page, getMember } = await openAt('SetUserGender');
  const silence = (path: string) => app.backend.trouble({ path: `/v1${path}`, delay: 60_000, times: 1 });
  const chooseCity = async (city: string) => {
    await pressPart(page, 'signupSearchCityButton');
    await press(page, city);
  };
  silence('/users');
  await pressPart(page, 'signupSetGender-1');
  await pressPart(page, 'signupSetGenderSubmitButton');
  await chooseCity('Berlin');
  silence('/communities/matchedCommunity');
  await pressPart(page, 'setUserDetailsSubmitButton');
  await chooseCity('Munich'); // in place of waiting
  silence('/flow/init');
  await pressPart(page, 'setUserDetailsSubmitButton');
  await page.getByTestId('addFriendsSubmitButton').waitFor();

  // Closed here, the app goes on with the members, and the server learns of it.
  expect(getMember()).toMatchObject({ destinationCity: 'Munich', isNew: true });
  await page.reload();
  await page.getByTestId('servicePausedNotice').waitFor();
  await until(() => !getMember()?.isNew);
});

it('shows and saves the picture of a newcomer', async () => {
  const { page, getMember } = await openAt('SetUserDetails');
  const picture = { name: 'me.png', mimeType: 'image/png', buffer: await page.screenshot() };
  const pick = async () => {
    const chooser = page.waitForEvent('filechooser');
    await pressPart(page, 'uploadProfilePicture');
    await tap(page.getByText('Choose from gallery'));
    await (await chooser).setFiles(picture);
  };

  app.backend.trouble({ path: '/uploads', status: 500, times: 1 });
  await pick();
  await tap(page.getByRole('alertdialog').getByRole('button'));
  await page.getByText('Upload a photo').waitFor();

  const saving = page.waitForResponse(/\/media$/);
  await pick();
  await saving;
  await page.getByText('Edit', { exact: true }).waitFor();
  expect(getMember()?.picture).toMatch(/uploads\/profile/);
});
