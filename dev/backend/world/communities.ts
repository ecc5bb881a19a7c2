import type { Coordinates } from '@/core/records/common';

import { idOf } from './ids';
import { findCity, getCountry, neighborhoods } from './places';

export type NationalityGroup = {
  id: string;
  name: string;
  /** Alpha-2 codes. */
  origins: string[];
  destination: string;
  /** What its people are called in the app's texts. */
  nativesName: string;
  language: string;
  cities: [name: string, members: number][];
};

type Row = [
  name: string,
  origins: string,
  destination: string,
  nativesName: string,
  language: string,
  cities: NationalityGroup['cities'],
];

/**
 * Two of them gather the Israelis of the USA, so that newcomers choose. Countries without a group of their own are
 * offered those of the same destination; Japan and Norway have none at all.
 */
// prettier-ignore
const rows: Row[] = [
  ['Israelis in Germany', 'il', 'de', 'Israelis', 'he', [['Berlin', 1214], ['Munich', 238], ['Frankfurt', 157], ['Hamburg', 131], ['Leipzig', 64], ['Cologne', 41]]],
  ['Israelis in the United Kingdom', 'il', 'gb', 'Israelis', 'he', [['London', 2040], ['Manchester', 118]]],
  ['Israelis in the USA', 'il', 'us', 'Israelis', 'he', [['New York', 5210], ['Los Angeles', 3127], ['Miami', 940], ['Boston', 611]]],
  ['English speaking Israelis in the USA', 'il', 'us', 'Israelis', 'en', [['New York', 830], ['San Francisco', 702]]],
  ['Israelis in Portugal', 'il', 'pt', 'Israelis', 'he', [['Lisbon', 3]]],
  ['French in the United Kingdom', 'fr', 'gb', 'French', 'fr', [['London', 2870], ['Edinburgh', 214]]],
  ['French in the USA', 'fr', 'us', 'French', 'fr', [['New York', 1905], ['San Francisco', 720], ['Miami', 388]]],
  ['French in Israel', 'fr', 'il', 'French', 'fr', [['Tel Aviv', 1480], ['Jerusalem', 905], ['Netanya', 760]]],
  ['Indians in the United Kingdom', 'in', 'gb', 'Indians', 'en', [['London', 3312], ['Birmingham', 640]]],
  ['Indians in Germany', 'in', 'de', 'Indians', 'en', [['Berlin', 902], ['Munich', 744], ['Stuttgart', 310]]],
  ['Latinos in Germany', 'br,ar,co,mx,cl', 'de', 'Latinos', 'es-mx', [['Berlin', 1120], ['Hamburg', 260]]],
  ['Latinos in the USA', 'mx,br,co,ve,ar', 'us', 'Latinos', 'es-mx', [['Miami', 6480], ['New York', 4105]]],
  ['Arabs in Germany', 'sy,lb,eg,ma,jo,tn', 'de', 'Arabs', 'ar', [['Berlin', 1630], ['Hamburg', 420]]],
  ['South Asians in Canada', 'in,pk,bd,np,lk', 'ca', 'South Asians', 'en', [['Toronto', 4020], ['Vancouver', 1210]]],
];

export const nationalityGroups: NationalityGroup[] = rows.map(
  ([name, origins, destination, nativesName, language, cities]) => ({
    id: idOf('nationalityGroup', name),
    name,
    origins: origins.split(','),
    destination,
    nativesName,
    language,
    cities,
  }),
);

/** The members of one nationality group in one city. */
export type Community = {
  id: string;
  name: string;
  city: string;
  members: number;
  nationalityGroupId: string;
  language: string;
  location: Coordinates;
};

export const communities: Community[] = nationalityGroups.flatMap(({ id, name, language, cities }) =>
  cities.map(([city, members]) => ({
    id: idOf('community', `${name}, ${city}`),
    name: `${name.replace(/ in .*/, '')} in ${city}`,
    city,
    members,
    nationalityGroupId: id,
    language,
    location: findCity(city).location,
  })),
);

const currencies: Record<string, string> = { us: 'USD', ca: 'CAD', ae: 'AED' };

/** The community as the app knows it. */
export function describeCommunity({ city, members, language, nationalityGroupId, location, ...community }: Community) {
  const { id: cityId, country } = findCity(city);
  const hasHoods = neighborhoods.some(each => each.city === city);
  return {
    ...community,
    slug: community.name.toLowerCase().replaceAll(' ', '-'),
    cityName: city,
    nationalityGroupId,
    destinationTagName: hasHoods ? city.toLowerCase().replace(' ', '') : undefined,
    // Each is of one city, so that its members may move to another.
    destinationPartitionLevel: 'neighbourhood',
    destinationCountryCode: country,
    placeSearchCountryFilter: country,
    destinationGooglePlaceId: cityId,
    destinationLocation: location,
    destinationPricing: {
      currencyCode: currencies[country] ?? 'EUR',
      maxRent: 4000,
      maxSublet: 2500,
      maxBuySell: 1_200_000,
      maxGiveAndTake: 2000,
    },
    defaultLanguage: language,
    popularTags: ['eatDrink', 'family', 'legal'],
    totals: { users: members },
  };
}

const countMembers = ({ cities }: NationalityGroup) => cities.reduce((sum, [, members]) => sum + members, 0);

/** The nationality group as the app knows it, with counts of its content where they are known. */
export function describeNationalityGroup(group: NationalityGroup, contentTotals: Record<string, number> = {}) {
  const origins = group.origins.map(getCountry);
  const destination = getCountry(group.destination);
  const users = countMembers(group);
  return {
    id: group.id,
    name: group.name,
    originNumericCountryCodes: origins.map(({ countryCode }) => countryCode),
    originCountryName: origins[0]?.name,
    originNativesName: group.nativesName,
    destinationNumericCountryCode: destination.countryCode,
    destinationCountryName: destination.name,
    destinationUseImperialSystem: ['us', 'gb'].includes(group.destination),
    defaultLanguage: group.language,
    topCities: group.cities.map(([name, count]) => ({ cityId: findCity(name).id, name, count })),
    regionIds: [],
    totals: {
      users,
      usersByOrigin: Object.fromEntries(
        origins.map(({ countryCode }, index) => [
          countryCode,
          Math.floor(users / origins.length) + (index === 0 ? users % origins.length : 0),
        ]),
      ),
      ...contentTotals,
    },
    featureFlags: {
      dealsVisibleTo: 'all',
      useCountryGranularityFeatures: origins.length > 1,
      showGenderFilter: true,
      showPublishTime: true,
    },
    refProgram: { active: group.destination === 'de', maxUsers: 10, sumPerUser: 5 },
    infoReferences: {
      expertsForm: 'https://forms.example/experts',
      insidersForm: 'https://forms.example/insiders',
      insidersGuide: idOf('post', 'registration-guide'),
    },
  };
}
