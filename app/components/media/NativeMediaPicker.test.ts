import { mediaPicker } from '@/platform/mediaPicker/mediaPicker';
import { mediaPickerErrors } from '@/platform/mediaPicker/types';
import { closeActionSheet, closeOutsourceMediaPickerModal, openActionSheet } from '@/store/actions/generalActions';
import type { StoreAction } from '@/store/actionTypes';
import { ErrorModal } from '@/store/ErrorModal';
import { makeStore } from '@/store/makeStore';
import { publishStore, type AppStore } from '@/store/publishedStore';

import { NativeMediaPicker } from './NativeMediaPicker';

const openGallery = jest.spyOn(mediaPicker, 'openGallery');
const openCamera = jest.spyOn(mediaPicker, 'openCamera');
const showAlert = jest.spyOn(ErrorModal, 'showAlert').mockReturnValue(undefined);

let store: AppStore;
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store = makeStore();
  publishStore(store);
});
afterEach(() => jest.useRealTimers());

const getRows = () => {
  const { actionSheet } = store.getState().general;
  return typeof actionSheet === 'object' ? (actionSheet?.options ?? []) : [];
};

/** As the sheet does it. */
function press(id: string) {
  getRows()
    .find(row => row.id === id)
    ?.action?.();
  store.dispatch(closeActionSheet());
}

/** Runs until nothing waits for the sheet to close any more. */
const settle = async <Result>(pick: Promise<Result>) => {
  await jest.advanceTimersByTimeAsync(1000);
  return pick;
};

const everything = { withFacebook: true, withUnsplash: true, onDelete: () => {} };

it.each([
  ['image', everything, ['unsplash', 'facebook', 'camera', 'picker', 'delete']],
  ['video', everything, ['facebook', 'camera', 'picker', 'delete']],
  ['image', {}, ['camera', 'picker']],
] as const)('offers the sources of one %s, given %j', (mediaType, sources, ids) => {
  void NativeMediaPicker.show({ mediaType, ...sources });
  expect(getRows().map(({ id }) => id)).toEqual(ids);
});

const otherSheet = openActionSheet({ options: [] });
const signOut: StoreAction = { type: 'AUTH/LOGOUT_SUCCESS' };

it.each<[string, () => void]>([
  ['closes the sheet', () => store.dispatch(closeActionSheet())],
  ['opens another sheet', () => store.dispatch(otherSheet)],
  ['signs out', () => store.dispatch(signOut)],
  ['removes the present picture', () => press('delete')],
])('gives nothing when the member %s', async (_, leave) => {
  const pick = NativeMediaPicker.show({ mediaType: 'image', onDelete: () => {} });
  leave();
  expect(await settle(pick)).toBeUndefined();
  expect(openGallery).not.toHaveBeenCalled();
});

const photo = { path: 'file:///photos/tea.jpg', mime: 'image/jpeg' };
const picked = { localUri: photo.path, fileName: 'tea.jpg', mediaType: 'image' };

it.each([
  ['one picture', undefined, 1, picked],
  ['a list of up to as many as are wanted', { maxFiles: 3 }, 3, [picked]],
  ['a list of up to five', { multiple: true }, 5, [picked]],
  ['one picture where one is wanted', { multiple: false, maxFiles: 5 }, 1, picked],
])('gives %s from the gallery', async (_, options, maxFiles, expected) => {
  openGallery.mockResolvedValue([photo]);
  const pick = NativeMediaPicker.show({ mediaType: 'image', options });
  press('picker');
  expect(openGallery).not.toHaveBeenCalled();
  expect(await settle(pick)).toEqual(expected);
  expect(openGallery).toHaveBeenCalledWith(expect.objectContaining({ kind: 'photo', maxFiles }));
});

it.each([
  ['a JPEG', 'image/jpeg', '/a/b.jpg', 'b.jpg'],
  ['a GIF that is called a JPEG', 'image/gif', '/a/b.jpg', 'b.gif'],
  ['a GIF without an ending', 'image/gif', '/a/b', 'b.gif'],
  ['a GIF', 'image/gif', '/a/b.gif', 'b.gif'],
])('names %s', async (_, mime, path, fileName) => {
  openGallery.mockResolvedValue([{ path, mime }]);
  expect(await NativeMediaPicker.openPicker({ mediaType: 'image' })).toMatchObject({ fileName });
});

const failWith = (code: string) => Object.assign(new Error(code), { code });

it.each([
  ['is closed', mediaPickerErrors.CANCELLED, undefined, []],
  ['may not be opened', mediaPickerErrors.NO_CAMERA, undefined, [expect.stringContaining('Camera')]],
  ['may not write pictures', mediaPickerErrors.NO_LIBRARY, undefined, [expect.stringContaining('Photo Library')]],
  ['is broken', 'E_BROKEN', 'E_BROKEN', []],
])('settles when the camera %s', async (_, code, failure, explanations) => {
  openCamera.mockRejectedValue(failWith(code));
  const pick = NativeMediaPicker.show({ mediaType: 'video' }).catch((error: Error) => error.message);
  press('camera');
  expect(await settle(pick)).toBe(failure);
  expect(showAlert.mock.calls.map(([, explanation]) => explanation)).toEqual(explanations);
});

it.each([
  ['nothing when the window is closed', false, undefined],
  [
    'the copy of the chosen one',
    true,
    { thumbnailUri: 'small', remoteUri: 'copy', mediaType: 'image', extraInfo: { source: 'unsplash' } },
  ],
])('gives of the stock photos %s', async (_, isChosen, expected) => {
  const pick = NativeMediaPicker.show({ mediaType: 'image', withUnsplash: true, entityType: 'post' });
  press('unsplash');
  await jest.advanceTimersByTimeAsync(0);
  const { mediaModal } = store.getState().general;
  expect(mediaModal).toMatchObject({ source: 'unsplash', entityType: 'post' });
  if (isChosen) {
    mediaModal?.onMediaSelect({ thumbnailUri: 'small', mediaUrl: 'copy', extraInfo: { source: 'unsplash' } });
  }
  store.dispatch(closeOutsourceMediaPickerModal());
  expect(await settle(pick)).toEqual(expected);
});
