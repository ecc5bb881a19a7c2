import { countBy } from '@/core/collections';
import { countries } from '@/core/countries/countries';
import { isAppAdmin } from '@/core/roles';

import { createChatToken } from '../chat/token';
import { appleAccounts, socialAccounts } from '../device/accounts';
import { Refusal, type Route } from '../route';
import { allow, find, get, post, put, remove, sent } from './asked';
import type { World } from '../world';
import { countContent } from './records/content';
import { describeMember, describeSelf, getCommunity } from './records/member';
import { communities, describeCommunity, describeNationalityGroup, nationalityGroups } from '../world/communities';
import { createMember, joinCommunity, type Member } from '../world/members';
import { topics } from '../world/topics';

// Signing in and out, and all that the app asks for about the one who is signed in.

/** The app words its messages by these. */
const codes = { invalidToken: 5, invalid: 6, notFound: 8, wrongCredentials: 9, emailTaken: 12 };

/** Links in the mails that help with a forgotten password carry such a token; it opens a session without a password. */
const getResetToken = ({ id }: Member) => `reset-${id}`;

const findByEmail = ({ members }: World, email = '') =>
  [...members.values()].find(member => member.email === email.toLowerCase());

const describeGroupOf = (world: World, { nationalityGroupId: id }: Member) => {
  const group = nationalityGroups.find(each => each.id === id);
  return (
    group &&
    describeNationalityGroup(
      group,
      countContent(world, ({ nationalityGroupId }) => nationalityGroupId === id),
    )
  );
};

const describeUser = (world: World, member: Member) => ({
  ...describeSelf(world, member),
  nationalityGroup: describeGroupOf(world, member),
  totals: { ownedPages: [...world.pages.values()].filter(({ owners }) => owners.includes(member.id)).length },
  /** Those that the member has answered. */
  activations: [...world.posts.values()]
    .filter(({ author, templateData }) => author.entityId === member.id && templateData.activationId)
    .map(({ templateData: { activationId } }) => ({ activationId })),
});

function openSession(world: World, member: Member) {
  const token = `session-${world.createId()}`;
  world.sessions.set(token, member.id);
  return { data: { user: describeUser(world, member), newUser: member.isNew }, token };
}

type Credentials = { email: string; password: string; accessToken: string; appleIdToken: string; appleId: string };

type Newcomer = Credentials & {
  firstName: string;
  lastName: string;
  originPlaceSearchCountryFilter: string;
  destinationCountryCode: number | string;
  settings: { language?: string };
};

type Account = { email: string; name: string };

/** Who stands behind the token of an outside service. */
function readAccount(account: Account | undefined): Account {
  if (!account) throw new Refusal(400, codes.invalidToken);
  return account;
}

const readSocialAccount = ({ accessToken }: Partial<Credentials>) =>
  readAccount(socialAccounts.find(account => account.accessToken === accessToken));

const readAppleAccount = ({ appleIdToken }: Partial<Credentials>) =>
  readAccount(appleAccounts.find(account => account.identityToken === appleIdToken));

function register(world: World, { email = '', password, ...newcomer }: Partial<Newcomer>) {
  const destination = countries.find(({ countryCode }) => countryCode === Number(newcomer.destinationCountryCode));
  const member = createMember({
    id: world.createId(),
    email: email.toLowerCase(),
    password,
    firstName: newcomer.firstName ?? '',
    lastName: newcomer.lastName ?? '',
    isNew: true,
    ...(newcomer.originPlaceSearchCountryFilter && { originCountry: newcomer.originPlaceSearchCountryFilter }),
    ...(destination && { destinationCountry: destination.alpha2 }),
  });
  Object.assign(member.settings, newcomer.settings);
  world.members.set(member.id, member);
  return openSession(world, member);
}

/** An outside account signs in whoever has its address, and may register the others. */
const signInWith =
  (read: (credentials: Partial<Credentials>) => Account): Route[2] =>
  (request, world) => {
    const member = findByEmail(world, read(sent<Credentials>(request)).email);
    if (!member) throw new Refusal(404, codes.notFound);
    return openSession(world, member);
  };

const signUpWith =
  (read: (credentials: Partial<Credentials>) => Account): Route[2] =>
  (request, world) => {
    const { email, name } = read(sent<Credentials>(request));
    const member = findByEmail(world, email);
    if (member) return openSession(world, member);
    const newcomer = { firstName: name, ...sent<Newcomer>(request), email };
    if (!newcomer.firstName) throw new Refusal(400, codes.invalid);
    return register(world, newcomer);
  };

