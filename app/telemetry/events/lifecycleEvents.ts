import { getKeyByValue } from '@/core/collections';
import { genderType } from '@/core/vocabulary/members';
import { languageNames } from '@/i18n/locales';
import type { Properties } from '@/platform/productAnalytics/types';

import { defineEvents, type Receivers } from './defineEvents';

/** Properties of the member's profile. */
const member = {
  email: '$email',
  userId: 'User Id',
  userName: '$name',
  nationalityGroupId: 'NationalityGroup Id',
  nationalityGroupName: 'NationalityGroup Name',
  contextCountryCode: 'Origin Country Code',
  contextCountryName: 'Origin Country Name',
  destinationCountryName: 'Destination Country Name',
  roles: 'User Roles',
  hasProfilePicture: 'Has Profile Picture',
  friendRequestsPermission: 'Friend Requests Control',
  languageCode: 'App Language Code',
};

function beginSession(service: Receivers['productAnalytics'], userId: string, profile: Properties) {
  void service.identify(userId);
  service.setPeople(profile);
  service.registerSuperProperties({ 'User Id': userId });
}

/** Who the member is to product analytics, and how the app was installed, opened and closed. */
export const lifecycleEvents = defineEvents({
  /** Links a new member to what was done on this device before. */
  createIdentity: {
    fields: { ...member, deviceLanguage: null, deviceLocales: 'Device Locales' },
    adds: ({ languageCode, deviceLanguage }) => ({
      'App Language': languageNames[languageCode ?? ''],
      'Device Language': deviceLanguage || undefined,
    }),
    productAnalytics(service, { userId }, profile) {
      if (!userId) return;
      void service.alias(userId);
      beginSession(service, userId, profile);
    },
  },
  startSession: {
    fields: {
      ...member,
      communityId: 'Community Id',
      communityName: 'Community Name',
      gender: null,
      origin: 'UserOrigin',
      currentlyLiveIn: 'CurrentlyLiveIn',
    },
    adds: ({ languageCode, gender }) => ({
      'App Language': languageNames[languageCode ?? ''],
      Gender: getKeyByValue(genderType, gender) ?? gender,
    }),
    productAnalytics(service, { userId }, profile) {
      if (userId) beginSession(service, userId, profile);
    },
  },
  endSession: {
    productAnalytics: service => service.reset(),
  },

  appOpened: { event: 'App Opened' },
  appClosed: { event: 'App Closed' },
  /** Carries the push's payload. */
  pushNotificationOpened: { event: 'App Opened From Push', fields: {}, carriesOthers: true },
  universalLinkOpened: {
    event: 'Universal Link Open',
    fields: { url: 'url', route: null },
    adds: ({ route }) => ({ screenName: route?.screenName, entityId: route?.params?.entityId }),
  },
  /** Carries what the link service knows of the link that led to the install. */
  appInstall: {
    event: 'Vardum Install',
    fields: { channel: 'channel', campaign: 'campaign' },
    carriesOthers: true,
    productAnalytics: (service, { channel, campaign }) =>
      service.setPeople({ initialChannel: channel, initialCampaign: campaign, channel, campaign }),
  },
  addPushToken: {
    fields: { token: null },
    productAnalytics(service, { token }) {
      if (token) service.setPushToken(token);
    },
  },
  /** Before the session ends: the next member of the device has the same token. */
  removePushToken: {
    fields: { token: null },
    productAnalytics(service, { token }) {
      if (token) service.removePushToken(token);
    },
  },
});
