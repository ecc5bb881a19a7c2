import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import type { DealData } from '@/core/records/deal';
import { i18n } from '@/i18n/i18n';
import { sharing } from '@/platform/sharing/sharing';
import { navigationService } from '@/shell/navigation/navigationService';

import { DealPostPageCTA } from './DealPostPageCTA';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const open = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined);
jest.spyOn(sharing, 'copy').mockResolvedValue(undefined);

beforeAll(() => i18n.init());
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.useRealTimers());

function draw(templateData: DealData, owner = 'somebody') {
  const { store } = makeAnsweringStore({ auth: { user: { id: 'me', name: 'Me' } } });
  const page = { id: 'shop', name: 'Shop', owners: [{ userId: owner }] };
  render(
    <DealPostPageCTA post={{ id: 'd', payload: { postType: 'deal', pageId: 'shop', page, templateData } }} />,
    withStore(store),
  );
}

test.each<[string, DealData, string, unknown]>([
  ['To the Deal', { offer: { directLink: 'shop.example/deal' } }, 'WebView', { url: 'http://shop.example/deal' }],
  ['To Website', { website: 'https://shop.example' }, 'WebView', { url: 'https://shop.example' }],
  ['View Page', {}, 'PageView', { entityId: 'shop' }],
])('%s', (label, deal, screenName, params) => {
  draw(deal);
  fireEvent.press(screen.getByText(label));
  expect(open).toHaveBeenCalledWith(screenName, params);
});

test('a deal that has ended leads nowhere', () => {
  draw({ endTime: new Date(Date.now() - 1000).toISOString() });
  expect(screen.toJSON()).toBeNull();
});

test('one doesn’t write to one’s own page', () => {
  draw({}, 'me');
  expect(screen.queryByText('Contact')).toBeNull();
  screen.unmount();
  draw({});
  expect(screen.getByText('Contact')).toBeTruthy();
});

test('a coupon code comes before the deal', async () => {
  jest.useFakeTimers();
  draw({ offer: { type: 'free', couponCode: 'ALEPH20', directLink: 'shop.example/deal' } });
  fireEvent.press(screen.getByText('Get coupon code'));
  act(() => jest.advanceTimersByTime(500));
  fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  fireEvent.press(screen.getByText('Copy'));
  await act(async () => {});
  fireEvent.press(screen.getByText('To the Deal'));
  expect(open).toHaveBeenCalledWith('WebView', { url: 'http://shop.example/deal' });
  expect(screen.queryByText('ALEPH20')).toBeNull();
});
