import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { upload, type UploadResult } from '@/components/media/upload';
import { i18n } from '@/i18n/i18n';
import { ErrorModal } from '@/store/ErrorModal';
import { makeStore } from '@/store/makeStore';

import { ImageUpload } from './ImageUpload';
import { withStore } from '../../../test/withStore';

jest.mock('@/components/media/upload', () => ({
  ...jest.requireActual('@/components/media/upload'),
  upload: jest.fn(),
}));

jest.useFakeTimers(); // the bar glides

let arrive: (result: UploadResult) => void;
jest.mocked(upload).mockImplementation(({ uploadId = '' }) => dispatch => {
  dispatch({ type: 'UPLOAD_START', payload: { uploadId } });
  return new Promise<never>(resolve => {
    arrive = result => resolve(result as never);
  });
});
const showAlert = jest.spyOn(ErrorModal, 'showAlert').mockReturnValue(undefined);

const calls = { onComplete: jest.fn(), onCancel: jest.fn(), onError: jest.fn(), onDone: jest.fn() };
beforeEach(() => jest.clearAllMocks());

const draw = (props: Partial<ComponentProps<typeof ImageUpload>>) =>
  render(<ImageUpload entityType="profile" {...calls} {...props} />, withStore(makeStore()));
const countCalls = () => Object.values(calls).map(call => call.mock.calls.length);
const cancel = () => userEvent.press(screen.getByText(i18n.t('image_upload.cancel_button')));

it('hands a picture that is online back as it is', async () => {
  draw({ remoteUri: 'https://pictures.example/me.jpg' });
  await act(async () => {});
  expect(calls.onComplete.mock.calls).toEqual([[{ mediaUrl: 'https://pictures.example/me.jpg' }]]);
  expect(upload).not.toHaveBeenCalled();
  expect(calls.onDone).toHaveBeenCalledTimes(1);
});

it('waits for the picture to be saved, and closes once', async () => {
  let save = () => {};
  calls.onComplete.mockReturnValue(new Promise<void>(resolve => (save = resolve)));
  draw({ localUri: 'file:///me.jpg' });
  await act(async () => arrive({ url: 'https://host/me.jpg' }));
  await cancel();
  expect(countCalls()).toEqual([1, 0, 0, 0]);
  await act(async () => save());
  screen.unmount();
  expect(countCalls()).toEqual([1, 0, 0, 1]);
});

it.each([
  ['by the member', cancel],
  ['by leaving', async () => screen.unmount()],
])('is cancelled once %s', async (_how, leave) => {
  draw({ localUri: 'file:///me.jpg' });
  await leave();
  await act(async () => arrive({ err: 'cancelled' }));
  screen.unmount();
  expect(countCalls()).toEqual([0, 1, 0, 1]);
  expect(calls.onCancel).toHaveBeenCalledWith(expect.stringContaining('upload'));
  expect(showAlert).not.toHaveBeenCalled();
});

it('tells the member of a failure', async () => {
  draw({ localUri: 'file:///me.jpg' });
  await act(async () => arrive({ err: 'failed' }));
  expect(countCalls()).toEqual([0, 0, 1, 1]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});
