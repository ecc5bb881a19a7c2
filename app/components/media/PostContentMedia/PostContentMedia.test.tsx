import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';

import { navigationService } from '@/shell/navigation/navigationService';

import { PostContentMedia } from './PostContentMedia';
import { makeAnsweringStore } from '../../../../test/answeringStore';
import { withStore } from '../../../../test/withStore';
import type { MediaItem } from '../mediaItem';

beforeAll(() => Dimensions.set({ window: { width: 375, height: 667, scale: 2, fontScale: 1 } }));

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
beforeEach(() => jest.clearAllMocks());

const picture = (name: string | number, ratio = 1): MediaItem => ({
  type: 'image',
  url: `https://i.example/${name}.jpg`,
  ratio,
});
const pictures = (count: number) => Array.from({ length: count }, (_, index) => picture(index));

type Props = Parameters<typeof PostContentMedia>[0];

function draw(props: Props, answers = {}) {
  const { store, requests } = makeAnsweringStore({}, answers);
  const picture = (shown: Props) => <PostContentMedia {...shown} />;
  const { rerender } = render(picture(props), withStore(store));
  return { requests, redraw: (changed: Props) => rerender(picture(changed)) };
}

const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

const readSizes = () =>
  screen.getAllByRole('button').map(({ props }) => {
    const { width, height } = StyleSheet.flatten(props.style);
    return [width, height];
  });

it.each<[string, Props, number[][]]>([
  ['a square', { mediaGallery: [picture(1)] }, [[355, 222]]],
  ['a panorama', { mediaGallery: [picture(1, 4)] }, [[355, 100]]],
  ['a panorama of a deal', { postType: 'deal', mediaGallery: [picture(1, 4)] }, [[355, 200]]],
  ['a picture of the post page', { isPostPage: true, mediaGallery: [picture(1, 2)] }, [[375, 187.5]]],
  ['two', { mediaGallery: pictures(2) }, Array(2).fill([176, 220])],
  [
    'more',
    { mediaGallery: pictures(5) },
    [
      [229, 220],
      [123, 109],
      [123, 108],
    ],
  ],
])('lays out %s', (_, props, expected) => {
  draw(props);
  expect(readSizes()).toEqual(expected);
});

const five = pictures(5);
const card = { mediaGallery: five.slice(0, 3), totalMediaItems: 5, postId: 'p' };
const answer = { data: { post: { payload: { mediaGallery: five } } } };

it.each<[string, object, MediaItem[]]>([
  ['the whole gallery', { 'posts.getPost': answer }, five],
  ['what the card holds, when the rest does not come', {}, card.mediaGallery],
])('opens %s at the pressed picture', async (_, answers, medias) => {
  draw(card, answers);
  await press('2 / 5');
  const params = { medias, initialSlide: 1, transition: { fade: true } };
  expect(navigate).toHaveBeenLastCalledWith('MediaGalleryModal', params);
});

it('leads to the list of all pictures behind the last one', async () => {
  draw(card);
  await press('+ 2');
  const { mediaGallery: medias, ...post } = card;
  expect(navigate).toHaveBeenLastCalledWith('Medias', { medias, ...post });
});

it('asks for nothing more when it has everything, and opens no video that is still being encoded', async () => {
  const encoding: MediaItem = { type: 'video', videoStatus: 2 };
  const { requests } = draw({ mediaGallery: [picture(1), encoding, picture(2)] });
  await press('2 / 3');
  expect(navigate).not.toHaveBeenCalled();
  await press('3 / 3');
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(requests).toEqual([]);
});

it('says so when a picture does not load, until it is given anew', async () => {
  const medias = [picture('lost')];
  const { redraw } = draw({ mediaGallery: medias });
  const image = screen.root.find(({ type }) => String(type) === 'ViewManagerAdapter_ExpoImage');
  act(() => image.props.onError({ nativeEvent: { error: 'lost' } }));
  await waitFor(() => screen.getByText("Can't load image."));
  redraw({ mediaGallery: [...medias] });
  expect(screen.queryByText("Can't load image.")).toBeNull();
});
