import { countries } from '@/core/countries/countries';

import { startBackend, type Backend } from './server';

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.close());

const ask = async (path: string, init?: RequestInit) =>
  (await fetch(`http://localhost:${backend.port}${path}`, init)).json();

const codeOf = (name: string) => countries.find(country => country.name === name)?.countryCode;

it.each([
  ['Israel', 'Germany', ['Israelis in Germany'], 0],
  ['Israel', 'United States', ['Israelis in the USA', 'English speaking Israelis in the USA'], 0],
  ['Syria', 'Germany', ['Arabs in Germany'], 0],
  // The opposite move comes first among what is offered instead.
  ['Germany', 'Israel', [], 2],
  ['Italy', 'Germany', [], 4],
  ['Norway', 'Japan', [], 0],
])('from %s to %s matches %j and offers %i others', async (origin, destination, matches, offered) => {
  const { data } = await ask(
    `/v1/nationalityGroups/byOriginAndDestination/?originCode=${codeOf(origin)}&destinationCode=${codeOf(destination)}`,
  );
  expect(data.matches.map(({ name }: { name: string }) => name)).toEqual(matches);
  expect(data.suggestions).toHaveLength(offered);
  if (origin === 'Germany') expect(data.suggestions[0].name).toBe('Israelis in Germany');
});

const searchCities = async (query: string) => {
  const { hits } = await ask('/city-search/dev_cities/dev_cities/_search?pretty', {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ query: { query_string: { fields: ['name'], query } }, size: 20 }),
  });
  return hits.hits.map(({ _source }: { _source: { objectID: string; asciiName: string } }) => _source);
};

it.each([
  ['countryCode:de AND ber*', ['Berlin', 'Bernau bei Berlin']],
  ['countryCode:CA AND montre*', ['Montreal']],
  ['portland*', ['Portland', 'Portland']],
  ['countryCode:de AND lond*', []],
])('finds the cities for %j', async (query, names) => {
  expect((await searchCities(query)).map(({ asciiName }: { asciiName: string }) => asciiName)).toEqual(names);
});

it.each([
  ['Berlin', 'Israelis in Berlin'],
  // A city without a community gets the communities around, the nearest first.
  ['Bernau', ['Israelis in Berlin', 'Israelis in Leipzig']],
])('finds the community of %s', async (city, expected) => {
  const [{ data }, [{ objectID }]] = [
    await ask(`/v1/nationalityGroups/byOriginAndDestination/?originCode=376&destinationCode=276`),
    await searchCities(`countryCode:de AND ${city}*`),
  ];
  const { data: found } = await ask(
    `/v1/communities/matchedCommunity/?destinationCountryCode=276&nationalityGroupId=${data.matches[0].id}&destinationCityId=${objectID}`,
  );
  const names = [found].flat().map(({ name }: { name: string }) => name);
  expect(Array.isArray(found) ? names.slice(0, 2) : names[0]).toEqual(expected);
});

it('has no community where no group is', async () => {
  expect(await ask('/v1/communities/matchedCommunity/?destinationCountryCode=392')).toEqual({ data: null });
});

it('takes a newcomer from the countries to a community with people to meet', async () => {
  const headers = { 'content-type': 'application/json' };
  const newcomer = {
    email: 'new@example.com',
    password: 'secret12',
    firstName: 'New',
    originPlaceSearchCountryFilter: 'il',
    destinationCountryCode: 276,
  };
  const exists = async () => (await ask('/v1/auth/isEmailAddressExists/new%40example.com')).data.exists;
  expect(await exists()).toBe(false);
  const { data, token } = await ask('/v1/auth/signup', { method: 'POST', headers, body: JSON.stringify(newcomer) });
  expect(data.newUser).toBe(true);
  expect(await exists()).toBe(true);

  const asMember = { headers: { ...headers, authorization: `Bearer ${token}` } };
  const [city] = await searchCities('countryCode:de AND dussel*');
  const { data: communities } = await ask(
    `/v1/communities/matchedCommunity/?destinationCountryCode=276&destinationCityId=${city.objectID}`,
  );
  const choice = {
    destinationCityId: city.objectID,
    destinationCityName: city.asciiName,
    communityId: communities[0].id,
  };
  await ask('/v1/users/me/profile', { ...asMember, method: 'PUT', body: JSON.stringify(choice) });

  const { data: session } = await ask('/v1/flow/init', { ...asMember, method: 'POST' });
  expect(session).toMatchObject({
    community: { id: communities[0].id },
    user: { journey: { destinationCity: { name: 'Düsseldorf' }, originCountry: { name: 'Israel' } } },
  });
  const { totalCount } = await ask('/v1/friendships/recommended?page=1&perPage=24', asMember);
  expect(totalCount).toBeGreaterThanOrEqual(4);
});
