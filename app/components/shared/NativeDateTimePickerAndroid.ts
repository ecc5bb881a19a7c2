import { dialogs } from '@/platform/dialogs/dialogs';
import type { PickedDate, PickedTime } from '@/platform/dialogs/types';
import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

type Options<Picked> = {
  /** Months count from 0. A dismissed dialog calls nobody. */
  onSelected: (picked: Picked) => void;
  date?: Date;
  minDate?: Date;
  maxDate?: Date;
};

async function reportFailure<Result>(pick: () => Promise<Result>): Promise<Result> {
  try {
    return await pick();
  } catch (error) {
    const { code, message = String(error) }: { code?: unknown; message?: string } = Object(error);
    ErrorsLogger.nativeDataTimePickerError(code, message);
    throw new Error(message, { cause: error });
  }
}

/** The system's dialogs for a date, and for a date and then a time. */
export const NativeDateTimePickerAndroid = {
  open: ({ onSelected, date = new Date(), minDate, maxDate }: Options<PickedDate & PickedTime>) =>
    reportFailure(async () => {
      const day = await dialogs.pickDate({ date, minDate, maxDate });
      const time =
        day && (await dialogs.pickTime({ hour: date.getHours(), minute: date.getMinutes(), is24Hour: false }));
      if (time) onSelected({ ...day, ...time });
    }),

  openDateOnly: ({ onSelected, date, minDate, maxDate }: Options<PickedDate>) =>
    reportFailure(async () => {
      const day = await dialogs.pickDate({ date, minDate, maxDate, spinner: true });
      if (day) onSelected(day);
    }),
};
