import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const onboardingScreens = {
  ChangePassword: { load: async () => (await import('./ChangePassword/ChangePassword')).ChangePassword },
  SignUp: { load: async () => (await import('./SignUp/SignUp')).SignUp, modalError: true },
  SetUserGender: { load: async () => (await import('./SetUserGender/SetUserGender')).SetUserGender, modalError: true },
  SetUserNationality: {
    load: async () => (await import('./SetUserNationality/SetUserNationality')).SetUserNationality,
    modalError: true,
  },
  ContinueWithNationality: {
    load: async () => (await import('./ContinueWithNationality/ContinueWithNationality')).ContinueWithNationality,
    modalError: true,
  },
  OnBoardingAddFriends: {
    load: async () => (await import('./OnBoardingAddFriends/OnBoardingAddFriends')).OnBoardingAddFriends,
    modalError: true,
  },
  AllowNotifications: {
    load: async () => (await import('./AllowNotifications/AllowNotifications')).AllowNotifications,
    modalError: true,
  },
  SetUserDetails: {
    load: async () => (await import('./SetUserDetails/SetUserDetails')).SetUserDetails,
    modalError: true,
  },
  NoNationality: { load: async () => (await import('./NoNationality/NoNationality')).NoNationality, modalError: true },
  SignUpMethods: { load: async () => (await import('./SignUpMethods/SignUpMethods')).SignUpMethods, modalError: true },
  SignIn: { load: async () => (await import('./SignIn')).SignIn, modalError: true },
  ForgotPassword: { load: async () => (await import('./SignIn')).ForgotPassword, modalError: true },
  EmailSent: { load: async () => (await import('./SignIn')).EmailSent, modalError: true },
  ImageUpload: {
    load: async () => (await import('./ImageUpload/ImageUploadScreen')).ImageUploadScreen,
    modalError: true,
  },
  SearchAddress: { load: async () => (await import('./SearchAddress')).SearchAddressScreen, modalError: true },
  SearchCountry: stillToBuild,
} satisfies FeatureScreens;
