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
