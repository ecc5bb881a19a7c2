export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };

export type DateRequest = { date?: Date; minDate?: Date; maxDate?: Date; spinner?: boolean };
/** Months count from 0. */
export type PickedDate = { year: number; month: number; day: number };

export type TimeRequest = { hour: number; minute: number; is24Hour: boolean; spinner?: boolean };
export type PickedTime = { hour: number; minute: number };

/**
 * The system's own dialogs. A dismissed picker answers null. iPhones have no dialogs for dates and times: there a
 * `DatePicker` stands in the screen.
 */
export interface Dialogs {
  alert(title: string, message?: string, buttons?: AlertButton[], options?: { cancelable?: boolean }): void;
  pickDate(request: DateRequest): Promise<PickedDate | null>;
  pickTime(request: TimeRequest): Promise<PickedTime | null>;
}