/** Counts of what the member can read, by post type, and of what is saved under each theme. */
function describeTotals({ posts, saves }: World, viewer: Member) {
  const near = [...posts.values()].filter(({ nationalityGroupId }) => nationalityGroupId === viewer.nationalityGroupId);
  const saved = countBy(saves.filter(({ memberId }) => memberId === viewer.id).flatMap(({ tags }) => tags));
  return {
    ...countBy(near, 'postType'),
    referredUsersCount: viewer.referred.size,
    savedThemes: Object.entries(saved).map(([tag, total]) => ({ tag, total })),
  };
}

export const sessionRoutes: Route[] = [
  [
    'POST',
    '/v1/auth/login',
    (request, world) => {
      const { email, password } = sent<Credentials>(request);
      const member = findByEmail(world, email);
      if (!member?.password || member.password !== password) throw new Refusal(400, codes.wrongCredentials);
      return openSession(world, member);
    },
  ],
  ['POST', '/v1/auth/fbLogin', signInWith(readSocialAccount)],
  ['POST', '/v1/auth/appleLogin', signInWith(readAppleAccount)],
  [
    'POST',
    '/v1/auth/signup',
    (request, world) => {
      const newcomer = sent<Newcomer>(request);
      if (!newcomer.email || !newcomer.password) throw new Refusal(400, codes.invalid);
      if (findByEmail(world, newcomer.email)) throw new Refusal(400, codes.emailTaken);
      return register(world, newcomer);
    },
  ],
  ['POST', '/v1/auth/fbSignup', signUpWith(readSocialAccount)],
  ['POST', '/v1/auth/appleSignup', signUpWith(readAppleAccount)],
  [
    'GET',
    '/v1/auth/forgotPassword/',
    ({ query }, world) => {
      const member = findByEmail(world, query.email);
      if (!member) throw new Refusal(400, codes.invalid);
      world.sessions.set(getResetToken(member), member.id);
      return { data: {} };
    },
  ],
  put('/users/changePassword', asked => {
    const { viewer, headers } = asked;
    const { oldPassword, newPassword } = sent<{ oldPassword: string; newPassword: string }>(asked);
    const isReset = headers.authorization === `Bearer ${getResetToken(viewer)}`;
    if (!newPassword || (!isReset && oldPassword !== viewer.password)) throw new Refusal(400, codes.wrongCredentials);
    viewer.password = newPassword;
    return { data: {} };
  }),
  post('/auth/logout', ({ headers, world }) => {
    world.sessions.delete(headers.authorization?.replace('Bearer ', '') ?? '');
    return { data: {} };
  }),

  post('/auth/impersonate', asked => {
    allow(isAppAdmin(asked.viewer));
    return openSession(asked.world, find(asked.world.members, sent<{ userId: string }>(asked).userId));
  }),
  post('/auth/impersonate/beam', ({ viewer, world, query }) => {
    allow(isAppAdmin(viewer));
    const community = communities.find(({ id, nationalityGroupId }) =>
      query.communityId ? id === query.communityId : nationalityGroupId === query.nationalityGroupId,
    );
    if (community) joinCommunity(viewer, community.id);
    return openSession(world, viewer);
  }),
  get('/users/connectedAccounts', ({ viewer, world }) => ({
    data: isAppAdmin(viewer)
      ? [...world.members.values()].slice(0, 5).map(member => ({
          ...describeMember(member, viewer),
          contextData: { community: { city: member.destinationCity } },
        }))
      : [],
  })),

  post('/flow/init', ({ viewer, world, headers }) => {
    const community = getCommunity(viewer);
    return {
      data: {
        user: describeUser(world, viewer),
        token: headers.authorization?.replace('Bearer ', ''),
        community: community && describeCommunity(community),
        nationalityGroup: describeGroupOf(world, viewer),
        featureFlags: world.accounts.featureFlags,
        tempLocked: false,
        unseenNotifications: world.notifications.filter(({ memberId, isSeen }) => memberId === viewer.id && !isSeen)
          .length,
        friendRequests: viewer.requests.size,
        totals: describeTotals(world, viewer),
      },
    };
  }),
  post('/flow/onboarded', ({ viewer }) => {
    viewer.isNew = false;
    return { data: {} };
  }),
  post('/flow/getChatToken', ({ viewer }) => ({ data: { identity_token: createChatToken(viewer.id) } })),
  get('/flow/communitySettings/:communityId', () => ({
    data: { topics, themes: topics.flatMap(({ tags }) => tags) },
  })),

  post('/users/deviceToken', asked => {
    const { token } = sent<{ token: string }>(asked);
    if (token) asked.world.accounts.deviceTokens.set(token, asked.viewer.id);
    return { data: {} };
  }),
  remove('/users/deviceToken', asked => {
    asked.world.accounts.deviceTokens.delete(sent<{ token: string }>(asked).token ?? '');
    return { data: {} };
  }),
  post('/users/me/setBadge', asked => {
    asked.world.accounts.badges.set(asked.viewer.id, sent<{ badgeNumber: number }>(asked).badgeNumber ?? 0);
    return { data: {} };
  }),
];
