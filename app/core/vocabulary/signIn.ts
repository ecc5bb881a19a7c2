import type { ValueOf } from './tables';

export const signInMethodTypes = {
  EMAIL: 'email',
  FACEBOOK: 'facebook',
  APPLE: 'apple',
} as const;
export type SignInMethod = ValueOf<typeof signInMethodTypes>;

export const signUpMethodTypes = {
  EMAIL: 'email',
  FACEBOOK: 'facebook',
  APPLE: 'apple',
} as const;
export type SignUpMethod = ValueOf<typeof signUpMethodTypes>;

type AuthErrorTexts = { message: string; header?: string; button?: string };

/** Texts of any flow, or of the flows named; `field` is the form field at fault. */
export type AuthError = Partial<AuthErrorTexts> & {
  field?: 'email';
  signIn?: AuthErrorTexts;
  signUp?: AuthErrorTexts;
  changePassword?: AuthErrorTexts;
};

const wrongCredentials = {
  message: 'The password or email you entered are incorrect. Please try again',
  header: 'Incorrect Email or Password',
  button: 'Try again',
};

const facebookNotAllowed = 'Make sure you’ve allowed Vardum to use Facebook and try again';

/** The texts of a failed sign-in or sign-up by the answer's error code, English in every language; 0: no connection. */
export const authErrors: Readonly<Record<number, AuthError>> = {
  0: { message: 'Make sure you have network connection', header: 'No network connection', button: 'Try again' },
  1: {
    signIn: { message: 'Sorry! We could not sign you in', header: 'Couldn’t Sign In', button: 'Try again' },
    signUp: { message: 'Sorry! We could not sign you up', header: 'Couldn’t Sign Up', button: 'Try again' },
  },
  2: { message: 'Unauthenticated. you must log-in to access this endpoint' },
  3: { message: 'Unauthorized. You do not have sufficient permissions to access this endpoint' },
  4: { message: 'Unauthorized command.' },
  5: { message: 'Token is invalid' },
  6: { message: 'Validation error occurred.' },
  7: { message: 'Endpoint not found' },
  8: { message: 'Not Found' },
  9: {
    signIn: wrongCredentials,
    changePassword: { message: 'That reset link has expired or isn’t valid.', header: 'Error', button: 'Dismiss' },
  },
  10: { signIn: wrongCredentials },
  11: { message: 'Registration Failed' },
  12: { message: 'This email address is already taken.', field: 'email' },
  13: { signUp: { message: 'Something went wrong', header: 'Couldn’t Sign Up', button: 'Try again' } },
  14: { message: '' },
  15: {
    signIn: { message: facebookNotAllowed, header: 'Couldn’t Sign In', button: 'Try again' },
    signUp: { message: facebookNotAllowed, header: 'Couldn’t Sign Up', button: 'Try again' },
  },
};

export const campaignTypes = {
  in_usa: 'Indians USA',
  il_usa: 'Israelis USA',
  mx_usa: 'Mexicans USA',
  fr_usa: 'French USA',
  fr_il: 'French IL',
  'FR Africans USA': 'FR Africans USA',
  'French Speaking USA': 'French Speaking USA',
  'Latinos USA': 'Latinos USA',
  'Colombians USA': 'Colombians USA',
} as const;
