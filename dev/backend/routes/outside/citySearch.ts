import type { Route } from '../../route';
import { cities } from '../../world/places';
import { sent } from '../asked';

type Search = { query: { query_string: { query: string } }; size: number };

/** "countryCode:de AND ber*": the country is left out to search everywhere. */
const readQuery = (text = '') => {
  const [, country, term = ''] = /^(?:countryCode:\s*(\w+) AND )?(.*?)\*?$/.exec(text) ?? [];
  const name = plain(term.replace(/\\(.)/g, '$1'));
  return { country: country?.toLowerCase(), words: name.split(/\s+/).filter(Boolean) };
};

/** Without accents, as members type it. */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** How members write some of the cities at home, or where they are. */
const alternateNames: Record<string, string[]> = {
  Berlin: ['ברלין', 'برلين'],
  Cologne: ['Köln', 'קלן'],
  London: ['לונדון', 'لندن'],
  Munich: ['München', 'מינכן'],
  'New York': ['ניו יורק', 'نيويورك'],
  Paris: ['פריז', 'باريس'],
  'Tel Aviv': ['תל אביב', 'تل أبيب'],
};

const getAlternateNames = (name: string) => alternateNames[name] ?? [];

/** The search cluster's index of cities. */
export const citySearchRoutes: Route[] = [
  [
    'POST',
    '/city-search/:index/:type/_search',
    request => {
      const { query, size = 20 } = sent<Search>(request);
      const { country, words } = readQuery(query?.query_string.query);
      const found = cities.filter(
        city =>
          (!country || city.country === country) &&
          words.every(word =>
            plain([city.name, ...getAlternateNames(city.name)].join(' '))
              .split(' ')
              .some(part => part.startsWith(word)),
          ),
      );
      const hits = found.slice(0, size).map(city => ({
        _id: city.id,
        _source: {
          objectID: city.id,
          name: city.name,
          fullName: city.name,
          asciiName: city.name.normalize('NFD').replace(/\p{M}/gu, ''),
          alternateNames: getAlternateNames(city.name),
          countryCode: city.country.toUpperCase(),
          admin1: city.division,
        },
      }));
      return { hits: { total: found.length, hits } };
    },
  ],
];
