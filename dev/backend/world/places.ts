import { countries } from '@/core/countries/countries';
import type { Coordinates } from '@/core/records/common';

import { chance, idOf } from './ids';

type CityRow = [name: string, longitude: number, latitude: number, divisionCode?: string, division?: string];

/** Where members can move to, by country. */
// prettier-ignore
const cityRows: Record<string, CityRow[]> = {
  de: [['Berlin', 13.405, 52.52], ['Munich', 11.576, 48.137], ['Hamburg', 9.993, 53.551], ['Frankfurt', 8.682, 50.11], ['Cologne', 6.96, 50.938], ['Leipzig', 12.373, 51.34], ['Stuttgart', 9.183, 48.776], ['Düsseldorf', 6.773, 51.228], ['Freiburg', 7.842, 47.999], ['Bernau bei Berlin', 13.588, 52.68]],
  gb: [['London', -0.128, 51.507], ['Manchester', -2.242, 53.481], ['Edinburgh', -3.188, 55.953], ['Birmingham', -1.89, 52.486], ['Bristol', -2.587, 51.454], ['Brighton', -0.137, 50.822]],
  us: [['New York', -74.006, 40.713, 'NY', 'New York'], ['Los Angeles', -118.244, 34.052, 'CA', 'California'], ['San Francisco', -122.419, 37.775, 'CA', 'California'], ['Miami', -80.192, 25.762, 'FL', 'Florida'], ['Boston', -71.059, 42.36, 'MA', 'Massachusetts'], ['Chicago', -87.63, 41.878, 'IL', 'Illinois'], ['Portland', -122.676, 45.523, 'OR', 'Oregon'], ['Portland', -70.255, 43.661, 'ME', 'Maine']],
  il: [['Tel Aviv', 34.782, 32.085], ['Jerusalem', 35.214, 31.769], ['Haifa', 34.989, 32.794], ['Netanya', 34.853, 32.321], ["Be'er Sheva", 34.791, 31.252]],
  fr: [['Paris', 2.352, 48.857], ['Lyon', 4.836, 45.764], ['Marseille', 5.37, 43.296], ['Bordeaux', -0.579, 44.838], ['Nice', 7.262, 43.71]],
  ca: [['Toronto', -79.383, 43.653, 'ON', 'Ontario'], ['Montréal', -73.567, 45.502, 'QC', 'Québec'], ['Vancouver', -123.121, 49.283, 'BC', 'British Columbia'], ['Calgary', -114.071, 51.045, 'AB', 'Alberta']],
  pt: [['Lisbon', -9.139, 38.722], ['Porto', -8.629, 41.158], ['Faro', -7.935, 37.019]],
  es: [['Madrid', -3.704, 40.417], ['Barcelona', 2.173, 41.385], ['Valencia', -0.376, 39.47], ['Málaga', -4.421, 36.721]],
  it: [['Rome', 12.496, 41.903], ['Milan', 9.19, 45.464], ['Florence', 11.256, 43.77]],
  nl: [['Amsterdam', 4.904, 52.368], ['Rotterdam', 4.478, 51.924], ['Utrecht', 5.121, 52.091]],
  in: [['Mumbai', 72.878, 19.076], ['Delhi', 77.209, 28.614], ['Bengaluru', 77.595, 12.972], ['Pune', 73.857, 18.52]],
  br: [['São Paulo', -46.633, -23.551], ['Rio de Janeiro', -43.173, -22.907], ['Recife', -34.877, -8.054]],
  ae: [['Dubai', 55.271, 25.205], ['Abu Dhabi', 54.377, 24.454]],
  jp: [['Tokyo', 139.692, 35.69], ['Osaka', 135.502, 34.694]],
  no: [['Oslo', 10.752, 59.914], ['Bergen', 5.324, 60.393]],
  au: [['Sydney', 151.209, -33.869], ['Melbourne', 144.963, -37.814]],
};

type HoodRow = [name: string, longitude: number, latitude: number, street: string];

