import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { i18n } from '@/i18n/i18n';
import { DatePicker } from '@/platform/datePicker/datePicker';
import { navigationService } from '@/shell/navigation/navigationService';

import { OpeningHoursSelector } from './OpeningHoursSelector';

beforeAll(() => i18n.init());
// The sheet slides away slowly.
beforeEach(() => jest.useFakeTimers());

it('takes a time from the wheels of an iPhone, which opens the day', async () => {
  const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
  const onChange = jest.fn();
  render(<OpeningHoursSelector route={{ key: 'hours', name: 'OpeningHours', params: { onChange } }} />);
  await act(async () => fireEvent.press(screen.getByTestId('sunday-from')));
  fireEvent(screen.UNSAFE_getByType(Modal), 'show');
  act(() => screen.UNSAFE_getByType(DatePicker).props.onChange(new Date('2026-03-01T10:30')));
  fireEvent.press(screen.getAllByText('Done').at(-1)!);
  expect(screen.getByText('10:30AM')).toBeTruthy();
  expect(screen.getByTestId('sundayCheckbox')).toBeChecked();

  fireEvent.press(screen.getByTestId('openingHoursDone'));
  const { openingHours } = onChange.mock.lastCall[0];
  expect([openingHours.sunday, openingHours.monday]).toEqual([[{}], [{ from: '09:00AM', to: '05:00PM' }]]);
  expect(goBack).toHaveBeenCalledWith({ key: 'hours' });
});
