import { defineEvents } from './defineEvents';
import { outcome } from './fieldGroups';

const countryPair = {
  originCountryName: 'Origin Country Name',
  destinationCountryName: 'Destination Country Name',
};

const missingPlace = { fromCountry: 'From Country', toCountry: 'To Country' };

/** The welcome screen and the steps from there into a community. */
export const onboardingEvents = defineEvents({
  onboardingClickedJoinNow: { event: 'OB - Clicked on "Join Now"', fields: { origin: 'Origin' } },
  onboardingClickedAlreadyAMember: { event: 'OB - Clicked on "Already a member"', fields: { origin: 'Origin' } },

  onboardingLanguageChanged: { event: 'OB - Language changed', fields: { from: 'from', to: 'to' } },
  onboardingSetOriginCountry: { event: 'OB - Set Origin Country', fields: { country: 'Country' } },
  onboardingSetDestinationCountry: { event: 'OB - Set Destination Country', fields: { country: 'Country' } },
  onboardingTooltipView: { event: 'OB - Tooltip view', fields: { field: 'Field' } },
  onboardingClickedSetNationality: { event: 'OB - Clicked on set nationality', fields: countryPair },
  onboardingCountryReverse: { event: 'Country Reverse', fields: countryPair },
  onboardingChooseNationality: { event: 'OB - User choose nationality', fields: countryPair },
  onboardingJoinAlternateCommunity: { event: 'OB - Join alternate', fields: { from: 'from', to: 'to' } },

  onboardingClickedContinueWithFacebook: {
    event: 'OB - Clicked facebook',
    fields: outcome,
    completes: ({ failureReason }) => ({ failureReason: failureReason ?? '' }),
  },
  onboardingClickedContinueWithApple: {
    event: 'OB - Clicked Apple',
    fields: outcome,
    completes: ({ failureReason }) => ({ failureReason: failureReason ?? '' }),
  },
  onboardingClickedContinueWithEmail: { event: 'OB - Clicked Email' },
  onboardingClickedClickedGetStarted: {
    event: 'OB - Continue with email',
    fields: { email: 'Email', ...outcome },
    completes: ({ failureReason }) => ({ failureReason: failureReason ?? '' }),
  },

  onboardingSetEmail: { event: 'OB - Set email', fields: { userId: null, email: 'Email' } },
  onboardingSetGender: { event: 'OB - Set gender', fields: { userId: null, gender: 'Gender' } },
  onboardingSetCity: {
    event: 'OB - Set current city\u00a0',
    fields: { userId: null, country: 'Country', city: 'City' },
  },
  onboardingClickedUploadPicture: {
    event: 'OB - Clicked on Upload picture',
    fields: { userId: null, source: 'Source' },
  },
  onboardingUploadPictureSucceeded: { event: 'OB - Upload picture succeeded', fields: { userId: null } },
  onboardingAddFriends: {
    event: 'OB - Sent friend requests',
    fields: { addedFriendsCount: 'Number of Friends Added' },
  },
  onboardingEnableNotificationsPopup: {
    event: 'OB - Enable notifications popup (Yes,Later)',
    fields: { userId: null, enabled: 'Enabled Notifications' },
  },
  onboardingEnableNotificationsNative: {
    event: 'OB - Enable notifications native (Allow, Don’t allow)',
    fields: { userId: null, enabled: 'Enabled Notifications' },
  },

  onboardingMissingCommunity: { event: 'OB - Missing Community', fields: missingPlace },
  onboardingMissingPolygon: {
    event: 'OB - Missing Polygon',
    fields: {
      ...missingPlace,
      requestedCity: 'Requested City',
      chosenPolygon: 'Chosen Polygon',
      polygonNationality: 'Polygon Nationality',
    },
  },
  onboardingJoinedCommunity: {
    event: 'OB - Joined community',
    fields: {
      communityId: 'Community Id',
      communityName: 'Community Name',
      isOnWaitingList: 'On waiting list',
      destinationCity: 'Destination City',
      channel: 'channel',
      campaign: 'campaign',
    },
    carriesOthers: true,
    productAnalytics: (service, { channel, campaign, communityId, communityName }) =>
      service.setPeople({ channel, campaign, communityId, communityName }),
    socialNetwork: (service, { isOnWaitingList, communityId }) =>
      service.logEvent('fb_mobile_complete_registration', 1, {
        fb_registration_method: isOnWaitingList ? 'dirty' : 'clean',
        ...(communityId && { communityId }),
      }),
    attribution: service => service.logEvent('COMPLETE_REGISTRATION'),
  },
});
