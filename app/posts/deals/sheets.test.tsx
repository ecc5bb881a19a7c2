import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { i18n } from '@/i18n/i18n';
import { sharing } from '@/platform/sharing/sharing';

import { DealModal } from './DealModal';
import { GetCouponCodeModal } from './GetCouponCodeModal';

const copy = jest.spyOn(sharing, 'copy').mockResolvedValue(undefined);

beforeAll(() => i18n.init());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const show = () => fireEvent(screen.UNSAFE_getByType(Modal), 'show');
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

test('an offer can be saved once its amounts make sense, and keeps them when its row is pressed again', async () => {
  const onPressOk = jest.fn();
  const onClose = jest.fn();
  render(
    <DealModal
      type="offer"
      currencyCode="EUR"
      headerText="Deal Type"
      okButtonText="Save"
      {...{ onPressOk, onClose }}
    />,
  );
  show();
  const save = screen.getByRole('button', { name: 'Save' });

  fireEvent.press(screen.getByText('Sale Price'));
  fireEvent.changeText(screen.getByPlaceholderText('New price'), '19,5');
  fireEvent.changeText(screen.getByPlaceholderText('Old price'), '28 euros');
  expect(save).toBeDisabled();

  fireEvent.changeText(screen.getByPlaceholderText('Old price'), '28');
  fireEvent.press(screen.getByText('Sale Price'));
  fireEvent.press(save);
  expect(onPressOk).toHaveBeenCalledWith({ type: 'fixedPrice', value: '19.5', oldValue: '28' });
  await pass(500);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the way to a deal opens when its coupon code has been copied', async () => {
  const calls: string[] = [];
  render(
    <GetCouponCodeModal
      couponCode="ALEPH20"
      dealText="20% OFF"
      ctaTranslationPath="to_website"
      ctaIconName="globe-americas"
      navigateToDealAction={() => calls.push('go')}
      onClose={() => calls.push('close')}
    />,
  );
  show();
  expect(screen.getByRole('button', { name: 'To Website' })).toBeDisabled();

  fireEvent.press(screen.getByText('Copy'));
  await pass(0);
  expect(copy).toHaveBeenCalledWith('ALEPH20');
  fireEvent.press(screen.getByText('Copied'));
  await pass(0);
  fireEvent.press(screen.getByText('To Website'));
  expect(calls).toEqual(['close', 'go']);
});
