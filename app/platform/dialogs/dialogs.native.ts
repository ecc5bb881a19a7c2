import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Alert } from 'react-native';

import type { Dialogs } from './types';

type Request = Omit<Parameters<typeof DateTimePickerAndroid.open>[0], 'onValueChange' | 'onDismiss' | 'onError'>;

const pick = (request: Request) =>
  new Promise<Date | null>((resolve, reject) =>
    DateTimePickerAndroid.open({
      ...request,
      onChange: ({ type }, date) => resolve(type === 'set' && date ? date : null),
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
  async pickTime({ hour, minute, is24Hour }) {
    const picked = await pick({ mode: 'time', value: new Date(2000, 0, 1, hour, minute), is24Hour });
    return picked && { hour: picked.getHours(), minute: picked.getMinutes() };
  },
};
