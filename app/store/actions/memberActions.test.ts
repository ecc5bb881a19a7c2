import { getUsersAround } from './memberActions';
import { makeAnsweringStore } from '../../../test/answeringStore';

it('keeps the neighbours of a place under its name', async () => {
  const { store, requests } = makeAnsweringStore({}, { 'users.around': { data: [{ id: 'noa' }] } });
  await store.dispatch(getUsersAround({ latitude: 52.5, longitude: 13.4, name: 'Berlin', numberOfUsers: 5 }));
  expect(requests).toEqual([['users.around', { latitude: 52.5, longitude: 13.4, perPage: 5 }]]);
  expect(store.getState().users.around.Berlin?.data).toEqual([{ id: 'noa' }]);
});
