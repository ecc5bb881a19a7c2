import { idOf } from './ids';
import type { Page } from './pages';
import { cities, createAddress, getCountry, neighborhoods, type Address } from './places';

export type Place = {
  id: string;
  kind: 'city' | 'street' | 'business';
  country: string;
  address: Address;
  page?: Page;
  phone?: string;
  website?: string;
};

/** Businesses of which the community has no page yet. */
const strangers = [
  ['Bäckerei Sonnenkorn', 'Neukölln', '+49 30 5557104', 'sonnenkorn.example'],
  ['Fahrradwerkstatt Speiche', 'Kreuzberg', '+49 30 5557188', 'speiche.example'],
  ['Zahnarztpraxis am Park', 'Schöneberg', '+49 30 5557123'],
  ['Second Chapter Books', 'Prenzlauer Berg'],
] as const;

const fixedPlaces: Place[] = [
  ...cities.map(({ id, name, country, division, location }): Place => ({
    id,
    kind: 'city',
    country,
    address: {
      placeName: name,
      fullAddress: [name, division?.code, getCountry(country).name].filter(Boolean).join(', '),
      addressLine2: '',
      city: name,
      state: division?.code ?? '',
      country: getCountry(country).name,
      zipCode: '',
      coordinates: location,
    },
  })),
  ...neighborhoods.flatMap(({ name, street }) =>
    ['a', 'b', 'c'].map((number): Place => {
      const address = createAddress(`${street} ${number}`, name);
      const country = cities.find(city => city.name === address.city)?.country ?? '';
      return {
        id: idOf('place', `${street} ${number}`),
        kind: 'street',
        country,
        address: { ...address, placeName: address.fullAddress.split(',')[0] ?? street },
      };
    }),
  ),
  ...strangers.map(([name, hood, phone, website]): Place => ({
    id: idOf('place', name),
    kind: 'business',
    country: 'de',
    address: createAddress(name, hood),
    phone,
    website,
  })),
];

/** Everything that the places service knows: cities, some addresses, and the community's businesses. */
export const getPlaces = (pages: Map<string, Page>): Place[] => [
  ...fixedPlaces,
  ...[...pages.values()].flatMap((page): Place[] => {
    const country = cities.find(({ name }) => name === page.address?.city)?.country ?? '';
    return page.address && page.googlePlaceId
      ? [{ id: page.googlePlaceId, kind: 'business', country, address: page.address, page }]
      : [];
  }),
];

export const findAddress = (pages: Map<string, Page>, placeId: string | null | undefined) =>
  getPlaces(pages).find(({ id }) => id === placeId)?.address ?? null;
