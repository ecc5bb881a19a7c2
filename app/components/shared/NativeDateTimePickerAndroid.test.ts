import { dialogs } from '@/platform/dialogs/dialogs';
import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { NativeDateTimePickerAndroid } from './NativeDateTimePickerAndroid';

const pickDate = jest.spyOn(dialogs, 'pickDate');
const pickTime = jest.spyOn(dialogs, 'pickTime');
const onSelected = jest.fn();
beforeEach(() => jest.clearAllMocks());

const day = { year: 2026, month: 0, day: 31 };
const date = new Date(2026, 0, 5, 18, 30);

it('asks for a day and then for a time, starting from the given one', async () => {
  pickDate.mockResolvedValue(day);
  pickTime.mockResolvedValue({ hour: 7, minute: 15 });
  await NativeDateTimePickerAndroid.open({ onSelected, date });
  expect(pickTime).toHaveBeenCalledWith({ hour: 18, minute: 30, is24Hour: false });
  expect(onSelected).toHaveBeenCalledWith({ ...day, hour: 7, minute: 15 });
});

it.each([
  ['day', null],
  ['time', day],
])('chooses nothing when the dialog for the %s is dismissed', async (_dialog, pickedDay) => {
  pickDate.mockResolvedValue(pickedDay);
  pickTime.mockResolvedValue(null);
  await NativeDateTimePickerAndroid.open({ onSelected, date });
  expect(onSelected).not.toHaveBeenCalled();
});

it('reports a dialog that fails', async () => {
  const report = jest.spyOn(ErrorsLogger, 'nativeDataTimePickerError').mockReturnValue(undefined);
  pickDate.mockRejectedValue(Object.assign(new Error('no activity'), { code: 'E_NO_ACTIVITY' }));
  await expect(NativeDateTimePickerAndroid.openDateOnly({ onSelected })).rejects.toThrow('no activity');
  expect(report).toHaveBeenCalledWith('E_NO_ACTIVITY', 'no activity');
});
