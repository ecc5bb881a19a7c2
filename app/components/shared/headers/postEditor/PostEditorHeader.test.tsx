import { fireEvent, render, screen } from '@testing-library/react-native';

import { makeStore } from '@/store/makeStore';

import { PostEditorHeader, type PostEditorHeaderProps } from './PostEditorHeader';
import { getMeanProgress } from './UploadProgressHeader';
import { withStore } from '../../../../../test/withStore';

const show = (props: PostEditorHeaderProps) => render(<PostEditorHeader {...props} />, withStore(makeStore()));

it.each<[string, PostEditorHeaderProps, string]>([
  ['nothing yet', {}, 'Create Post'],
  ['a type', { postType: 'giveAndTake' }, 'Buy/Sell'],
  ['a type that nobody can choose', { postType: 'passive' }, 'Status Update'],
  ['an answer', { postType: 'activation' }, ''],
  ['what the editor says', { postType: 'activation', headerTitle: 'Story (Post)' }, 'Story (Post)'],
])('names %s', async (_, props, title) => {
  await show(props);
  expect(screen.getByRole('heading')).toHaveTextContent(title);
});

it('submits only what the editor finds ready', async () => {
  const [onSubmit, onDisabledSubmitClick] = [jest.fn(), jest.fn()];
  const { rerender } = await show({ onSubmit, onDisabledSubmitClick });
  await fireEvent.press(screen.getByTestId('postEditorSubmitCommand'));
  expect([onSubmit, onDisabledSubmitClick].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);

  await rerender(
    <PostEditorHeader isSubmitEnabled onSubmit={onSubmit} onDisabledSubmitClick={onDisabledSubmitClick} />,
  );
  await fireEvent.press(screen.getByTestId('postEditorSubmitCommand'));
  expect([onSubmit, onDisabledSubmitClick].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

it('offers a menu only where there is something to choose', async () => {
  await show({ isPostAsPickerEnabled: true });
  expect(screen.getByTestId('postAsBox')).toBeEnabled();
  expect(screen.getByTestId('postInBox')).toBeDisabled();
});

it('takes an upload that nobody knows any more for finished', () => {
  const uploads = { a: { progress: 0.5 }, b: { progress: 0.1 } };
  expect(getMeanProgress({ uploads }, ['a', 'b'])).toBeCloseTo(0.3);
  expect(getMeanProgress({ uploads }, ['a', 'gone'])).toBeCloseTo(0.75);
});
