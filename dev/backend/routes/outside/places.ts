/*
 * Answers the requests of a places service out of the world's directory: suggestions while typing,
 * a text search, details and photos. Both searches share one path, which filters by country, type
 * and words, sorts by distance and keeps five. The place's id runs through all answers, as
 * place_id for the details and as photo_reference for the photo.
 */
import { Reply, type Route } from '../../route';
import { getPlaces, type Place } from '../../world/directory';
import { getPicture } from '../../world/pictures';

/**
 * NFD parts a letter from its accent, and then the marks are dropped, so that "Café" and "cafe"
 * are equal.
 */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** Every typed word begins one of the place's. */
function fits({ address }: Place, input = '') {
  const words = plain(`${address.placeName} ${address.fullAddress}`).split(/[\s,]+/);
  // "caf ber" fits "Café Nord, Berlin". An empty input, or a space at its end, yields an empty
  // word, which begins every word and so excludes nothing.
  return plain(input)
    .split(/[\s,]+/)
    .every(typed => words.some(word => word.startsWith(typed)));
}

/**
 * Used both to filter and to fill the types of a suggestion: "geocode" finds cities and streets,
 * "establishment" finds businesses only.
 */
const typesOf = { city: ['locality', 'geocode'], street: ['geocode'], business: ['establishment'] };

/** "(cities)", or types joined by "|". */
const isOfType = ({ kind }: Place, types = '') =>
  types === '(cities)' ? kind === 'city' : !types || typesOf[kind].some(type => types.split('|').includes(type));

const answer = (name: string, found: unknown[]) => ({
  status: found.length > 0 ? 'OK' : 'ZERO_RESULTS',
  [name]: found,
});

/** Latitude before longitude, as everywhere in this service. */
const distanceFrom = (location: string | undefined) => {
  const [latitude = 0, longitude = 0] = (location ?? '').split(',').map(Number);
  // The directory keeps longitude first, hence the crossed indices. The result is in degrees and
  // good for comparing only. Without a location every place is at 0, and the stable sort leaves
  // the directory's order.
  return ({ address }: Place) =>
    location ? Math.hypot(address.coordinates[0] - longitude, address.coordinates[1] - latitude) : 0;
};

function search(
  places: Place[],
  { input, country, types, location }: Record<'input' | 'country' | 'types' | 'location', string | undefined>,
) {
  // Made once for the whole search. The filter below yields a new array, so sorting in place
  // doesn't disturb the list from getPlaces.
  const distance = distanceFrom(location);
  return places
    .filter(place => (!country || place.country === country) && isOfType(place, types) && fits(place, input))
    .sort((one, other) => distance(one) - distance(other))
    .slice(0, 5);
}

export const placesRoutes: Route[] = [
  [
    'GET',
    '/places/maps/api/place/autocomplete/json',
    ({ query: { input, components, types, location } }, { pages }) => {
      // "country:DE" becomes "de", which is compared with the place's country as it is. Without
      // components it stays undefined and every country passes.
      const country = components?.replace('country:', '').toLowerCase();
      const found = search(getPlaces(pages), { input, country, types, location });
      return answer(
        'predictions',
        found.map(({ id, kind, address }) => ({
          id,
          place_id: id,
          description: kind === 'business' ? `${address.placeName}, ${address.fullAddress}` : address.fullAddress,
          structured_formatting: { main_text: address.placeName, secondary_text: address.fullAddress },
          types: typesOf[kind],
        })),
      );
    },
  ],
  [
    'GET',
    '/places/maps/api/place/textsearch/json',
    ({ query: { query: input, region, location } }, { pages }) => {
      const found = search(getPlaces(pages), {
        input,
        country: region?.toLowerCase(),
        types: 'establishment',
        location,
      });
      // The photo route turns the first character of photo_reference into the number of a picture,
      // so a place shows the same picture each time.
      return answer(
        'results',
        found.map(({ id, address }) => ({
          id,
          place_id: id,
          name: address.placeName,
          formatted_address: address.fullAddress,
          geometry: { location: { lat: address.coordinates[1], lng: address.coordinates[0] } },
          photos: [{ photo_reference: id }],
        })),
      );
    },
  ],
  [
    'GET',
    '/places/maps/api/place/details/json',
    ({ query }, { pages }) => {
      const place = getPlaces(pages).find(({ id }) => id === query.placeid);
      if (!place) return { status: 'NOT_FOUND' };
      // The page's first phone number and its website step in where the place has none of its own.
      // The page must be taken out before them, as defaults are worked out from left to right.
      const { address, page, phone = page?.phones[0]?.number, website = page?.website } = place;
      return {
        status: 'OK',
        result: {
          name: address.placeName,
          formatted_address: address.fullAddress,
          formatted_phone_number: phone,
          website: website && `https://${website}`,
        },
      };
    },
  ],
  [
    'GET',
    '/places/maps/api/place/photo',
    // The real one leads to an address without the app's key, too.
    ({ query }) => new Reply('', { location: getPicture('shop', query.photoreference?.charCodeAt(0) ?? 0).url }, 302),
  ],
];
