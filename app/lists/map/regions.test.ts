import type { Coordinates } from '@/core/records/common';

import { createMapLink } from './mapLinks';
import { getMapLocationFromEntities, isCoordinatesInMapRegion } from './regions';

test.each<[Coordinates[], object]>([
  [[[34.78, 32.08]], { longitude: 34.78, latitude: 32.08, longitudeDelta: 0.002, latitudeDelta: 0.002 }],
  [
    [
      [11, 50.5],
      [10, 50],
      [10.5, 50.25],
    ],
    { longitude: 10.5, latitude: 50.25, longitudeDelta: 1.2, latitudeDelta: 0.8 },
  ],
])('a map of %j shows %j', (places, region) => expect(getMapLocationFromEntities(places)).toEqual(region));

test.each<[Coordinates, boolean]>([
  [[0.44, 0], true],
  [[0.45, 0], false],
  [[0, -0.39], true],
  [[0, 0.41], false],
])('%j lies well within the map: %s', (coordinates, expected) => {
  const region = { latitude: 0, longitude: 0, latitudeDelta: 1, longitudeDelta: 1 };
  expect(isCoordinatesInMapRegion({ coordinates, region })).toBe(expected);
});

test('links name the latitude first, and the address as one value', () => {
  const place = { latitude: 32.08, longitude: 34.78, fullAddress: 'Vital 5, Tel Aviv & Jaffa' };
  const address = 'Vital%205%2C%20Tel%20Aviv%20%26%20Jaffa';
  expect(createMapLink(place)).toMatch(new RegExp(`/\\?sll=32.08,34.78&z=15&ll=32.08,34.78&address=${address}$`));
  expect(createMapLink({ ...place, provider: 'google', zoomLevel: 20 })).toMatch(
    new RegExp(`/maps\\?q=${address}&center=32.08,34.78&z=20$`),
  );
});
