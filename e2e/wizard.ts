import type { Page } from 'playwright-core';

// What newcomers do on their way in.

/** Of the showing that can be seen; earlier ones of the same step lie below it. */
const onShow = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

export async function chooseCountry(page: Page, field: 'Destination' | 'Origin', country: string) {
  await onShow(page, `signup${field}Button`).click();
  await page.getByTestId('searchCountryInput').fill(country);
  await page.getByTestId('searchCountryItem-0').click();
  await page.getByTestId('searchCountryInput').waitFor({ state: 'detached' });
}

/** From the slides to the two countries. */
export async function tellCountries(page: Page, destination: string, origin: string) {
  await page.getByTestId('signupBtn').click();
  await chooseCountry(page, 'Destination', destination);
  await chooseCountry(page, 'Origin', origin);
}

export const joinVardum = (page: Page) => onShow(page, 'setUserNationalitySubmitButton').click();

export async function fillSignUp(page: Page, email: string) {
  await page.getByTestId('signUpContinueWithEmailBtn').click();
  await page.getByTestId('signupEmailInput').fill(email);
  await page.getByTestId('signupSubmitBtn').click();
  await page.getByTestId('signupPasswordInput').fill('welcome1');
  await page.getByTestId('signupFirstNameInput').fill('Dana');
  await page.getByTestId('signupLastNameInput').fill('Cohen');
}
