import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import type { VideoProps } from '@/platform/video/types';

import { VideoPlayer } from './VideoPlayer';

jest.useFakeTimers();

const mockScreen = { isOnShow: true };
jest.mock('@/components/kit/hooks/useIsOnShow', () => ({ useIsOnShow: () => mockScreen.isOnShow }));

/** What each video on the screen was last told, by its address. */
const mockVideos: Record<string, VideoProps> = {};
jest.mock('@/platform/video/video', () => ({
  Video: (props: VideoProps & { source: { uri: string } }) => {
    mockVideos[props.source.uri] = props;
    return null;
  },
}));

const load = (address: string, duration = 95) =>
  act(() => mockVideos[address]?.onLoad?.({ duration, naturalSize: { width: 3, height: 2 } }));
const plays = (address: string) => mockVideos[address]?.paused === false;
const playButton = () => screen.getByRole('button');

const player = (url: string, props?: Partial<ComponentProps<typeof VideoPlayer>>) => (
  <VideoPlayer url={url} width={300} {...props} />
);

it('plays one video at a time', () => {
  const draw = (paused: boolean) => (
    <>
      {player('a', { paused: false })}
      {player('b', { paused })}
    </>
  );
  const { rerender } = render(draw(true));
  expect([plays('a'), plays('b')]).toEqual([true, false]);
  rerender(draw(false));
  expect([plays('a'), plays('b')]).toEqual([false, true]);
  act(() => void jest.advanceTimersByTime(2000));
  fireEvent.press(screen.getAllByRole('button')[0]!);
  expect([plays('a'), plays('b')]).toEqual([true, false]);
});

it('plays only while its screen is on show', () => {
  const { rerender } = render(player('a', { paused: false }));
  const show = (isOnShow: boolean) => {
    mockScreen.isOnShow = isOnShow;
    rerender(player('a', { paused: false, hideDuration: isOnShow }));
  };
  show(false);
  expect(plays('a')).toBe(false);
  show(true);
  expect(plays('a')).toBe(true);
});

it('has controls that go, take no touches then, and come back at the end', () => {
  render(player('a', { paused: false }));
  load('a');
  act(() => void jest.advanceTimersByTime(1300));
  fireEvent.press(playButton());
  expect(plays('a')).toBe(true);

  act(() => mockVideos.a?.onEnd?.());
  expect(plays('a')).toBe(false);
  expect(screen.getAllByText('1:35')).toHaveLength(2);
  fireEvent.press(playButton());
  expect(plays('a')).toBe(true);
});

it('plays when it is tapped while it waits with its controls, and only shows them when they are gone', () => {
  render(player('a'));
  load('a');
  const tapVideo = () => fireEvent.press(screen.root);
  tapVideo();
  expect(plays('a')).toBe(true);
  tapVideo();
  expect(plays('a')).toBe(true);
  fireEvent.press(playButton());
  expect(plays('a')).toBe(false);
  act(() => void jest.advanceTimersByTime(1300));
  tapVideo();
  expect(plays('a')).toBe(false);
});
