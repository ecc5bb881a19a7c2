import { createAnalytics, type AnalyticsEvent } from './createAnalytics';
import type { Receivers } from './events/defineEvents';
import { Logger } from './log/Logger';

const logged = jest.spyOn(Logger, 'error').mockImplementation();

const now = '2026-03-01T10:20:30.400Z';
jest.useFakeTimers({ now: new Date(now) });

let heard: unknown[][] = [];
const hear =
  (...operation: string[]) =>
  async (...args: unknown[]) =>
    void heard.push([...operation, ...args]);

const receivers: Receivers = {
  productAnalytics: {
    track: hear('track'),
    identify: hear('identify'),
    alias: hear('alias'),
    registerSuperProperties: hear('registerSuperProperties'),
    setPeople: hear('setPeople'),
    setPeopleOnce: hear('setPeopleOnce'),
    incrementPeople: hear('incrementPeople'),
    setPushToken: hear('setPushToken'),
    removePushToken: hear('removePushToken'),
    reset: hear('reset'),
  },
  socialNetwork: { logEvent: hear('social network') },
  attribution: { logEvent: hear('attribution') },
  stats: { postsViews: hear('stats', 'postsViews'), share: hear('stats', 'share') },
};

const { lifecycleEvents, actionEvents, viewEvents } = createAnalytics(receivers);

beforeEach(() => {
  heard = [];
  logged.mockClear();
});

const link = { campaign: 'Spring', channel: 'mail', linkId: '7', city: 'Miami' };
const deal = { title: 'Pizza', price: '5', couponCode: 'X', page: { id: 'p1', name: 'Rosa' } };
const visit = { userId: 'u1', userName: 'Maya', referrer: 'https://x.example', deviceId: undefined };

const friendRequestCounted = [
  ['incrementPeople', 'Total Friend Requests', 1],
  ['setPeople', { 'Date of Last Friend Request': now }],
];

