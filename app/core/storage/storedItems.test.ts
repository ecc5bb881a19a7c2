import { deviceStore } from '@/platform/deviceStore/deviceStore';

import { onStorageFailure, StorageItem, type StorageFailure } from './StorageItem';
import { commentAs, hiddenPinnedItems, hiddenPosts, medias, misc, user } from './storedItems';

const stored = async (key: string) => JSON.parse((await deviceStore.get(key)) ?? 'null');
const store = (key: string, value: unknown) => deviceStore.set(key, JSON.stringify(value));

const failures: StorageFailure[] = [];
onStorageFailure(failure => failures.push(failure));

beforeEach(async () => {
  failures.length = 0;
  for (const key of ['item', 'user', 'misc', 'medias', 'hiddenPosts', 'hiddenPinnedItems'])
    await deviceStore.remove(key);
});
afterEach(() => jest.restoreAllMocks());

describe('StorageItem', () => {
  type Value = { a?: number; b?: { c?: number; d?: number } };
  const item = new StorageItem<Value>('item');

  test('reads nothing, a whole value and a value at a path', async () => {
    expect(await item.get()).toBeNull();
    expect(await item.get('b.c')).toBeUndefined();
    await item.set({ b: { c: 1 } });
    expect(await item.get('b.c')).toBe(1);
  });

  test('update replaces the given fields and keeps the others', async () => {
    await item.update({ a: 0, b: { c: 1 } });
    await item.update({ b: { d: 2 } });
    expect(await item.get()).toEqual({ a: 0, b: { d: 2 } });
  });

  test('overlapping changes all last, and a removal is not undone', async () => {
    const count = () => item.change(value => ({ a: (value?.a ?? 0) + 1 }));
    await Promise.all([count(), count(), item.update({ b: {} }), count()]);
    expect(await item.get()).toEqual({ a: 3 });
    await Promise.all([count(), item.remove()]);
    expect(await item.get()).toBeNull();
  });

  test('a damaged value is reported, reads as absent and can be written again', async () => {
    await deviceStore.set('item', '{"a":');
    expect(await item.get()).toBeNull();
    expect(failures).toEqual([expect.objectContaining({ key: 'item', err: expect.any(SyntaxError) })]);
    await item.update({ a: 1 });
    expect(await item.get()).toEqual({ a: 1 });
  });

  test('a failing store is reported and rejects, and nothing is overwritten', async () => {
    await item.set({ a: 1 });
    const error = new Error('locked');
    jest
      .spyOn(deviceStore, 'get')
      .mockRejectedValueOnce(error)
      .mockRejectedValueOnce(error)
      .mockRejectedValueOnce(error);
    await expect(item.get()).rejects.toBe(error);
    await expect(item.update({ b: {} })).rejects.toBe(error);
    expect(failures).toHaveLength(2);
    expect(await item.peek()).toBeNull();
    expect(failures).toHaveLength(2);
    expect(await item.get()).toEqual({ a: 1 });
  });

  test('what a full device refuses lasts as long as the app runs, and until it is taken', async () => {
    const read = () => Promise.all([item.get(), item.peek()]);
    await item.set({ a: 1 });
    const set = jest.spyOn(deviceStore, 'set').mockRejectedValue(new Error('full'));
    await item.set({ a: 2 });
    await item.update({ b: {} });
    expect(await read()).toEqual([
      { a: 2, b: {} },
      { a: 2, b: {} },
    ]);
    expect(failures).toHaveLength(2);
    jest.spyOn(deviceStore, 'remove').mockRejectedValueOnce(new Error('full'));
    await expect(item.remove()).rejects.toThrow('full');
    expect(await read()).toEqual([null, null]);
    expect(await stored('item')).toEqual({ a: 1 });

    set.mockRestore();
    await item.set({ a: 3 });
    await store('item', { a: 4 });
    expect(await item.get()).toEqual({ a: 4 });
  });
});

describe('user', () => {
  test('settings are merged over a stored member', async () => {
    await user.set({ id: 'u1', token: 't', settings: { language: 'he', showAge: true } });
    await user.updateSettings({ language: 'fr' });
    await user.markGroupAsVisitedFirstTime({ groupId: 'g1' });
    expect(await user.get()).toEqual({
      id: 'u1',
      token: 't',
      settings: { language: 'fr', showAge: true },
      visitedGroups: { g1: true },
    });
  });

  test('a part of a member never passes for a signed-in one', async () => {
    await user.updateSettings({ language: 'fr' });
    await user.update({ name: 'Dana' });
    expect(await stored('user')).toBeNull();
    await store('user', { settings: {} });
    expect(await user.get()).toBeNull();
  });
});

describe('misc', () => {
  test('removing it keeps what belongs to the device', async () => {
    await misc.set({ hasOpened: true, language: 'fr', annotations: { welcome: true }, isNewUser: true });
    await misc.remove();
    expect(await misc.get()).toEqual({ annotations: { welcome: true }, hasOpened: true });
    await deviceStore.remove('misc');
    await misc.remove();
    expect(await misc.get()).toEqual({ annotations: {} });
  });

  test('the first session lasts until the app has opened', async () => {
    expect(await misc.isFirstSession()).toBe(true);
    await Promise.all([misc.updateHasOpened(), misc.updateAnnotations({ alert: true })]);
    expect(await misc.isFirstSession()).toBe(false);
    expect(await misc.get('annotations')).toEqual({ alert: true });
  });
});

test('a pinned post is hidden once, as the latest', async () => {
  for (const id of ['p1', 'p2', 'p1']) await hiddenPinnedItems.add(id);
  expect(await hiddenPinnedItems.get()).toEqual(['p2', 'p1']);
  expect(await hiddenPinnedItems.has('p1')).toBe(true);
  expect(await hiddenPinnedItems.has('p3')).toBe(false);
});

test('hidden posts come back when their time has passed', async () => {
  const inAnHour = { expiration: Date.now() + 3_600_000 };
  await hiddenPosts.set({ p1: true, p2: { expiration: Date.now() - 3_600_000 }, p3: inAnHour });
  await hiddenPosts.checkAndRemoveExpired();
  expect(await hiddenPosts.get()).toEqual({ p1: true, p3: inAnHour });
});

test('galleries are kept for a day', async () => {
  const hoursAgo = (hours: number) => ({
    gallery: [],
    lastUpdate: new Date(Date.now() - hours * 3_600_000).toISOString(),
  });
  await medias.set({ instagram: { 'a.b': hoursAgo(23), old: hoursAgo(25), odd: { gallery: [], lastUpdate: '?' } } });
  medias.init();
  expect(Object.keys(await medias.getInstagramGalleries())).toEqual(['a.b']);
  await medias.addInstagramGalleryToCache({ key: 'new', gallery: [{ url: 'picture' }] });
  await medias.removeInstagramGalleryFromCache('a.b');
  expect(await medias.get('instagram.new.gallery')).toEqual([{ url: 'picture' }]);
  expect(await medias.shouldRevokeGallery('new')).toBe(false);
  expect(await medias.shouldRevokeGallery('a.b')).toBe(true);
});

test('who comments were written as keeps its older key', async () => {
  await commentAs.set({ id: 'page1' });
  expect(await stored('postAs')).toEqual({ id: 'page1' });
});
