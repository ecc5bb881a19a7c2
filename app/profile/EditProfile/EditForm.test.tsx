import { act, render, screen, userEvent } from '@testing-library/react-native';

import { EditForm } from './EditForm';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

jest.useFakeTimers();

it('says which name is missing when the member wants to save', async () => {
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const onClose = jest.fn();
  const { store } = makeAnsweringStore();
  render(
    <EditForm profile={{ user: { id: 'me' }, name: { firstName: 'Maya' } }} onClose={onClose} />,
    withStore(store),
  );
  await act(() => jest.runOnlyPendingTimersAsync());
  expect(screen.queryAllByText(/Required/)).toHaveLength(0);

  await user.press(screen.getByTestId('editProfileSubmit'));
  expect(screen.getAllByText(/Required/)).toHaveLength(1);
  expect(onClose).not.toHaveBeenCalled();
});
