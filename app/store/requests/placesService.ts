import { appConfig } from '@/core/config/appConfig';
import type { Coordinates } from '@/core/records/common';

import { logSearchFailure, searchClient } from './searchClient';

export type PlacePrediction = { description: string; place_id: string };

export type FoundPlace = {
  name: string;
  formatted_address: string;
  place_id: string;
  photos?: { photo_reference: string }[];
};

export type PlaceDetails = { formatted_phone_number?: string; website?: string };

type Answer = {
  /** Addresses and places that fit what was typed so far. */
  predictions?: PlacePrediction[];
  results?: FoundPlace[];
  result?: PlaceDetails;
};

const addressOf = (endpoint: string) => `${appConfig.providers.googlePlacesAPI.url.replace(/\/$/, '')}/${endpoint}`;

const getKey = () => appConfig.providers.googlePlacesAPI.apiKey;

/** The service wants the latitude first. */
const locationOf = ([longitude, latitude]: Coordinates | []) =>
  longitude === undefined ? undefined : `${latitude},${longitude}`;

const noMatch: Answer = { predictions: [], results: [] };

/** Has no field after a failure. */
async function ask(endpoint: string, params: object, failure: string): Promise<Answer> {
  try {
    const { data } = await searchClient.get<Answer & { status: string }>(addressOf(endpoint), { params });
    if (data.status === 'ZERO_RESULTS') return noMatch;
    return data.status === 'OK' ? data : {};
  } catch (err) {
    logSearchFailure(failure, err);
    return {};
  }
}

type AddressSearch = {
  input: string;
  /** ISO 3166-1 alpha-2 */
  country?: string;
  /** Such as "geocode|establishment" or "(cities)". */
  types?: string;
  /** Narrows the search, as if it had been typed first. */
  prefix?: string;
  /** Addresses around them come first. */
  coordinates?: Coordinates | [];
};

/** Guesses the address or place that is being typed. */
async function search({ input, country, types = '', prefix = '', coordinates = [] }: AddressSearch) {
  const location = locationOf(coordinates);
  const params = {
    input: prefix ? `${prefix},${input}` : input,
    key: getKey(),
    ...(location && { location, radius: 180000 }),
    ...(country && { components: `country:${country}` }),
    types,
  };
  return (await ask('autocomplete/json', params, 'google search places failed')).predictions;
}

type PlaceSearch = { query: string; region?: string; coordinates?: Coordinates | [] };

/** Finds places by name around the coordinates. */
async function placeSearch({ query, region, coordinates = [] }: PlaceSearch) {
  const params = { query, region, key: getKey(), radius: 50000, location: locationOf(coordinates) };
  return (await ask('textsearch/json', params, 'google place search failed')).results;
}

type DetailsRequest = { googlePlaceId: string; fields?: string[] };

async function getPlaceDetails({ googlePlaceId, fields = ['formatted_phone_number', 'website'] }: DetailsRequest) {
  const params = { placeid: googlePlaceId, fields: fields.join(','), key: getKey() };
  return (await ask('details/json', params, 'google search places failed')).result;
}

type PhotoRequest = { photoReference: string; maxWidth: number; maxHeight: number };

/** The address of a place's photo. It holds the app's key, so it is for showing only, never for keeping or sending. */
const placePhoto = ({ photoReference, maxWidth, maxHeight }: PhotoRequest) =>
  searchClient.getUri({
    url: addressOf('photo'),
    params: { photoreference: photoReference, maxwidth: maxWidth, maxheight: maxHeight, key: getKey() },
  });

/** The address to which a photo's address leads, which holds no key and so may be kept and sent. */
async function findPublicPhoto(photo: string) {
  try {
    const { request } = await searchClient.get<unknown, { request?: { responseURL?: string } }>(photo, {
      responseType: 'blob',
    });
    const address = request?.responseURL ?? '';
    return /^https?:/.test(address) && !/[?&]key=/.test(address) ? address : undefined;
  } catch (err) {
    logSearchFailure('google place photo failed', err);
    return undefined;
  }
}

/** Addresses and places of the whole world. No call of it fails: it answers nothing instead. */
export const placesService = { search, placeSearch, getPlaceDetails, placePhoto, findPublicPhoto };
