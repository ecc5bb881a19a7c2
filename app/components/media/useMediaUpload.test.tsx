import { act, renderHook } from '@testing-library/react-native';

import { device } from '@/platform/device/device';
import { ErrorModal } from '@/store/ErrorModal';
import { makeStore } from '@/store/makeStore';

import { NativeMediaPicker, type Pick } from './NativeMediaPicker';
import type { UploadResult } from './upload';
import { useMediaUpload } from './useMediaUpload';
import { withStore } from '../../../test/withStore';

/** Ends the uploads under way, by the names of their files. */
const mockEnd: Record<string, (result: UploadResult) => void> = {};
jest.mock('./upload', () => ({
  ...jest.requireActual('./upload'),
  upload:
    ({ fileName }: { fileName: string }) =>
    () =>
      new Promise<UploadResult>(resolve => (mockEnd[fileName] = resolve)),
}));

let isAwake = false;
jest.spyOn(device, 'keepAwake').mockImplementation(() => void (isAwake = true));
jest.spyOn(device, 'allowSleep').mockImplementation(() => void (isAwake = false));
const showAlert = jest.spyOn(ErrorModal, 'showAlert').mockReturnValue(undefined);
const show = jest.spyOn(NativeMediaPicker, 'show');

const store = makeStore();
const { wrapper } = withStore(store);

function renderUpload() {
  const { result, unmount } = renderHook(() => useMediaUpload({ entityType: 'review' }), { wrapper });
  return {
    read: () => result.current,
    urls: () => result.current.attachedMedias.map(({ url, err }) => url ?? err),
    pick: (picked: Promise<Pick>, multiple = true) => {
      show.mockReturnValueOnce(picked);
      return act(async () => void result.current.upload({ mediaType: 'image', multiple }));
    },
    end: (fileName: string, uploaded: UploadResult) => act(async () => mockEnd[fileName]?.(uploaded)),
    remove: (index: number) => act(async () => result.current.removeMedia({ index })),
    retry: (index: number) => act(async () => result.current.retry({ index })),
    leave: unmount,
  };
}

const file = (fileName: string) => ({ localUri: `file:///${fileName}`, fileName, mediaType: 'image' as const });

it('gives each upload to its own picture, also when another one has taken its place', async () => {
  const { read, urls, pick, end, remove } = renderUpload();
  await pick(Promise.resolve([file('a'), file('b'), file('c')]));
  expect(read().isUploading).toBe(true);
  await remove(0);
  await end('c', { url: 'hosted c' });
  await end('a', { url: 'hosted a' });
  expect(urls()).toEqual([undefined, 'hosted c']);
  expect([read().isUploading, isAwake]).toEqual([true, true]);
  await end('b', { err: 'failed' });
  expect(urls()).toEqual(['failed', 'hosted c']);
  expect([read().isUploading, isAwake]).toEqual([false, false]);

  await pick(Promise.resolve(file('d')), false);
  expect(read().attachedMedias).toMatchObject([{ type: 'image', localUri: 'file:///d' }]);
  await end('d', { url: 'hosted d' });
});

it.each<[string, () => Promise<Pick>, (string | undefined)[], number]>([
  ['nothing', async () => undefined, [], 0],
  ['nothing, as the picker is broken', async () => Promise.reject(new Error('broken')), [], 1],
  [
    'a stock photo',
    async () => ({ mediaType: 'image', thumbnailUri: 'small', remoteUri: 'copy', extraInfo: { source: 'unsplash' } }),
    ['copy'],
    0,
  ],
])('lets the device sleep after a pick of %s', async (_, picked, expected, alerts) => {
  showAlert.mockClear();
  const { read, urls, pick } = renderUpload();
  await pick(picked());
  expect(urls()).toEqual(expected);
  expect([read().isUploading, isAwake]).toEqual([false, false]);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

it('uploads no further what is removed, or left behind with the screen', async () => {
  const { read, pick, remove, leave } = renderUpload();
  await pick(Promise.resolve([file('a'), file('b')]));
  const ids = read().attachedMedias.map(({ uploadId = '' }) => uploadId);
  const states = () => ids.map(uploadId => store.getState().uploads[uploadId]?.state);
  await remove(0);
  expect(states()).toEqual(['cancelSignaled', undefined]);
  leave();
  expect(states()).toEqual(['cancelSignaled', 'cancelSignaled']);
});

it('uploads a failed one again, in its place', async () => {
  const { read, urls, pick, end, retry } = renderUpload();
  await pick(Promise.resolve([file('a'), file('b')]));
  await end('a', { err: 'failed' });
  await end('b', { url: 'hosted b' });
  await retry(0);
  expect([urls(), read().isUploading]).toEqual([[undefined, 'hosted b'], true]);
  await end('a', { url: 'hosted a' });
  expect([urls(), read().isUploading]).toEqual([['hosted a', 'hosted b'], false]);
});
