import { render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { Video } from './video';

const mockPlayer = {
  playing: false,
  keepScreenOnWhilePlaying: true,
  play: () => void (mockPlayer.playing = true),
  pause: () => void (mockPlayer.playing = false),
  addListener: () => ({ remove: () => {} }),
};
jest.mock('expo-video', () => ({
  useVideoPlayer: (_source: unknown, setUp: (player: typeof mockPlayer) => void) => {
    setUp(mockPlayer);
    return mockPlayer;
  },
  VideoView: 'VideoView',
}));

it('plays on when the member returns to the app, unless it was paused before', () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  const leaveAndReturn = () => {
    mockPlayer.pause(); // as the system does
    listeners.forEach(listener => listener('active'));
  };

  const { rerender } = render(<Video source="a.mp4" />);
  leaveAndReturn();
  expect(mockPlayer.playing).toBe(true);
  rerender(<Video source="a.mp4" paused />);
  leaveAndReturn();
  expect(mockPlayer.playing).toBe(false);
});

it.each([
  [{}, true],
  [{ paused: true }, false],
  [{ muted: true }, false],
  [{ repeat: true }, false],
])('keeps the screen on only while somebody watches: %j', (props, isOn) => {
  render(<Video source="a.mp4" {...props} />);
  expect(mockPlayer.keepScreenOnWhilePlaying).toBe(isOn);
});
