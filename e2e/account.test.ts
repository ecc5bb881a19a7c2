import type { Page } from 'playwright-core';

import { getCountryByCode } from '@/core/countries/countries';

import { press, pressPart, tap } from './hands';
import { openBuild, type OpenBuild } from './openApp';
import { describeNationalityGroup, nationalityGroups } from '../dev/backend/world/communities';

let app: OpenBuild;
let page: Page;
beforeAll(async () => {
  app = await openBuild();
});
afterAll(() => app.close());

beforeEach(async () => {
  page = await app.openPhone();
});
afterEach(async () => {
  await page.context().close();
  expect(app.problems.splice(0).filter(problem => !problem.startsWith('Failed to load'))).toEqual([]);
});

const sentTo = (path: string) => app.backend.received.filter(request => request.path === `/v1${path}`);

const findMember = (address: string) => [...app.backend.world.members.values()].find(({ email }) => email === address);

async function openSignIn() {
  await pressPart(page, 'signinBtn');
  await pressPart(page, 'emailInput');
}

/** A newcomer who has told the wizard of a move from Israel to Germany chooses how to sign up. */
async function openSignUpMethods() {
  const group = nationalityGroups.find(({ name }) => name === 'Israelis in Germany');
  const nationalityChoices = {
    originCountry: getCountryByCode(376),
    destinationCountry: getCountryByCode(276),
    matchedNationality: group && describeNationalityGroup(group),
  };
  await page.addInitScript(misc => sessionStorage.setItem('misc', misc), JSON.stringify({ nationalityChoices }));
  await page.reload();
  await pressPart(page, 'setUserNationalitySubmitButton');
  await page.getByTestId('signUpContinueWithEmailBtn').waitFor();
}

const dismissAlert = (text: string) => tap(page.getByRole('alertdialog').filter({ hasText: text }).getByRole('button'));

it('signs a member in by the keyboard alone, at the second attempt', async () => {
  await openSignIn();
  await page.keyboard.type('maya@example.com');
  await page.keyboard.press('Enter');
  await page.getByTestId('passwordInput').waitFor();
  await page.keyboard.type('welcome2');
  await page.keyboard.press('Enter');
  await page.getByText('Incorrect Email or Password').waitFor();
  await page.keyboard.press('Enter'); // on the alert's button, which leads back into the field

  app.backend.trouble({ path: '/v1/auth/login', delay: 300, times: 1 });
  await page.keyboard.press('Backspace');
  await page.keyboard.type('1');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await page.getByText(/^Hello, Maya/).waitFor();
  expect(sentTo('/auth/login')).toHaveLength(2);
});

it('signs up whoever has no account, once everything is in order', async () => {
  await openSignIn();
  await page.keyboard.type('ada@example.com');
  await pressPart(page, 'emailVerificationSubmitButton');
  await page.getByText('Couldn’t find your vardum account').waitFor();
  await tap(page.getByText('Create an account'));

  const submit = page.getByTestId('signupSubmitBtn');
  await page.getByTestId('signupPasswordInput').fill('12345');
  await page.getByTestId('signupFirstNameInput').fill('A');
  await tap(submit);
  await dismissAlert('Please review the form');
  for (const error of ['at least 6 characters', 'Minimum 2 characters', 'Required field']) {
    await page.getByText(error).waitFor();
  }
  await page.getByTestId('signupPasswordInput').fill('123456');
  await page.getByTestId('signupFirstNameInput').fill('Ada');
  await page.getByTestId('signupLastNameInput').fill('Byron');

  await page.getByTestId('signupEmailInput').fill('maya@example.com');
  await tap(submit);
  await page.getByText('This email address is already taken.').waitFor();
  await tap(submit);
  await dismissAlert('Please review the form');

  await page.getByTestId('signupEmailInput').fill('ada@example.com');
  await page.context().setOffline(true);
  await tap(submit);
  await dismissAlert('Make sure you have network connection');
  await page.context().setOffline(false);
  await tap(submit);
  await page.getByTestId('setUserNationalitySubmitButton').waitFor();
  expect(findMember('ada@example.com')).toMatchObject({ password: '123456', firstName: 'Ada', lastName: 'Byron' });
  expect(sentTo('/auth/signup')).toHaveLength(2);
});

it('keeps the countries of a newcomer whose address has an account', async () => {
  await openSignUpMethods();
  await pressPart(page, 'signUpContinueWithEmailBtn');
  await page.getByTestId('signupEmailInput').fill('maya@example.com');
  await page.keyboard.press('Enter');
  await page.getByTestId('loginBtn').waitFor(); // the address is known, and the password is asked for
  await page.keyboard.press('Escape');
  await tap(page.getByText('Create an account'));
  await page.locator('[data-testid=signupEmailInput][value=""]:focus').waitFor();

  await page.keyboard.type('dana@example.com');
  await page.keyboard.press('Enter');
  await page.getByTestId('loginBtn').waitFor();
  await page.getByTestId('emailInput').fill('carl@example.com');
  await page.keyboard.press('Escape');
  await tap(page.getByText('Create an account'));

  await page.getByTestId('signupPasswordInput').fill('welcome1');
  await page.getByTestId('signupFirstNameInput').fill('Carl');
  await page.getByTestId('signupLastNameInput').fill('Gauss');
  await page.keyboard.press('Enter');
  await page.getByTestId('signupSetGenderSubmitButton').waitFor();
  expect(findMember('carl@example.com')).toMatchObject({ originCountry: 'il', destinationCountry: 'de' });
});

