import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { navigationService } from '@/shell/navigation/navigationService';
import { makeStore } from '@/store/makeStore';

import { CategoryPicker } from './CategoryPicker';
import { withStore } from '../../../test/withStore';

const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue();
const navigation = {} as ComponentProps<typeof CategoryPicker>['navigation'];

const show = (params: ComponentProps<typeof CategoryPicker>['route']['params']) =>
  render(
    <CategoryPicker navigation={navigation} route={{ key: 'picker', name: 'CategoryPicker', params }} />,
    withStore(makeStore()),
  );

const options = [
  { name: 'Family', tags: ['family', 'kids'] },
  { name: 'Health', tags: ['health'] },
];

it('gives one tag back, once, and nothing for the row that is ticked', async () => {
  const updateFunc = jest.fn();
  await show({ options, isWithOtherOption: true, selectedTags: ['family', 'health'], updateFunc });
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  await fireEvent.press(screen.getByText('Family'));
  expect(goBack).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText('Other'));
  await fireEvent.press(screen.getByText('Health'));
  expect(updateFunc.mock.calls).toEqual([[{ tags: ['other'] }]]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

it('closes when nobody waits for a category', async () => {
  goBack.mockClear();
  await show({});
  expect(goBack).toHaveBeenCalledWith({ key: 'picker' });
});
