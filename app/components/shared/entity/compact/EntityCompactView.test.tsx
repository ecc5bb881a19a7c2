import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';

import { EntityCompactView } from './EntityCompactView';
import { makeAnsweringStore } from '../../../../../test/answeringStore';
import { withStore } from '../../../../../test/withStore';

const openEntity = jest.spyOn(navigationService, 'navigateToEntity').mockReturnValue(undefined);
const openMap = jest.spyOn(navigationService, 'navigateToMap').mockReturnValue(undefined);

beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

const user = {
  id: 'me',
  name: 'Me',
  community: { id: 'c', name: 'c', cityName: 'Berlin', destinationPartitionLevel: 'neighbourhood' },
  nationalityGroup: { id: 'n', name: 'n', destinationCountryName: 'Germany' },
  journey: { neighborhood: { id: 'mitte' } },
};

function draw(props: ComponentProps<typeof EntityCompactView>, loaded: object = {}) {
  const { store } = makeAnsweringStore({ auth: { user }, ...loaded });
  return render(<EntityCompactView {...props} />, withStore(store));
}

const post = (payload: object, more = {}) => ({ id: 'p', payload: { title: 'Title', ...payload }, ...more });
const place = { fullAddress: 'Kantstr. 1, Berlin, Germany' };
const workFromHome = { workFromHome: true, company: 'Lichtung' };

test.each([
  ['a job that seeks', 'job', { postSubType: 'seeking', templateData: workFromHome }, []],
  ['a job that offers', 'job', { postSubType: 'offering', templateData: workFromHome }, ['Work from home', 'Lichtung']],
  ['dates alone', 'realEstate', { templateData: { startDate: '2026-05-01', endDate: '2026-05-04' } }, []],
  [
    'dates and a place',
    'realEstate',
    { location: place, templateData: { startDate: '2026-05-01', endDate: '2026-05-04' } },
    ['May 1st - May 4th (3 nights)', 'Kantstr. 1, Berlin'],
  ],
])('the details of %s', (_, postType, payload, expected) => {
  draw({ data: post(payload), entityType: 'post', postType });
  const details = ['Work from home', 'Lichtung', 'May 1st - May 4th (3 nights)', 'Kantstr. 1, Berlin'];
  expect(details.filter(text => screen.queryByText(text))).toEqual(expected);
});

test.each([
  ['the city', {}, 'Breakfast in Berlin'],
  ['the country, for a list of all', { nationalityGroupId: 'n' }, 'Breakfast in Germany'],
  ['the city, for one by place', { nationalityGroupId: 'n', filtersBy: ['location'] }, 'Breakfast in Berlin'],
])('a list’s title names %s', (_, fields, expected) => {
  draw({ data: { id: 'l', name: 'Breakfast in {{polygon}}', ...fields }, entityType: 'list' });
  expect(screen.getByText(expected)).toBeTruthy();
  expect(screen.getByLabelText(expected)).toBeTruthy();
});

test('a list says whose it is only if somebody is named', () => {
  const data = { id: 'l', name: 'Breakfast', totalItems: 2 };
  draw({ data: { ...data, creator: { id: 'a', name: 'Ann' } }, entityType: 'list', isWithActorBar: true });
  expect(screen.getByText('By Ann')).toBeTruthy();
  draw({ data, entityType: 'list', isWithActorBar: true });
  expect(screen.queryByText(/^By/)).toBeNull();
  expect(screen.getByText('2 Items')).toBeTruthy();
});

test('an entity is taken from its table, and a deleted one isn’t drawn', () => {
  const loaded = { groups: { byId: { g: { id: 'g', name: 'Cooks', privacyType: '1' }, gone: null } } };
  draw({ data: 'g', entityType: 'group' }, loaded);
  expect(screen.getByText('Private Group')).toBeTruthy();
  expect(screen.getByTestId('entityCompactView_Cooks')).toBeTruthy();
  expect(draw({ data: 'gone', entityType: 'group' }, loaded).toJSON()).toBeNull();
});

test('a press opens the entity, and one on its place the map; an inactive post takes none', async () => {
  const coordinates = [13.3, 52.5];
  draw({ data: post({ location: { ...place, coordinates } }), entityType: 'post', postType: 'job' });
  await userEvent.press(screen.getByText('Title'));
  await userEvent.press(screen.getByText('Kantstr. 1, Berlin'));
  expect([openEntity, openMap].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(screen.getByText('Message')).toBeTruthy();

  draw({ data: post({ active: false }), entityType: 'post', postType: 'job' });
  await userEvent.press(screen.getByText('Title'));
  expect(openEntity).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Message')).toBeNull();
});

const inMitte = { inHood: [{ neighborhoodId: 'mitte', numOfItems: 2 }] };
const inWedding = { inHood: [{ neighborhoodId: 'wedding', numOfItems: 3 }] };

test.each([
  ['nothing where the screen doesn’t ask', inMitte, false, undefined, null],
  ['the own neighbourhood', inMitte, true, undefined, 'In your hood'],
  ['another neighbourhood that is listed', inWedding, true, { id: 'wedding', name: 'Wedding' }, '3 In Wedding'],
  ['nothing elsewhere', inWedding, true, undefined, null],
])('a list says of its neighbourhood: %s', (_, fields, shouldShowInYourHood, hoodContext, expected) => {
  draw({ data: { id: 'l', name: 'l', ...fields }, entityType: 'list', shouldShowInYourHood, hoodContext });
  expect(screen.queryByText(/hood|Wedding/)?.props.children.at(-1) ?? null).toEqual(expected);
});
