import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { AxiosHeaders } from 'axios';

import { NativeMediaPicker } from '@/components/media/NativeMediaPicker';
import { uploadTransport } from '@/components/media/uploadTransport';
import { commentAs } from '@/core/storage/storedItems';
import { dialogs } from '@/platform/dialogs/dialogs';

import { TextForm, type WrittenComment } from './TextForm';
import { makeAnsweringStore } from '../../../../test/answeringStore';
import { withStore } from '../../../../test/withStore';

const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
const pick = jest.spyOn(NativeMediaPicker, 'show');
const transport = jest.spyOn(uploadTransport, 'fetch');
beforeEach(() => jest.clearAllMocks());

/** A promise whose end the test decides. */
function hold() {
  const held = { settle: () => {}, fail: () => {} };
  const promise = new Promise<void>((resolve, reject) =>
    Object.assign(held, { settle: resolve, fail: () => reject(new Error('refused')) }),
  );
  return { ...held, promise };
}

const ann = { entity: { objectID: 'ann', entityType: 'user', name: 'Ann' }, startIndex: 0, endIndex: 3 };
const user = { id: 'me', name: 'Me' };
const page = { id: 'cafe', name: 'Café' };

let thread = 0;

async function show(pages: object[] = [], threadId = `thread ${(thread += 1)}`) {
  const answers = {
    'pages.getOwned': { data: pages },
    'uploads.gettoken': { data: { uploadEndpoint: 'https://host', params: { key: 'a.jpg' } } },
  };
  const { store } = makeAnsweringStore({ auth: { user } }, answers);
  const onPress = jest.fn<Promise<void>, [WrittenComment]>().mockResolvedValue(undefined);
  const { unmount } = render(<TextForm threadId={threadId} onPress={onPress} />, withStore(store));
  await act(async () => {});
  return { store, onPress, unmount };
}

const field = () => screen.getByTestId('commentInput');
const write = (text: string) => act(async () => fireEvent.changeText(field(), text));
const press = (name: string) => userEvent.press(screen.getByTestId(name));
/** An iPhone may still correct the last word. */
const letCorrect = () => act(() => new Promise(resolve => setTimeout(resolve, 120)));
const send = async () => {
  await press('sendCommentBtn');
  await letCorrect();
};
const canSend = () => screen.getByTestId('sendCommentBtn').props.accessibilityState?.disabled !== true;

it('sends the last word once, as an iPhone corrects it after the press, though its writer leaves at once', async () => {
  const { onPress, unmount } = await show([], 'left');
  await write('See you tomorow');
  fireEvent.press(screen.getByTestId('sendCommentBtn'));
  fireEvent.press(screen.getByTestId('sendCommentBtn'));
  await write('See you tomorrow');
  unmount();
  await letCorrect();
  expect(onPress.mock.calls).toEqual([[expect.objectContaining({ text: 'See you tomorrow' })]]);
  await show([], 'left');
  expect(field().props.value).toBe('');
});

it('gives words and mentions back when they could not be sent, before what was written since', async () => {
  const { store, onPress } = await show();
  await write('Ann');
  act(() => void store.dispatch({ type: 'UPDATE_MENTIONS_LIST', payload: [ann] }));
  await write('Ann hi');
  const answer = hold();
  onPress.mockReturnValue(answer.promise);
  await send();
  expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ text: 'Ann hi', mentions: [ann] }));
  expect(field().props.value).toBe('');

  await write('more');
  expect(canSend()).toBe(false);
  await act(async () => answer.fail());
  expect(field()).toHaveTextContent('Ann hi\nmore');
  expect(store.getState().mentions.mentionsList).toEqual([ann]);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(canSend()).toBe(true);
});

it('keeps what was not sent, or was refused after its writer had left, for the next visit of the thread', async () => {
  const visit = await show([], 'a');
  await write('Half a');
  visit.unmount();
  const next = await show([], 'a');
  expect(field().props.value).toBe('Half a');

  const answer = hold();
  next.onPress.mockReturnValue(answer.promise);
  await send();
  next.unmount();
  await act(async () => answer.fail());
  const { unmount } = await show([], 'a');
  expect(field().props.value).toBe('Half a');
  unmount();
  await show([], 'b');
  expect(field().props.value).toBe('');
});

describe('a picture of the device', () => {
  async function attach() {
    const form = await show();
    const upload = hold();
    transport.mockImplementation(async () => {
      await upload.promise;
      return { data: '', status: 204, statusText: '', headers: {}, config: { headers: new AxiosHeaders() } };
    });
    pick.mockResolvedValue({ mediaType: 'image', localUri: 'file:///a.jpg', fileName: 'a.jpg' });
    await press('commentCameraBtn');
    return { ...form, upload };
  }

  it('keeps the comment back until it has arrived', async () => {
    const { onPress, upload } = await attach();
    await send();
    expect(onPress).not.toHaveBeenCalled();
    await write('Look');
    await act(async () => upload.settle());
    await letCorrect();
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ text: 'Look', mediaUrl: 'https://host/a.jpg' }));
  });

  it('is not sent once it was removed, whenever it arrives', async () => {
    const { onPress, upload } = await attach();
    await write('Look');
    await press('removePictureBtn');
    await act(async () => upload.settle());
    await send();
    expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ text: 'Look', mediaUrl: undefined }));
  });

  it('that could not be uploaded blocks the comment until it is removed', async () => {
    const { upload } = await attach();
    await write('Look');
    await act(async () => upload.fail());
    expect(alert).toHaveBeenCalledTimes(1);
    expect(canSend()).toBe(false);
    await press('removePictureBtn');
    expect(canSend()).toBe(true);
  });
});

it.each([
  ['the page chosen last', page, [page], 'cafe'],
  ['the member, when the page has gone to somebody else', page, [{ id: 'other' }], 'me'],
  ['the member, who was chosen last', user, [page], 'me'],
])('writes as %s', async (_who, stored, pages, expected) => {
  await commentAs.set(stored);
  const { onPress } = await show(pages);
  await write('Hi');
  await send();
  expect(onPress.mock.lastCall?.[0].publishAs.id).toBe(expected);
});
