import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { closeOutsourceMediaPickerModal, showOutsourceMediaPickerModal } from '@/store/actions/generalActions';
import { makeStore } from '@/store/makeStore';

import { baseOutsourceMediaService } from './baseOutsourceMediaService';
import { OutsourceMediaPickerModal } from './OutsourceMediaPickerModal';
import { withStore } from '../../../../test/withStore';

const describePhoto = (id: string) => ({
  id,
  urls: { thumb: `https://i.example/${id}`, regular: '', full: '', raw: '' },
  user: { name: id, links: { html: '' } },
  links: { html: '', download_location: '' },
});

const getImages = jest.spyOn(baseOutsourceMediaService, 'getImages').mockImplementation(async ({ query }) => ({
  data: { data: [describePhoto(query || 'any')], totalCount: 1, hasMore: false },
}));

const store = makeStore();
const open = () =>
  act(async () => void store.dispatch(showOutsourceMediaPickerModal({ source: 'unsplash', onMediaSelect: () => {} })));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const findPhoto = (name: string) => screen.getByLabelText(`Photo by ${name} on Unsplash`);
const getSelectButton = () => screen.getByRole('button', { name: 'Select' });

it('searches when typing pauses, keeps one photo selected at most, and starts anew each time', async () => {
  jest.useFakeTimers();
  render(<OutsourceMediaPickerModal />, withStore(store));
  await open();
  expect(getSelectButton()).toBeDisabled();
  fireEvent.press(findPhoto('any'));
  expect(getSelectButton()).toBeEnabled();
  fireEvent.press(findPhoto('any'));
  expect(getSelectButton()).toBeDisabled();
  fireEvent.press(findPhoto('any'));

  fireEvent.changeText(screen.getByLabelText('Search Photos'), 'te');
  await wait(600);
  fireEvent.changeText(screen.getByLabelText('Search Photos'), 'tea');
  await wait(600);
  expect(getImages).toHaveBeenCalledTimes(1);
  await wait(100);
  expect(getImages.mock.calls.map(([{ query }]) => query)).toEqual(['', 'tea']);
  expect(getSelectButton()).toBeDisabled();
  fireEvent.press(findPhoto('tea'));

  await act(async () => void store.dispatch(closeOutsourceMediaPickerModal()));
  await wait(1000);
  await open();
  expect(screen.getByLabelText('Search Photos').props.value).toBe('');
  expect(findPhoto('any')).toBeTruthy();
  expect(getSelectButton()).toBeDisabled();
});
