import type { Dialogs } from './types';
import { showWebDialog } from './webDialog';

const twoDigits = (number: number) => String(number).padStart(2, '0');

const toDateText = (date: Date | undefined) =>
  date ? `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}` : '';

type Field = { type: 'date' | 'time'; value: string; min?: string; max?: string };

/** The value of the browser's own picker as numbers, or null when the member dismisses it. */
const pick = ({ min = '', max = '', ...field }: Field) =>
  new Promise<number[] | null>(resolve => {
    const input = Object.assign(document.createElement('input'), { required: true, min, max, ...field });
    const dismiss = () => resolve(null);
    showWebDialog({
      title: field.type === 'date' ? 'Choose a date' : 'Choose a time',
      content: input,
      isReady: () => input.reportValidity(),
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: dismiss },
        { text: 'OK', onPress: () => resolve(input.value.split(/[-:]/).map(Number)) },
      ],
      cancelable: true,
      onCancel: dismiss,
    });
  });

export const dialogs: Dialogs = {
  alert(title, message, buttons = [{ text: 'OK' }], { cancelable } = {}) {
    showWebDialog({ title, message, buttons, cancelable });
  },
  async pickDate({ date = new Date(), minDate, maxDate }) {
    const picked = await pick({
      type: 'date',
      value: toDateText(date),
      min: toDateText(minDate),
      max: toDateText(maxDate),
    });
    if (!picked) return null;
    const [year = 0, month = 1, day = 1] = picked;
    return { year, month: month - 1, day };
  },
  async pickTime({ hour, minute }) {
    const picked = await pick({ type: 'time', value: `${twoDigits(hour)}:${twoDigits(minute)}` });
    if (!picked) return null;
    const [pickedHour = 0, pickedMinute = 0] = picked;
    return { hour: pickedHour, minute: pickedMinute };
  },
};
