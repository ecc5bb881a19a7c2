import type { DatePickerProps } from './types';

/** The browser build behaves as an Android phone, which picks dates in dialogs. */
export const DatePicker = (_props: DatePickerProps) => null;