const cases: [AnalyticsEvent, unknown[][]][] = [
  // The member's identity
  [
    lifecycleEvents.createIdentity({
      userId: 'u1',
      userName: 'Maya',
      languageCode: 'fr',
      deviceLanguage: '',
      deviceLocales: ['fr-FR'],
    }),
    [
      ['alias', 'u1'],
      ['identify', 'u1'],
      [
        'setPeople',
        {
          'User Id': 'u1',
          $name: 'Maya',
          'App Language': 'Français',
          'App Language Code': 'fr',
          'Device Locales': ['fr-FR'],
        },
      ],
      ['registerSuperProperties', { 'User Id': 'u1' }],
    ],
  ],
  [
    lifecycleEvents.startSession({ userId: 'u1', gender: 1, languageCode: 'xx', origin: 'Paris' }),
    [
      ['identify', 'u1'],
      ['setPeople', { 'User Id': 'u1', Gender: 'FEMALE', 'App Language Code': 'xx', UserOrigin: 'Paris' }],
      ['registerSuperProperties', { 'User Id': 'u1' }],
    ],
  ],
  [lifecycleEvents.endSession(), [['reset']]],
  [lifecycleEvents.addPushToken({ token: 'push-1' }), [['setPushToken', 'push-1']]],
  [lifecycleEvents.removePushToken({ token: 'push-1' }), [['removePushToken', 'push-1']]],

  // Installing and opening the app
  [
    lifecycleEvents.appInstall(link),
    [
      ['track', 'Vardum Install', link],
      [
        'setPeople',
        { initialChannel: 'mail', initialCampaign: 'Spring', channel: link.channel, campaign: link.campaign },
      ],
    ],
  ],
  [lifecycleEvents.appOpened(), [['track', 'App Opened', undefined]]],
  [
    lifecycleEvents.universalLinkOpened({ url: 'https://x.example/p/3', route: { screenName: 'Post', params: {} } }),
    [['track', 'Universal Link Open', { url: 'https://x.example/p/3', screenName: 'Post' }]],
  ],

  // Views
  [
    viewEvents.tabView({ screenName: 'Chat', subTab: 'Messages', ...{ originType: 'Home' }, extraData: { Unread: 2 } }),
    [['track', 'Screen View', { 'Screen Name': 'Chat', 'Sub Tab': 'Messages', Unread: 2 }]],
  ],
  [
    viewEvents.screenView({ screenName: 'Post', origin: 'Home', extraData: { Origin: 'Push' } }),
    [['track', 'Screen View', { 'Screen Name': 'Post', Origin: 'Push' }]],
  ],
  [
    viewEvents.postsViews({ posts: [{ id: 'a', timestamp: 1 }] }),
    [['stats', 'postsViews', [{ id: 'a', timestamp: 1 }]]],
  ],
  [
    viewEvents.firstView(visit),
    [
      [
        'social network',
        'First screen view',
        undefined,
        { UserID: 'u1', UserName: 'Maya', $referrer: 'https://x.example' },
      ],
    ],
  ],

  // Joining
  [
    actionEvents.signup({ registrationMethod: 'email', ...link }),
    [
      ['track', 'Sign Up', { 'Registration Method': 'email', ...link }],
      ['setPeople', { channel: 'mail', campaign: 'Spring' }],
      ['setPeopleOnce', { 'Date of Account Creation': now }],
      ['social network', 'signup'],
      ['attribution', 'signup'],
    ],
  ],
  [
    actionEvents.signupFailed({ failureReason: 'taken', registrationMethod: 'email', ...link }),
    [
      ['track', 'Signup Failed', { 'Failure Reason': 'taken', 'Registration Method': 'email', ...link }],
      ['social network', 'SignupFailed'],
      ['attribution', 'signupFailed'],
    ],
  ],
  [
    actionEvents.onboardingJoinedCommunity({ communityId: 'c1', isOnWaitingList: false }),
    [
      ['track', 'OB - Joined community', { 'Community Id': 'c1', 'On waiting list': false }],
      ['setPeople', { communityId: 'c1' }],
      ['social network', 'fb_mobile_complete_registration', 1, { fb_registration_method: 'clean', communityId: 'c1' }],
      ['attribution', 'COMPLETE_REGISTRATION'],
    ],
  ],
  [
    actionEvents.onboardingJoinedCommunity({ isOnWaitingList: true }),
    [
      ['track', 'OB - Joined community', { 'On waiting list': true }],
      ['setPeople', {}],
      ['social network', 'fb_mobile_complete_registration', 1, { fb_registration_method: 'dirty' }],
      ['attribution', 'COMPLETE_REGISTRATION'],
    ],
  ],
  [
    actionEvents.onboardingClickedContinueWithApple({ success: true }),
    [['track', 'OB - Clicked Apple', { Success: true, 'Failure Reason': '' }]],
  ],
  [actionEvents.onboardingSetCity({ city: 'Miami' }), [['track', 'OB - Set current city\u00a0', { City: 'Miami' }]]],

  // The member's profile
  [
    actionEvents.signIn({ success: false }),
    [
      ['track', 'SignIn', { Success: false }],
      ['incrementPeople', 'Total Sign Ins', 1],
      ['setPeople', { 'Date of Last Sign In': now }],
    ],
  ],
  [
    actionEvents.updateProfileLanguage('fr'),
    [['setPeople', { 'App Language': 'Français', 'App Language Code': 'fr' }]],
  ],
  [actionEvents.updatePrivacySettings({}), []],
  [
    actionEvents.changeNotificationsSettings({ emailEnabled: true, pushEnabled: false }),
    [
      [
        'track',
        'Change Notifications Settings',
        { 'Email Notifications Enabled': true, 'Push Notifications Enabled': false },
      ],
      ['setPeople', { 'Push Notifications Enabled': false }],
    ],
  ],
  [actionEvents.unFollowPage({ pageId: 'p1' }), [['incrementPeople', 'Total Followed Pages', -1]]],

  // Posts, comments and reviews
  [
    actionEvents.postCreation({ success: true, activationPostData: {}, dealPostData: { ...deal, scheduledDate: now } }),
    [
      [
        'track',
        'Post Creation',
        {
          Success: true,
          Title: 'Pizza',
          Price: '5',
          Status: 'future',
          'Page Id': 'p1',
          'Page Name': 'Rosa',
          'Has Direct Link': false,
          'Has Coupon Code': true,
          'Is Exclusive': false,
        },
      ],
      ['incrementPeople', 'Total Posts', 1],
      ['setPeople', { 'Date of Last Post': now }],
    ],
  ],
  [
    actionEvents.postEdit({ success: true, postId: '3', delta: 'text' }),
    [['track', 'Post Edit', { Success: true, 'Post Id': '3', Delta: 'text' }]],
  ],
  [
    actionEvents.comment({ postType: 'job', postSubType: 'tech' }),
    [
      ['track', 'Comment', { 'Post Type': 'job', 'Post Sub Type': 'job', 'Real Post Sub Type': 'tech' }],
      ['incrementPeople', 'Total Comments', 1],
      ['setPeople', { 'Date of Last Comment': now }],
    ],
  ],
  [
    actionEvents.reviewCreation({ rating: 4, page: { id: 'p1', name: 'Rosa' } }),
    [['track', 'Review Creation', { Stars: 4, 'Number of chars': 0, 'Page Id': 'p1', 'Page name': 'Rosa' }]],
  ],

  // Members and messages
  [
    actionEvents.friendRequest({ screenName: 'Post', postType: 'job' }),
    [['track', 'Friend Request', { 'Screen Name': 'Post', 'Post Type': 'job' }], ...friendRequestCounted],
  ],
  [
    actionEvents.friendRequest({ screenName: 'PeopleTab', postType: 'job' }),
    [['track', 'Friend Request', { 'Screen Name': 'PeopleTab' }], ...friendRequestCounted],
  ],
  [
    actionEvents.friendRequestResponse({ requestorName: 'Nora', isApproved: false }),
    [
      ['track', 'Friend Request Response', { 'Requestor Name ': 'Nora', 'Is Approved ': false }],
      ['incrementPeople', 'Total Friend Request Approvals', 1],
    ],
  ],
  [actionEvents.chatMessageAction({}), [['track', 'ChatMessage', { 'Conversation Type': 'Private' }]]],
  [actionEvents.clickTo({ type: 'Call', entityId: 'p1' }), [['track', 'Click to Call', { 'Entity Id': 'p1' }]]],

  // Search, filters and deals
  [actionEvents.searchRequest({ keyword: 'flat', searchType: '' }), [['track', 'Search Term', { Keyword: 'flat' }]]],
  [
    actionEvents.clickedOnFilter({ filterName: 'tags' }),
    [['track', 'Clicked on filter', { 'Filter Name': 'Category', 'Content Type': '' }]],
  ],
  [
    actionEvents.filter({ filterName: 'originCountry', contentType: 'realEstate', filterValue: 'All' }),
    [['track', 'Filter', { 'Filter Name': 'Origin Country', 'Content Type': 'Real Estate', 'Filter Value': 'All' }]],
  ],
  [
    actionEvents.clickedOnToTheDeal({ dealName: 'Pizza', toWebsite: true, serviceData: { Title: 'Quote' } }),
    [['track', 'Click on To The Deal', { toWebsite: true, Title: 'Quote' }]],
  ],
  [
    actionEvents.alertCreate({ alertType: 'job', notificationTypes: ['push'], tags: ['tech', 'food'] }),
    [
      [
        'track',
        'Alert creation',
        { 'Alert type': 'job', 'Email alert': 'OFF', 'Push notification alerts': 'ON', Category: 'tech, food' },
      ],
    ],
  ],
  [
    actionEvents.share({ entityType: 'groups', entityId: 'g1', shareType: 3 }),
    [['stats', 'share', { entityType: 'groups', entityId: 'g1', shareType: 3 }]],
  ],
];

