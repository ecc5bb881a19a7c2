import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import type { ActionType } from '../actionTypes';
import { makeAnsweringStore } from '../answeringStore';

const member = { id: 'me', token: 't', gender: 1, email: 'a@b.c', journey: { origin: 'Rome' }, settings: {} };
const presets = { loaded: true, data: [{ id: '1' }, { id: '2' }] };
const edited = { journey: { origin: 'Bari' }, settings: { language: 'it' } };

type Case = [ActionType, payload: unknown, expected: object];

it.each<Case>([
  ['AUTH/SET_TOKEN', { token: 'link' }, { user: { id: '', token: 'link' } }],
  ['AUTH/RESET_USER', undefined, { user: null, featureFlags: {} }],
  ['AUTH/SET_COMMUNITY', { community: { id: 'c' } }, { user: { ...member, community: { id: 'c' } } }],
  ['UPDATE_USER_LANGUAGE', 'it', { user: { ...member, settings: { language: 'it' } } }],
  [
    'UPDATE_USER_DESTINATION_NEIGHBORHOOD',
    { destinationNeighborhood: { id: 'n' } },
    { user: { ...member, journey: { origin: 'Rome', neighborhood: { id: 'n' } } } },
  ],
  [
    'PROFILE_UPDATE',
    { userId: 'me', data: { user: edited, gender: null } },
    { user: { ...member, ...edited, community: null } },
  ],
  ['DELETE_INSTAGRAM_TOKEN', {}, { user: { ...member, instagramToken: null, instagramV2Token: null } }],
  ['LOAD_FEATURE_FLAGS', { b: false, c: true }, { featureFlags: { a: true, b: false, c: true } }],
  ['LOAD_FEATURE_FLAGS', undefined, { featureFlags: { a: true, b: true } }],
  [
    'UPDATE_USER_PRESET',
    { data: { id: '2', filters: {} } },
    { userPresets: { data: [{ id: '1' }, { id: '2', filters: {} }] } },
  ],
  ['UPDATE_USER_PRESET', { data: { id: '3' } }, { userPresets: presets }],
  ['DELETE_USER_PRESET', { presetId: '1' }, { userPresets: { data: [{ id: '2' }] } }],
])('%s with %j', (type, payload, expected) => {
  const auth = { user: member, featureFlags: { a: true, b: true }, userPresets: presets };
  const { store } = makeAnsweringStore({ auth });
  store.dispatch({ type, payload });
  expect(store.getState().auth).toMatchObject(expected);
});

it('drops and reports a change of the member when nobody is signed in', () => {
  const report = jest.spyOn(ErrorsLogger, 'storeError').mockImplementation();
  const { store } = makeAnsweringStore();
  const before = store.getState();
  store.dispatch({ type: 'AUTH/EDIT_IMAGES', payload: { media: {} } });
  expect(store.getState()).toBe(before);
  expect(report).toHaveBeenCalledTimes(1);
});
