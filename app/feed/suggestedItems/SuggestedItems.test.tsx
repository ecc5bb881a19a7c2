import { act, render, screen, userEvent } from '@testing-library/react-native';

import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

import { SuggestedItems } from './SuggestedItems';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const openCard = jest.spyOn(navigationService, 'openAnyRoute').mockReturnValue(undefined);
const tellClick = jest.spyOn(analytics.actionEvents, 'carouselItemClick');
beforeAll(() => i18n.init());

const groups = ['Runners', 'Singers', 'Cooks'].map(name => ({
  entityType: 'group',
  entityId: name,
  entity: { id: name, name },
}));

type Shown = Partial<Parameters<typeof SuggestedItems>[0]>;

async function draw(shown: Shown = {}, data: object = groups, language = 'en') {
  const { store, requests } = makeAnsweringStore(
    {
      auth: {
        user: {
          id: 'me',
          name: 'Me',
          settings: { language },
          community: { defaultLanguage: 'he', cityName: 'Berlin' },
        },
      },
    },
    { 'carousels.getEntities': Array.isArray(data) ? { data } : data },
  );
  render(<SuggestedItems id="c" type="suggestedGroups" title="Their title" {...shown} />, withStore(store));
  await act(async () => {});
  return requests;
}

test.each<[string, string, Shown]>([
  ['Recommended Groups', 'en', {}],
  ['Their title', 'he', {}],
  ['Sublets Near You', 'en', { type: 'suggestedPosts', postType: 'realEstate', tags: 'sublet' }],
  ['You May Also Like', 'en', { type: 'suggestedPosts', postType: 'package' }],
  ['Their title', 'en', { type: 'suggestedMixed' }],
])('is called "%s"', async (header, language, shown) => {
  await draw(shown, groups, language);
  expect(screen.getByText(header)).toBeTruthy();
});

it('shows as many as it should, and opens the one that is pressed', async () => {
  const requests = await draw({ numOfItemsToShow: 2 });
  expect(requests).toEqual([['carousels.getEntities', { id: 'c', perPage: 2, communityId: undefined }]]);
  expect(screen.queryByText('Cooks')).toBeNull();
  await userEvent.press(screen.getByText('Singers'));
  expect(tellClick).toHaveBeenCalledWith(expect.objectContaining({ carouselId: 'c', entityId: 'Singers', index: 2 }));
  expect(openCard).toHaveBeenCalledWith('GroupView', expect.objectContaining({ entityId: 'Singers' }));
});

it('names the city where the name of a list leaves room for it', async () => {
  await draw({}, [{ entityType: 'list', entityId: 'l', entity: { id: 'l', name: 'Breakfast in {{polygon}}' } }]);
  expect(screen.getByText('Breakfast in Berlin')).toBeTruthy();
});

test.each<[string, object]>([
  ['holds nothing', []],
  ['can not be had', new Error('offline')],
])('leaves no trace in the feed when it %s', async (_what, data) => {
  await draw({}, data);
  expect(screen.toJSON()).toBeNull();
});

test.each<[string | null, Shown]>([
  ['Groups', {}],
  ['CityResults', { type: 'suggestedPosts', postType: 'job' }],
  ['PostListsView', { type: 'suggestedPosts', postType: 'guide' }],
  [null, { type: 'suggestedPosts', postType: 'deal' }],
  [null, { type: 'suggestedMixed' }],
])('leads to all of it: %s', async (target, shown) => {
  await draw(shown);
  const link = screen.queryByTestId('seeAllSuggestions');
  if (!link || target === null) return expect(link).toBe(target);
  await userEvent.press(link);
  expect(navigate.mock.lastCall?.[0]).toBe(target);
});
