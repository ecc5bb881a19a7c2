import { fireEvent, render, screen } from '@testing-library/react-native';

import { makeStore } from '@/store/makeStore';

import { MediaTiles } from './MediaTiles';
import { withStore } from '../../../../test/withStore';

it('marks which of several pictures could not be uploaded, for another try', () => {
  const onRetryMedia = jest.fn();
  const attachedMedia = [
    { type: 'image' as const, localUri: 'a', url: 'https://media.example/a.jpg' },
    { type: 'image' as const, localUri: 'b', err: 'failed' as const },
  ];
  render(
    <MediaTiles attachedMedia={attachedMedia} numOfMediaAssets={3} onRetryMedia={onRetryMedia} />,
    withStore(makeStore()),
  );
  fireEvent.press(screen.getByTestId('retryMedia'));
  expect(onRetryMedia).toHaveBeenCalledWith({ index: 1 });
});
