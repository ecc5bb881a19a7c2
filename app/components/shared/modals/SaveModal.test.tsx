import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';

import { SaveModal, type SaveModalProps } from './SaveModal';
import { makeAnsweringStore } from '../../../../test/answeringStore';
import { withStore } from '../../../../test/withStore';

const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
const onClose = jest.fn();

beforeAll(() => i18n.init());
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

async function open(answer: object, props?: Partial<SaveModalProps>) {
  const community = { id: 'c', name: 'Berlin', destinationPartitionLevel: 'neighbourhood' };
  const { store, requests } = makeAnsweringStore(
    { auth: { user: { id: 'me', name: 'Me', community } } },
    { 'themes.save': answer },
  );
  render(<SaveModal entityId="l" entityType="list" onClose={onClose} {...props} />, withStore(store));
  await act(async () => {});
  if (props?.withDisplayModal !== false) fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  return requests;
}

const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const accepted = { data: {} };

test('saves at once, tells where, and goes by itself', async () => {
  const requests = await open(accepted, { preSelectedThemes: ['myhood', 'family'] });
  expect(requests).toEqual([['themes.save', expect.objectContaining({ tags: ['myhood', 'family'], entityId: 'l' })]]);
  expect(screen.getByText('My Hood')).toBeTruthy();
  expect(screen.getByText('Family & Kids')).toBeTruthy();
  await pass(2000);
  expect(onClose).not.toHaveBeenCalled();
  await pass(600);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('an entity of no known collection goes to "other"; the sheet can be closed before its time, once', async () => {
  await open(accepted, { preSelectedThemes: [] });
  expect(screen.getByText('Other')).toBeTruthy();
  await pass(1000);
  fireEvent.press(screen.getByLabelText('Close'));
  fireEvent.press(screen.getByLabelText('Close'));
  await pass(5000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test.each([true, false])('a save that fails says so and goes (seen: %s)', async withDisplayModal => {
  await open(new Error('500'), { withDisplayModal });
  await pass(5000);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Saved!')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});
