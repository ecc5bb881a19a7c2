import type { FormField } from '@/components/shared/forms/FormInput';
import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { NoParams } from '@/shell/navigation/routeParams';
import { textOf } from '@/shell/navigation/screenProps';

import type { Newcomer } from './account/newcomer';
import type { ContinueWithNationalityParams } from './ContinueWithNationality/ContinueWithNationality';
import type { ImageUploadProps } from './ImageUpload/ImageUpload';
import type { NoNationalityParams } from './NoNationality/NoNationality';
import type { SearchAddressProps } from './SearchAddress/SearchAddress';
import type { CountryParams } from './SetUserNationality/useNationalityChoices';
import type { SignInParams } from './SignIn/SignIn';
import type { SignUpParams } from './SignUp/SignUp';
import type { SignUpMethodsParams } from './SignUpMethods/SignUpMethods';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    Welcome: NoParams;
    /** Resumed by who signs in before its end. */
    SignUpWizard: CountryParams & Pick<Newcomer, 'matchedNationality'> & { isFirstScreen?: boolean };
    SignIn: SignInParams;
    ForgotPassword: { email?: FormField };
    EmailSent: NoParams;
    ChangePassword: { token?: string };
    SignUp: SignUpParams;
    SignUpMethods: SignUpMethodsParams;
    SetUserNationality: CountryParams & Pick<Newcomer, 'matchedNationality'>;
    ContinueWithNationality: ContinueWithNationalityParams;
    NoNationality: NoNationalityParams;
    SetUserGender: NoParams;
    SetUserDetails: NoParams;
    OnBoardingAddFriends: NoParams;
    AllowNotifications: NoParams;
    ImageUpload: ImageUploadProps;
    SearchAddress: SearchAddressProps & { testId?: string };
  }
}

const countries = { originCountry: true, destinationCountry: true } as const;
const match = { ...countries, matchedNationality: true, suggestedNationalities: true } as const;

export const onboardingScreens = {
  ChangePassword: screenOf('ChangePassword', {
    load: async () => (await import('./ChangePassword/ChangePassword')).ChangePassword,
  }),
  SignUp: screenOf('SignUp', {
    load: async () => (await import('./SignUp/SignUp')).SignUp,
    modalError: true,
    records: { ...match, email: true },
  }),
  SetUserGender: screenOf('SetUserGender', {
    load: async () => (await import('./SetUserGender/SetUserGender')).SetUserGender,
    modalError: true,
  }),
  SetUserNationality: screenOf('SetUserNationality', {
    load: async () => (await import('./SetUserNationality/SetUserNationality')).SetUserNationality,
    modalError: true,
    records: { ...countries, matchedNationality: true },
  }),
  ContinueWithNationality: screenOf('ContinueWithNationality', {
    load: async () => (await import('./ContinueWithNationality/ContinueWithNationality')).ContinueWithNationality,
    modalError: true,
    records: match,
  }),
  OnBoardingAddFriends: screenOf('OnBoardingAddFriends', {
    load: async () => (await import('./OnBoardingAddFriends/OnBoardingAddFriends')).OnBoardingAddFriends,
    modalError: true,
  }),
  AllowNotifications: screenOf('AllowNotifications', {
    load: async () => (await import('./AllowNotifications/AllowNotifications')).AllowNotifications,
    modalError: true,
  }),
  SetUserDetails: screenOf('SetUserDetails', {
    load: async () => (await import('./SetUserDetails/SetUserDetails')).SetUserDetails,
    modalError: true,
  }),
  NoNationality: screenOf('NoNationality', {
    load: async () => (await import('./NoNationality/NoNationality')).NoNationality,
    modalError: true,
    records: { ...countries, suggestedNationalities: true },
  }),
  SignUpMethods: screenOf('SignUpMethods', {
    load: async () => (await import('./SignUpMethods/SignUpMethods')).SignUpMethods,
    modalError: true,
    records: { ...match, nationality: true },
  }),
  SignIn: screenOf('SignIn', {
    load: async () => (await import('./SignIn')).SignIn,
    modalError: true,
    records: match,
  }),
  ForgotPassword: screenOf('ForgotPassword', {
    load: async () => (await import('./SignIn')).ForgotPassword,
    modalError: true,
    records: { email: true },
  }),
  EmailSent: screenOf('EmailSent', {
    load: async () => (await import('./SignIn')).EmailSent,
    modalError: true,
  }),
  ImageUpload: screenOf('ImageUpload', {
    load: async () => (await import('./ImageUpload/ImageUploadScreen')).ImageUploadScreen,
    modalError: true,
    records: { onComplete: true, onCancel: true, onError: true, onDone: true },
  }),
  SearchAddress: screenOf('SearchAddress', {
    load: async () => (await import('./SearchAddress')).SearchAddressScreen,
    header: ({ params }) => ({ searchMode: true, searchAddressMode: true, testId: textOf(params.testId) }),
    modalError: true,
    records: {
      onAddressChosen: true,
      onExitWithNoSelection: true,
      renderHeaderComponent: true,
      renderIcon: true,
      defaultValues: true,
      onDone: true,
    },
  }),
} satisfies FeatureScreens;
