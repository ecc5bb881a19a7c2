import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { fetchTop } from './actions/pagedListActions';
import { makeStore } from './makeStore';
import { slotPath } from './slots/paths';
import { makeAnsweringStore } from '../../test/answeringStore';

const member = { id: 'm1', token: 'secret' };

const loadedStore = () => {
  const initial = makeStore().getState();
  const initialState = {
    ...initial,
    auth: { ...initial.auth, user: member },
    general: { ...initial.general, annotations: { welcome: true }, isAppMenuShown: true },
    groups: { ...initial.groups, suggested: { isFetchingTop: true } },
  };
  return { initial, store: makeStore({ initialState }) };
};

describe('the store', () => {
  it('returns to its initial state at sign-out, slots in slices included', () => {
    const { initial, store } = loadedStore();
    store.dispatch({ type: 'AUTH/LOGOUT_SUCCESS' });
    expect(store.getState()).toEqual(initial);
  });

  it('keeps the session and the seen annotations at a reset', () => {
    const { initial, store } = loadedStore();
    store.dispatch({ type: 'RESET_STORE' });
    expect(store.getState()).toEqual({
      ...initial,
      auth: { ...initial.auth, user: member },
      general: { ...initial.general, annotations: { welcome: true } },
    });
  });

  it('reports a reducer that throws and drops its action', () => {
    const report = jest.spyOn(ErrorsLogger, 'storeError').mockImplementation();
    const { store } = loadedStore();
    const before = store.getState();
    const broken = Object.defineProperty({ type: 'RESET_STORE' as const }, 'type', {
      get() {
        throw new Error('unreadable');
      },
    });
    expect(store.dispatch(broken)).toBeInstanceOf(Error);
    expect(store.getState()).toBe(before);
    expect(report).toHaveBeenCalledTimes(1);
  });

  it('tells subscribers once that a page is awaited, and once each of its records and of the list', async () => {
    const { store } = makeAnsweringStore({}, { 'feed.news': { data: [{ id: 'p1' }] } });
    const heard = jest.fn();
    store.subscribe(heard);
    const query = { domain: 'feed', key: 'news' } as const;
    const fetching = store.dispatch(
      fetchTop({ reducerStatePath: slotPath('newsFeed'), query, normalizedSchema: 'FEED' }),
    );
    expect(heard).toHaveBeenCalledTimes(1);
    await fetching;
    expect(heard).toHaveBeenCalledTimes(3);
    expect(store.getState().newsFeed.data).toEqual(['p1']);
  });
});
