export { signInMethodTypes, type SignInMethod, signUpMethodTypes, type SignUpMethod } from './codes';
export { type AuthError, authErrors, campaignTypes } from './interactions';
