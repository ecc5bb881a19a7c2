import type { Page } from 'playwright-core';

import { pressPart } from './hands';

// What newcomers do on their way in.

export async function chooseCountry(page: Page, field: 'Destination' | 'Origin', country: string) {
  await pressPart(page, `signup${field}Button`);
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

export const joinVardum = (page: Page) => pressPart(page, 'setUserNationalitySubmitButton');

export async function fillSignUp(page: Page, email: string) {
  await pressPart(page, 'signUpContinueWithEmailBtn');
  await page.getByTestId('signupEmailInput').fill(email);
  await pressPart(page, 'signupSubmitBtn');
  await page.getByTestId('signupPasswordInput').fill('welcome1');
  await page.getByTestId('signupFirstNameInput').fill('Dana');
  await page.getByTestId('signupLastNameInput').fill('Cohen');
}
