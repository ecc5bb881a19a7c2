import type { StockPhotoRecord } from '@/core/records/stockPhoto';
import { closeOutsourceMediaPickerModal, showOutsourceMediaPickerModal } from '@/store/actions/generalActions';
import { makeStore } from '@/store/makeStore';
import type { StockPhotoPicker } from '@/store/overlays';
import { publishStore, type AppStore } from '@/store/publishedStore';

import { baseOutsourceMediaService } from './baseOutsourceMediaService';
import { selectStockPhoto } from './selectStockPhoto';
import type { Backend } from '../../../../dev/backend/server';
import { startForTests } from '../../../../dev/backend/startForTests';
import { memberId } from '../../../../dev/backend/world/members';

const source = 'unsplash';
const key = 'local-stock-photos-key';

let backend: Backend;
let store: AppStore;
let photo: StockPhotoRecord;
beforeAll(async () => {
  backend = await startForTests();
  backend.world.sessions.set('session', memberId('maya'));
  store = makeStore();
  publishStore(store);
  store.dispatch({ type: 'AUTH/SET_USER', payload: { id: memberId('maya'), token: 'session' } });
});
afterAll(() => backend.close());

it.each([
  ['of the provider’s choice', '', '/stock-photos/photos', [32, 32, 32, 24]],
  ['for some words', 'c', '/stock-photos/search/photos', [18]],
  ['for words with signs', 'x & y=1', '/stock-photos/search/photos', [0]],
])('brings all photos %s, page by page', async (_, query, path, sizes) => {
  const pages: StockPhotoRecord[][] = [];
  let hasMore = true;
  while (hasMore) {
    const { data } = await baseOutsourceMediaService.getImages({ source, query, page: pages.length + 1 });
    pages.push(data.data);
    hasMore = data.hasMore;
  }
  expect(pages.map(({ length }) => length)).toEqual(sizes);
  expect(new Set(pages.flat().map(({ id }) => id)).size).toBe(pages.flat().length);

  const last = backend.received.at(-1);
  expect(last).toMatchObject({ path, query: { client_id: key, page: String(sizes.length), ...(query && { query }) } });
  expect(last?.headers).not.toHaveProperty('authorization');
  photo ??= pages.flat()[0]!;
});

it('tells that a photo is used, and the key to the provider alone', async () => {
  const downloads = () => backend.received.filter(({ path }) => path.endsWith('/download'));
  const foreign = photo.links.download_location.replace('localhost', '127.0.0.1');
  for (const download_location of [photo.links.download_location, foreign, 'nowhere']) {
    const image = { ...photo, links: { ...photo.links, download_location } };
    baseOutsourceMediaService.triggerDownload({ source, image });
  }
  while (downloads().length < 2) await new Promise(setImmediate);
  expect(downloads().map(({ query }) => query.client_id)).toEqual([key, undefined]);
});

describe('the chosen photo', () => {
  const open = (): StockPhotoPicker => {
    const picker = { source, entityType: 'post', onMediaSelect: jest.fn() };
    store.dispatch(showOutsourceMediaPickerModal(picker));
    return picker;
  };
  const getPicker = () => store.getState().general.mediaModal;

  it('is copied, given to whoever asked, and ends the choice', async () => {
    const { onMediaSelect } = open();
    await store.dispatch(selectStockPhoto(getPicker()!, photo));
    expect(onMediaSelect).toHaveBeenCalledWith({
      thumbnailUri: photo.urls.regular,
      mediaUrl: photo.urls.raw,
      extraInfo: { source, credits: expect.objectContaining({ photographerName: photo.user.name }) },
    });
    expect(getPicker()).toBeNull();
  });

  it('is dropped when the member has left meanwhile, also to choose another one', async () => {
    const { onMediaSelect } = open();
    const copying = store.dispatch(selectStockPhoto(getPicker()!, photo));
    store.dispatch(closeOutsourceMediaPickerModal());
    const next = open();
    await copying;
    expect(onMediaSelect).not.toHaveBeenCalled();
    expect(getPicker()).toMatchObject(next);
  });

  it('can be chosen again after its copy has failed', async () => {
    const { onMediaSelect } = open();
    backend.trouble({ path: '/v1/uploads/media', status: 500, times: 1 });
    const picker = getPicker()!;
    await expect(store.dispatch(selectStockPhoto(picker, photo))).rejects.toThrow();
    expect(getPicker()).toBe(picker);
    await store.dispatch(selectStockPhoto(picker, photo));
    expect(onMediaSelect).toHaveBeenCalledTimes(1);
  });
});
