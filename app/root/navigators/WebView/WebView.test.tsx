import { render } from '@testing-library/react-native';

import { sessionRecording } from '@/platform/sessionRecording/sessionRecording';

import { WebView } from './WebView';

it.each([
  [true, 1],
  [false, 0],
])('keeps a page out of recordings if it is private: %s', (isPrivate, times) => {
  const show = jest.fn();
  const hideScreen = jest.spyOn(sessionRecording, 'hideScreen').mockClear().mockReturnValue(show);
  const route = { key: 'page', name: 'WebView', params: { url: 'https://photos.example/sign-in', isPrivate } };
  const { unmount } = render(<WebView navigation={{} as never} route={route} />);
  expect(hideScreen).toHaveBeenCalledTimes(times);
  unmount();
  expect(show).toHaveBeenCalledTimes(times);
});
