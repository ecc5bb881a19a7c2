import type { Page } from 'playwright-core';

import { part, pressPart } from './hands';

// What newcomers do on their way in.

/** Of the showing that can be seen; earlier ones of the same step lie below it. */
const onShow = (page: Page, testId: string) => part(page, testId);

export async function chooseCountry(page: Page, field: 'Destination' | 'Origin', country: string) {
  await onShow(page, `signup${field}Button`).click();
  await page.getByTestId('searchCountryInput').fill(country);
  await pressPart(page, 'searchCountryItem-0');
  await page.getByTestId('searchCountryInput').waitFor({ state: 'detached' });
}

/** From the slides to the two countries. */
export async function tellCountries(page: Page, destination: string, origin: string) {
  await pressPart(page, 'signupBtn');
  await chooseCountry(page, 'Destination', destination);
  await chooseCountry(page, 'Origin', origin);
}

export const joinVardum = (page: Page) => onShow(page, 'setUserNationalitySubmitButton').click();

export async function fillSignUp(page: Page, email: string) {
  await pressPart(page, 'signUpContinueWithEmailBtn');
  await page.getByTestId('signupEmailInput').fill(email);
  await pressPart(page, 'signupSubmitBtn');
  await page.getByTestId('signupPasswordInput').fill('welcome1');
  await page.getByTestId('signupFirstNameInput').fill('Dana');
  await page.getByTestId('signupLastNameInput').fill('Cohen');
}
