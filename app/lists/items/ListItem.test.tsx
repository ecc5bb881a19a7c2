import { render, screen, userEvent } from '@testing-library/react-native';

import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';

import { ListItem } from './ListItem';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
const openPost = jest.spyOn(navigationService, 'navigateToPost').mockReturnValue(undefined);

beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());

const page = { id: 'page', name: 'Tea', rating: { avgRating: 4.567 }, roles: ['expert'], tags: ['health'] };
const deal = { id: 'deal', payload: { title: 'Tea for two', templateData: { offer: { type: 1, value: 20 } } } };
const recommendation = {
  id: 'post',
  actor: { id: 'dana', name: 'Dana' },
  payload: { text: 'Ask for mint', templateData: { reviewId: 'review' } },
};
const location = { fullAddress: 'Kantstr. 1, Berlin, Germany' };

type Options = { item?: object; quote?: object; props?: object; userId?: string };

function draw({ item, quote, props, userId = 'me' }: Options) {
  const quotes = { loading: false, loaded: true, data: { remitly: quote } };
  const { store } = makeAnsweringStore({
    auth: { user: { id: userId } },
    lists: { byId: { list: { id: 'list', name: 'Tea', quotes: quote && quotes } } },
  });
  const data = { id: 'item', listId: 'list', title: 'Tea', pageId: 'page', creator: { id: 'omer' }, page, ...item };
  return render(<ListItem data={data as never} {...props} />, withStore(store));
}

const getShown = (texts: string[]) => texts.filter(text => screen.queryByText(text));

it.each([
  ['a deal, before all else', { deal, recommendation }, ['Tea for two', 'View Deal']],
  ['what a member has written, and who runs the page', { deal: {}, recommendation }, ['Ask for mint', 'Health Expert']],
  ['who runs the page, where nobody has written', {}, ['Health Expert']],
  ['nothing without its page', { page: undefined, recommendation }, []],
])('shows %s', async (_, item, expected) => {
  await draw({ item });
  expect(getShown(['Tea for two', 'Ask for mint', 'Health Expert', 'View Deal'])).toEqual(expected);
});

it.each([
  [{ location, link: { url: 'tea.example' } }, false, 'tea.example'],
  [{ location, link: { url: 'tea.example' } }, true, 'Kantstr. 1, Berlin'],
  [{ location }, false, 'Kantstr. 1, Berlin'],
])('of %j with a map: %s names %s', async (item, showTopMap, expected) => {
  await draw({ item, props: { showTopMap } });
  expect(screen.getByText(expected)).toBeTruthy();
  expect(screen.getByText('4.57')).toBeTruthy();
});

it('leads to the review or the deal', async () => {
  await draw({ item: { recommendation } });
  await userEvent.press(screen.getByText('Ask for mint'));
  const params = { entityId: 'page', extraData: { originListId: 'list' }, isScrollToReview: true };
  expect(navigate).toHaveBeenCalledWith('PageView', params);

  await draw({ item: { deal } });
  await userEvent.press(screen.getByText('Tea for two'));
  expect(openPost).toHaveBeenCalledWith({ entityId: 'deal', postType: 'deal' });
});

it.each([
  [30, '0.5 hours'],
  [20, '1 hours'],
  [100, '2 hours'],
  [1440, '24 hours'],
  [1470, '1 days'],
  [2160, '1.5 days'],
])('money that is under way for %d minutes arrives in %s', async (deliveryEstimateMinutes, expected) => {
  const quote = { targetAmount: 5000, targetCurrencyCode: 'ILS', fee: 0, sourceCurrencyCode: 'EUR' };
  await draw({
    item: { page: { ...page, serviceType: 'remitly' } },
    quote: { ...quote, deliveryEstimateMinutes },
    props: { formType: 'transferMoney' },
  });
  const rows = [`Transfer in ${expected}`, 'Fees 0 EUR', '5,000 ILS'];
  expect(getShown(rows)).toEqual(rows);
});

it.each([
  ['omer', true],
  ['me', false],
])('%s may delete it: %s', async (userId, expected) => {
  await draw({ userId });
  expect(screen.queryByText('Delete Item') !== null).toBe(expected);
});