/** The neighborhoods of the larger cities, each with the street on which its places lie. */
// prettier-ignore
const hoodRows: Record<string, HoodRow[]> = {
  Berlin: [['Kreuzberg', 13.411, 52.498, 'Oranienstraße'], ['Neukölln', 13.437, 52.48, 'Weserstraße'], ['Mitte', 13.389, 52.527, 'Torstraße'], ['Prenzlauer Berg', 13.424, 52.54, 'Kastanienallee'], ['Friedrichshain', 13.454, 52.515, 'Boxhagener Straße'], ['Schöneberg', 13.353, 52.484, 'Akazienstraße'], ['Charlottenburg', 13.304, 52.516, 'Kantstraße'], ['Wedding', 13.366, 52.55, 'Müllerstraße']],
  Munich: [['Schwabing', 11.581, 48.166, 'Hohenzollernstraße'], ['Haidhausen', 11.599, 48.133, 'Weißenburger Straße']],
  London: [['Golders Green', -0.194, 51.572, 'Golders Green Road'], ['Hackney', -0.055, 51.545, 'Mare Street'], ['South Kensington', -0.174, 51.494, 'Old Brompton Road'], ['Southall', -0.375, 51.511, 'The Broadway']],
  'New York': [['Brooklyn Heights', -73.993, 40.696, 'Montague Street'], ['Astoria', -73.92, 40.764, 'Steinway Street'], ['Upper West Side', -73.975, 40.787, 'Amsterdam Avenue']],
  'Tel Aviv': [['Florentin', 34.769, 32.057, 'Vital Street'], ['Old North', 34.775, 32.09, 'Dizengoff Street'], ['Jaffa', 34.753, 32.052, 'Yefet Street']],
};

export type City = {
  id: string;
  name: string;
  country: string;
  location: Coordinates;
  division?: { code: string; name: string };
};

export const cities: City[] = Object.entries(cityRows).flatMap(([country, rows]) =>
  rows.map(([name, longitude, latitude, code, division]) => ({
    id: idOf('city', [name, code, country].filter(Boolean).join(' ')),
    name,
    country,
    location: [longitude, latitude],
    division: code && division ? { code, name: division } : undefined,
  })),
);

export const findCity = (name: string) => {
  const city = cities.find(each => each.name === name);
  if (!city) throw new Error(`no city ${name}`);
  return city;
};

export type Neighborhood = { id: string; name: string; city: string; street: string; location: Coordinates };

export const neighborhoods: Neighborhood[] = Object.entries(hoodRows).flatMap(([city, rows]) =>
  rows.map(([name, longitude, latitude, street]) => ({
    id: idOf('neighborhood', name),
    name,
    city,
    street,
    location: [longitude, latitude],
  })),
);

export const getCountry = (alpha2: string) => {
  const country = countries.find(each => each.alpha2 === alpha2.toLowerCase());
  if (!country) throw new Error(`no country ${alpha2}`);
  return country;
};

export type Address = {
  placeName: string;
  fullAddress: string;
  addressLine2: string;
  city: string;
  state: string;
  country: string;
  zipCode: string;
  coordinates: Coordinates;
};

/** An address in a neighborhood or, without one, in a city; `name` is what stands there. */
export function createAddress(name: string, hoodOrCity: string): Address {
  const hood = neighborhoods.find(each => each.name === hoodOrCity);
  const city = findCity(hood?.city ?? hoodOrCity);
  const [longitude, latitude] = hood?.location ?? city.location;
  const street = hood ? `${hood.street} ${1 + chance(name, 190)}` : '';
  const country = getCountry(city.country).name;
  const aside = (side: string) => (chance(`${name} ${side}`, 160) - 80) / 10_000;
  return {
    placeName: name,
    fullAddress: [street, city.name, country].filter(Boolean).join(', '),
    addressLine2: '',
    city: city.name,
    state: city.division?.code ?? '',
    country,
    zipCode: '',
    coordinates: [Number((longitude + aside('east')).toFixed(4)), Number((latitude + aside('north')).toFixed(4))],
  };
}