test.each(cases.map(([event, expected]) => ({ name: event.name, event, expected })))(
  '$name is told in full',
  ({ event, expected }) => {
    event.dispatch();
    expect(heard).toEqual(expected);
    expect(logged).not.toHaveBeenCalled();
  },
);

test('an event is told each time it is dispatched, and not before', () => {
  const event = actionEvents.hideMessage();
  expect(heard).toEqual([]);
  event.dispatch();
  event.dispatch();
  expect(heard).toHaveLength(2);
});

test('secrets in links and payloads stay here', () => {
  const resetLink = 'https://x.example/changePassword?token=s3cret&email=a';
  lifecycleEvents.universalLinkOpened({ url: resetLink, route: { params: { token: 's3cret' } } }).dispatch();
  lifecycleEvents.pushNotificationOpened({ screenName: 'ChangePassword', token: 's3cret', l: resetLink }).dispatch();
  actionEvents.signup({ registrationMethod: 'email', ...{ '+url': resetLink, password: 's3cret' } }).dispatch();
  expect(heard.length).toBeGreaterThan(3);
  expect(JSON.stringify(heard)).not.toContain('s3cret');
});

test('a receiver that fails costs neither the caller nor the other receivers anything', () => {
  const fail = () => {
    throw new Error('broken');
  };
  const { signup } = createAnalytics({
    ...receivers,
    productAnalytics: { ...receivers.productAnalytics, track: fail },
    socialNetwork: { logEvent: fail },
  }).actionEvents;
  signup({ registrationMethod: 'email' }).dispatch();
  expect(heard).toEqual([['attribution', 'signup']]);
  expect(logged).toHaveBeenCalledTimes(2);
});
