import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { filterTypes } from '@/core/vocabulary/filters';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';

import { type FilterProps, provideFilter } from '../Filter';
import { CommunitySelect } from './CommunitySelect';
import { LanguagePicker } from './LanguagePicker';
import { TagPicker } from './TagPicker';

let filter: FilterProps | undefined;
provideFilter(function Sheet(props) {
  filter = props;
  return null;
});

const report = jest.fn();
beforeEach(() => {
  report.mockClear();
  filter = undefined;
});

const openFilter = async () => {
  await userEvent.press(screen.getByLabelText('Label'));
  if (!filter) throw new Error('The filter is closed');
  return filter;
};

const Berlin = { id: 'c1', cityName: 'Berlin' };

it.each<[string, ReactElement, object, (sheet: FilterProps) => void, unknown, string]>([
  [
    'tags',
    <TagPicker key="1" isWithFilter placeholder="Label" selectedTags={['jobs']} updateFunc={report} />,
    { filterType: filterTypes.LISTING_TYPE, values: { tags: ['jobs'] } },
    ({ applyFilter }) => applyFilter({ tags: ['freeTimeFun'] }),
    { tags: ['freeTimeFun'] },
    'Free Time Fun',
  ],
  [
    'no tags',
    <TagPicker key="2" isWithFilter placeholder="Label" selectedTags={['jobs']} updateFunc={report} />,
    { values: { tags: ['jobs'] } },
    ({ clearFilter }) => clearFilter(),
    { tags: [] },
    'Label',
  ],
  [
    'a community',
    <CommunitySelect key="3" placeholder="Label" placeholderTitle="Anywhere" onChange={report} />,
    { filterType: filterTypes.COMMUNITY, values: { community: undefined } },
    ({ applyFilter }) => applyFilter({ community: Berlin }),
    Berlin,
    'Berlin',
  ],
  [
    'no community',
    <CommunitySelect key="4" placeholder="Label" placeholderTitle="Anywhere" community={Berlin} onChange={report} />,
    { values: { community: Berlin } },
    ({ applyFilter }) => applyFilter({ community: {} }),
    undefined,
    'Anywhere',
  ],
  [
    'languages',
    <LanguagePicker key="5" placeholder="Label" languages={['en']} updateFunc={report} />,
    { filterType: filterTypes.LANGUAGE, values: { languages: ['en'] } },
    ({ applyFilter }) => applyFilter({ languages: ['fr'] }),
    ['fr'],
    'Français',
  ],
])('takes %s from the filter', async (_, field, expected, choose, reported, shown) => {
  render(field);
  const sheet = await openFilter();
  expect(sheet).toMatchObject({ ...expected, isWithAnalytics: false, actionButtonText: 'Apply' });
  act(() => choose(sheet));
  expect(report.mock.calls).toEqual([[reported]]);
  expect(screen.getByText(shown)).toBeTruthy();
});

it('follows the tags that its owner passes later, and keeps its own when nothing new comes', async () => {
  const field = (tags: string[]) => (
    <TagPicker isWithFilter placeholder="Label" selectedTags={tags} updateFunc={report} />
  );
  const { rerender } = render(field(['jobs']));
  const { applyFilter } = await openFilter();
  act(() => applyFilter({ tags: ['ownChoice'] }));
  rerender(field(['jobs']));
  expect(screen.getByText('Own Choice')).toBeTruthy();
  rerender(field(['newChoice']));
  expect(screen.getByText('New Choice')).toBeTruthy();
});

it('opens the category picker, also by a press on a chosen tag', async () => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
  render(<TagPicker selectedTags={['ownChoice']} updateFunc={report} />);
  await userEvent.press(screen.getByText('Own Choice'));
  expect(navigate.mock.calls).toEqual([
    [
      screenNames.CategoryPicker,
      expect.objectContaining({ selectedTags: ['ownChoice'], updateFunc: report, isWithOtherOption: true }),
    ],
  ]);
});

it('removes a language without opening the filter', async () => {
  render(<LanguagePicker placeholder="Label" languages={['en', 'fr']} updateFunc={report} />);
  await userEvent.press(screen.getByLabelText('Français'));
  expect(report.mock.calls).toEqual([[['en']]]);
  expect(filter).toBeUndefined();
});
