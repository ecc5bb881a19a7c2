import { languageNames } from '@/i18n/locales';

import { defineEvents, type Receivers } from './defineEvents';
import { outcome } from './fieldGroups';

const keepPushStatus = (service: Receivers['productAnalytics'], pushEnabled?: boolean | null) =>
  service.setPeople({ 'Push Notifications Enabled': pushEnabled });

/** Sign-up, sign-in and the member's account. */
export const accountEvents = defineEvents({
  /** Carries the data of the link that led to the install, as do the next and `onboardingJoinedCommunity`. */
  signup: {
    event: 'Sign Up',
    fields: { registrationMethod: 'Registration Method', channel: 'channel', campaign: 'campaign' },
    carriesOthers: true,
    productAnalytics(service, { channel, campaign }) {
      service.setPeople({ channel, campaign });
      service.setPeopleOnce({ 'Date of Account Creation': new Date().toISOString() });
    },
    socialNetwork: service => service.logEvent('signup'),
    attribution: service => service.logEvent('signup'),
  },
  signupFailed: {
    event: 'Signup Failed',
    fields: { failureReason: 'Failure Reason', registrationMethod: 'Registration Method' },
    carriesOthers: true,
    socialNetwork: service => service.logEvent('SignupFailed'),
    attribution: service => service.logEvent('signupFailed'),
  },
  /** Failed ones are counted too. */
  signIn: {
    event: 'SignIn',
    fields: {
      ...outcome,
      email: 'Email',
      name: 'Name',
      registrationMethod: 'Registration Method',
      communityId: 'Community Id',
      communityName: 'Community Name',
    },
    counts: { 'Total Sign Ins': 1 },
    lastTime: 'Date of Last Sign In',
  },
  logout: { event: 'Logout', lastTime: 'Date Of Last Logout' },
  deleteAccount: { event: 'Account Deleted' },

  updateProfilePicture: {
    event: 'Update Profile Picture',
    productAnalytics: service => service.setPeople({ 'Has Profile Picture': true }),
  },
  /** Takes the language's code. */
  updateProfileLanguage: {
    fields: 'text',
    productAnalytics: (service, languageCode) =>
      service.setPeople({ 'App Language': languageNames[languageCode], 'App Language Code': languageCode }),
  },
  updatePrivacySettings: {
    fields: { friendRequests: null },
    productAnalytics(service, { friendRequests }) {
      if (friendRequests) service.setPeople({ 'Friend Requests Control': friendRequests });
    },
  },

  changeNotificationsSettings: {
    event: 'Change Notifications Settings',
    fields: { emailEnabled: 'Email Notifications Enabled', pushEnabled: 'Push Notifications Enabled' },
    productAnalytics: (service, { pushEnabled }) => keepPushStatus(service, pushEnabled),
  },
  updateUsersPushNotificationStatus: {
    fields: { pushEnabled: null },
    productAnalytics: (service, { pushEnabled }) => keepPushStatus(service, pushEnabled),
  },
  notificationTurnedOn: { event: 'Notification Turned On' },
  notificationTurnedOff: { event: 'Notification Turned Off' },

  clickedConnectInstagram: { event: 'Clicked on instagram' },
  connectToInstagram: { event: 'Connected instagram' },
});