it.each(['Facebook', 'Apple'])('says that nobody has signed up with an account of %s', async service => {
  await pressPart(page, 'signinBtn');
  await tap(page.getByText(`Continue with ${service}`));
  await tap(page.getByRole('button', { name: 'Continue as Nora' }));
  await dismissAlert('Couldn’t find your vardum account');
});

it('signs up with the social network once the newcomer agrees and chooses an account', async () => {
  await openSignUpMethods();
  const facebook = page.getByText('Continue with Facebook');
  await pressPart(page, 'signUpConsent');
  await tap(facebook);
  expect(await page.getByRole('alertdialog').count()).toBe(0);
  await pressPart(page, 'signUpConsent');
  await tap(facebook);
  await press(page, 'Cancel');
  await tap(facebook);
  await tap(page.getByRole('button', { name: 'Continue as Nora' }));
  await page.getByTestId('signupSetGenderSubmitButton').waitFor();
  expect(findMember('nora.new@example.com')).toMatchObject({ originCountry: 'il', destinationCountry: 'de' });
  expect(sentTo('/auth/fbSignup')).toHaveLength(1);
});

it('asks for the names that Apple keeps to itself, and not for the account again', async () => {
  await openSignUpMethods();
  await tap(page.getByText('Continue with Apple'));
  await press(page, 'Cancel');
  await tap(page.getByText('Continue with Apple'));
  await tap(page.getByRole('button', { name: 'Continue as Lior' }));
  await page.getByLabel('First Name').fill('Lior');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Cohen');
  await page.keyboard.press('Enter');
  await page.getByTestId('signupSetGenderSubmitButton').waitFor();
  expect(findMember('lior.new@example.com')).toMatchObject({ firstName: 'Lior', lastName: 'Cohen' });
});

it.each(['Facebook', 'Apple'])('signs in with %s', async service => {
  await pressPart(page, 'signinBtn');
  await tap(page.getByText(`Continue with ${service}`));
  await tap(page.getByRole('button', { name: 'Continue as Maya' }));
  await page.getByText(/^Hello, Maya/).waitFor();
});

it('takes up the sign-up of a member who has left it halfway', async () => {
  const newcomer = { email: 'emmy@example.com', password: 'welcome1', firstName: 'Emmy', lastName: 'Noether' };
  await page.request.post(`http://127.0.0.1:${app.backend.port}/v1/auth/signup`, {
    data: { ...newcomer, originPlaceSearchCountryFilter: 'il', destinationCountryCode: 276 },
  });
  await openSignIn();
  await page.keyboard.type(newcomer.email);
  await page.keyboard.press('Enter');
  await page.getByTestId('passwordInput').fill(newcomer.password);
  await pressPart(page, 'loginBtn');
  await page.getByTestId('signupDestinationButton').filter({ hasText: 'Germany' }).waitFor();
  await page.getByTestId('signupOriginButton').filter({ hasText: 'Israel' }).waitFor();
});

const openResetLink = (token: string) => app.backend.raise('url', `vardum://ChangePassword?token=${token}`);

async function setPassword(newPassword: string, repeated: string) {
  await page.getByTestId('newPasswordInput').fill(newPassword);
  await page.getByTestId('confirmNewPasswordInput').fill(repeated);
  await page.keyboard.press('Enter');
}

it('sends a mail whose link sets a new password', async () => {
  await openSignIn();
  await page.keyboard.type('maya@example.com');
  await page.keyboard.press('Enter');
  await tap(page.getByText('Forgot your password?'));
  const send = page.getByTestId('forgotPasswordSubmitButton');
  app.backend.trouble({ path: '/v1/auth/forgotPassword', status: 500, times: 1 });
  await tap(send);
  await dismissAlert('something went wrong');
  await tap(send);
  await page.getByText("We've sent you an email").waitFor();

  openResetLink(`reset-${findMember('maya@example.com')?.id}`);
  await setPassword('brand-new', 'brand-new');
  await page.getByText(/^Hello, Maya/).waitFor();
  expect(findMember('maya@example.com')?.password).toBe('brand-new');
});

it('lets whoever is signed in choose the account anew after a link, which may be another’s', async () => {
  await openSignIn();
  await page.keyboard.type('dana@example.com');
  await page.keyboard.press('Enter');
  await page.getByTestId('passwordInput').fill('welcome1');
  await page.keyboard.press('Enter');
  await page.getByText(/^Hello, Dana/).waitFor();

  const id = findMember('yonatan@example.com')?.id ?? '';
  app.backend.world.sessions.set(`reset-${id}`, id); // by a mail
  openResetLink(`reset-${id}`);
  await setPassword('brand-new', 'brand-new');
  await dismissAlert('Change Password');
  await page.getByTestId('emailInput').waitFor();
  expect(findMember('yonatan@example.com')?.password).toBe('brand-new');
});

it('tells that a link has expired, and leads to a new one or back', async () => {
  await page.getByTestId('signinBtn').waitFor();
  openResetLink('expired');
  await setPassword('brand-new', 'brand-old');
  await page.getByText('Passwords do not match.').waitFor();
  await setPassword('brand-new', 'brand-new');
  await dismissAlert('That reset link has expired');
  await pressPart(page, 'newResetLink');
  await page.getByTestId('forgotPasswordEmailInput').waitFor();
  await page.getByTestId('newPasswordInput').waitFor({ state: 'detached' });
  await pressPart(page, 'goBackButton');
  await pressPart(page, 'signinBtn');
  await page.getByTestId('emailInput').waitFor();
});
