import { socialAccounts } from '../device/accounts';
import { Refusal, type Route } from '../route';
import { codes, sent } from './asked';
import {
  communities,
  describeCommunity,
  describeNationalityGroup,
  nationalityGroups,
  type Community,
  type NationalityGroup,
} from '../world/communities';
import { getPortrait } from '../world/pictures';
import { cities, getCountry } from '../world/places';

// What newcomers ask before they are members.

const codeOf = (alpha2: string) => getCountry(alpha2).countryCode;

/** From where people move to where, by numeric codes. */
const moves = nationalityGroups.flatMap(({ origins, destination }) =>
  origins.map(origin => ({ origin: codeOf(origin), destination: codeOf(destination) })),
);

type End = keyof (typeof moves)[number];

/** The countries at one end of the moves, each with those at the other end. */
const suggestCountries = (end: End, otherEnd: End) =>
  [...new Set(moves.map(move => move[end]))].map(countryCode => ({
    countryCode,
    suggestedOrigins: [...new Set(moves.filter(move => move[end] === countryCode).map(move => move[otherEnd]))],
  }));

const gathers = ({ origins, destination }: NationalityGroup, from: number, to: number) =>
  origins.some(origin => codeOf(origin) === from) && codeOf(destination) === to;

/** The groups of exactly this pair; without one, that of the opposite move and those of the same destination. */
function matchNationality(from: number, to: number) {
  const matches = nationalityGroups.filter(group => gathers(group, from, to));
  const reversed = nationalityGroups.filter(group => gathers(group, to, from));
  const neighbours = nationalityGroups.filter(({ destination }) => codeOf(destination) === to);
  return { matches, suggestions: matches.length > 0 ? [] : [...reversed, ...neighbours] };
}

type Wanted = { destinationCountryCode?: string; nationalityGroupId?: string; destinationCityId?: string };

/** The community of the city, or the country's communities for a city without one, the nearest first. */
function matchCommunity({ destinationCountryCode, nationalityGroupId, destinationCityId }: Wanted) {
  const groupIds = nationalityGroups
    .filter(({ id, destination }) =>
      nationalityGroupId ? id === nationalityGroupId : codeOf(destination) === Number(destinationCountryCode),
    )
    .map(({ id }) => id);
  const candidates = communities.filter(community => groupIds.includes(community.nationalityGroupId));
  const city = cities.find(({ id }) => id === destinationCityId);
  const exact = candidates.find(community => community.city === city?.name);
  if (exact || candidates.length === 0) return exact ? describeCommunity(exact) : null;

  const distance = ({ location }: Community) =>
    city ? Math.hypot(location[0] - city.location[0], location[1] - city.location[1]) : 0;
  return candidates.sort((one, other) => distance(one) - distance(other)).map(describeCommunity);
}

export const signUpRoutes: Route[] = [
  [
    'GET',
    '/v1/nationalityGroups/suggestedCountries',
    () => ({
      data: {
        suggestedDestinations: suggestCountries('destination', 'origin'),
        suggestedOrigins: suggestCountries('origin', 'destination'),
      },
    }),
  ],
  [
    'GET',
    '/v1/nationalityGroups/byOriginAndDestination/',
    ({ query }) => {
      const { matches, suggestions } = matchNationality(Number(query.originCode), Number(query.destinationCode));
      const describe = (group: NationalityGroup) => describeNationalityGroup(group);
      return { data: { matches: matches.map(describe), suggestions: suggestions.map(describe) } };
    },
  ],
  ['GET', '/v1/communities/matchedCommunity/', ({ query }) => ({ data: matchCommunity(query) })],
  [
    'GET',
    '/v1/auth/isEmailAddressExists/:email',
    ({ params }, { members }) => ({
      data: { exists: [...members.values()].some(({ email }) => email === params.email?.toLowerCase()) },
    }),
  ],
  [
    'GET',
    '/v1/auth/getFacebookProfileImage/',
    ({ query }) => {
      const account = socialAccounts.find(({ accessToken }) => accessToken === query.accessToken);
      if (!account) throw new Refusal(400, codes.invalidToken);
      return { data: { url: getPortrait(account.name.toLowerCase()) } };
    },
  ],
  [
    'POST',
    '/v1/waitingList',
    (request, { waitingList }) => {
      waitingList.push(sent(request));
      return { data: {} };
    },
  ],
];
