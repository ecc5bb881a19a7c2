import DateTimePicker from '@react-native-community/datetimepicker';

import type { DatePickerProps } from './types';

/** The wheels that stand in an iPhone's screen. */
export const DatePicker = ({ onChange, ...props }: DatePickerProps) => (
  <DateTimePicker {...props} display="spinner" onValueChange={(_event, date) => onChange(date)} />
);
