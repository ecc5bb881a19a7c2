import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Alert } from 'react-native';

import type { Dialogs } from './types';

type Request = Omit<Parameters<typeof DateTimePickerAndroid.open>[0], 'onValueChange' | 'onDismiss' | 'onError'>;

const pick = (request: Request) =>
  new Promise<Date | null>((resolve, reject) =>
    DateTimePickerAndroid.open({
      ...request,
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(null),
      onError: reject,
    }),
  );

export const dialogs: Dialogs = {
  alert: (title, message, buttons, options) => Alert.alert(title, message, buttons, options),
  async pickDate({ date = new Date(), minDate, maxDate, spinner }) {
    const picked = await pick({
      mode: 'date',
      value: date,
      minimumDate: minDate,
      maximumDate: maxDate,
      display: spinner ? 'spinner' : 'default',
    });
    return picked && { year: picked.getFullYear(), month: picked.getMonth(), day: picked.getDate() };
  },
  async pickTime({ hour, minute, is24Hour, spinner }) {
    const value = new Date();
    value.setHours(hour, minute, 0, 0);
    const picked = await pick({ mode: 'time', value, is24Hour, display: spinner ? 'spinner' : 'default' });
    return picked && { hour: picked.getHours(), minute: picked.getMinutes() };
  },
};
