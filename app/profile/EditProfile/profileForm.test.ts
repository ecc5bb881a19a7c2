import type { ProfileRecord } from '@/core/records/member';

import { createForm, isValid, movesMember, toDelta, type ProfileForm } from './profileForm';

const profile: ProfileRecord = {
  user: {
    id: 'me',
    community: { id: 'berlin', name: 'Berlin', cityName: 'Berlin' },
    journey: { originCountry: { countryCode: 376, name: 'Israel' }, arrivedDate: '2024-03-01T10:00:00.000Z' },
  },
  name: { firstName: 'Maya', lastName: 'Levi' },
  settings: { showAge: true, language: 'en' },
};

const save = (changes: Partial<ProfileForm> = {}) => toDelta({ ...createForm(profile), ...changes });

it('sends nothing of what was neither there nor edited', () => {
  const sent: unknown = JSON.parse(JSON.stringify(save()));
  expect(sent).toEqual({
    user: {
      name: 'Maya Levi',
      journey: { arrivedDate: '2024-03-01T10:00:00.000Z', originCountryName: 'Israel' },
    },
    name: { firstName: 'Maya', lastName: 'Levi' },
    workDetails: {},
    birthday: null,
    relationship: 7,
    numOfKids: 0,
    gender: 3,
    settings: { showAge: true },
    communityId: 'berlin',
  });
});

it.each<[string, Partial<ProfileForm>, object]>([
  [
    'a chosen city goes by name and id',
    { currentlyLiveInCity: { value: 'Munich', cityId: 'm1' }, currentlyLiveIn: { value: null, id: null } },
    { user: { journey: { destinationCityName: 'Munich', destinationCityId: 'm1', currentlyLiveInId: null } } },
  ],
  [
    'a cleared city has no name',
    { currentlyLiveInCity: { value: null, cityId: null } },
    { user: { journey: { destinationCityName: undefined, destinationCityId: null } } },
  ],
  ['deleted texts are emptied', { bio: '', workTitle: { value: '' } }, { bio: null, workDetails: { title: null } }],
  ['a birthday is a calendar day', { birthday: new Date(1990, 2, 5) }, { birthday: '1990-03-05T00:00:00.000Z' }],
  ['and stays the server’s day', { birthday: '1990-03-05T22:00:00.000Z' }, { birthday: '1990-03-05T00:00:00.000Z' }],
  [
    'so is an arrival that was chosen here',
    { journeyArrivedDate: new Date(2024, 4, 1) },
    { user: { journey: { arrivedDate: '2024-05-01T00:00:00.000Z' } } },
  ],
])('%s', (_what, changes, expected) => expect(save(changes)).toMatchObject(expected));

it('knows when the member belongs elsewhere afterwards, and when a name is still wrong', () => {
  const form = createForm(profile);
  expect(movesMember(profile, form)).toBe(false);
  expect(movesMember(profile, { ...form, community: { id: 'munich', name: 'Munich' } })).toBe(true);
  expect(movesMember(profile, { ...form, originCountry: { name: null } })).toBe(true);
  expect([isValid(form), isValid({ ...form, lastName: { value: 'L', isValid: false } })]).toEqual([true, false]);
});
