import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { makeAnsweringStore } from '../../../test/answeringStore';
import type { StoreAction } from '../actionTypes';

const member = { id: 'me', token: 't', gender: 1, email: 'a@b.c', journey: { origin: 'Rome' }, settings: {} };
const community = { id: 'c', name: 'Rome' };
const presets = { loaded: true, data: [{ id: '1' }, { id: '2' }] };
const edited = { id: 'me', name: 'Ann', journey: { origin: 'Bari' }, settings: { language: 'it' } };

it.each<[StoreAction, object]>([
  [{ type: 'AUTH/SET_TOKEN', payload: { token: 'link' } }, { user: { id: '', token: 'link' } }],
  [{ type: 'AUTH/RESET_USER' }, { user: null, featureFlags: {} }],
  [{ type: 'AUTH/SET_COMMUNITY', payload: { community } }, { user: { ...member, community } }],
  [{ type: 'UPDATE_USER_LANGUAGE', payload: 'it' }, { user: { ...member, settings: { language: 'it' } } }],
  [
    { type: 'UPDATE_USER_DESTINATION_NEIGHBORHOOD', payload: { destinationNeighborhood: { id: 'n' } } },
    { user: { ...member, journey: { origin: 'Rome', neighborhood: { id: 'n' } } } },
  ],
  [
    { type: 'PROFILE_UPDATE', payload: { userId: 'me', data: { user: edited, gender: null } } },
    { user: { ...member, ...edited, community: null } },
  ],
  [
    { type: 'DELETE_INSTAGRAM_TOKEN', payload: { userId: 'me' } },
    { user: { ...member, instagramToken: null, instagramV2Token: null } },
  ],
  [{ type: 'LOAD_FEATURE_FLAGS', payload: { b: false, c: true } }, { featureFlags: { a: true, b: false, c: true } }],
  [{ type: 'LOAD_FEATURE_FLAGS' }, { featureFlags: { a: true, b: true } }],
  [
    { type: 'UPDATE_USER_PRESET', payload: { data: { id: '2', filters: {} } } },
    { userPresets: { data: [{ id: '1' }, { id: '2', filters: {} }] } },
  ],
  [{ type: 'UPDATE_USER_PRESET', payload: { data: { id: '3' } } }, { userPresets: presets }],
  [{ type: 'DELETE_USER_PRESET', payload: { presetId: '1' } }, { userPresets: { data: [{ id: '2' }] } }],
])('%j', (action, expected) => {
  const auth = { user: member, featureFlags: { a: true, b: true }, userPresets: presets };
  const { store } = makeAnsweringStore({ auth });
  store.dispatch(action);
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
