import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import {
  beginDates,
  changeDate,
  getLimits,
  openField,
  toTexts,
  type ChosenDates,
  type Limits,
} from '@/components/shared/chosenDates';
import { DateField } from '@/components/shared/forms/DateField';
import { NativeDateTimePickerAndroid } from '@/components/shared/NativeDateTimePickerAndroid';
import { dayjs, type DateValue } from '@/core/dates/formatter';
import { isIOS } from '@/core/device';
import { vardumColors } from '@/core/tokens';
import { dateTimeSelectorModes, type DateTimeSelectorMode } from '@/core/vocabulary/events';
import { useTexts } from '@/i18n/useTexts';
import { DatePicker } from '@/platform/datePicker/datePicker';

export const modes = { date: 'date', datetime: 'datetime' } as const;
export type DatesMode = keyof typeof modes;

/** As ISO texts in UTC. */
export type ChosenTexts = ReturnType<typeof toTexts>;

export type DatesEditorProps = Limits & {
  startDate?: DateValue;
  endDate?: DateValue;
  startDateOnly?: boolean;
  mode?: DatesMode;
  /** The field to begin with. */
  focusOn?: DateTimeSelectorMode;
  disabledFields?: readonly DateTimeSelectorMode[];
  /** Of the active field's line and of the button. */
  color?: string;
  /** Draws the button. */
  saveAction?: (chosen: ChosenTexts) => void;
  onInitialDatesUpdate?: (chosen: ChosenDates) => void;
  onUpdateDates?: (chosen: ChosenTexts) => void;
};

/** A day, or the first and the last one, each with or without its time. What it is given counts at the start alone. */
export function DatesEditor({ mode = modes.date, color = vardumColors.green, ...props }: DatesEditorProps) {
  const { startDateOnly = false, disabledFields = [], saveAction, onUpdateDates } = props;
  const { t, dates } = useTexts();
  const [chosen, setChosen] = useState(() => beginDates(props));
  const [activeField, setActiveField] = useState(props.focusOn ?? dateTimeSelectorModes.startDate);

  const begin = useEffectEvent(() => props.onInitialDatesUpdate?.(chosen));
  useEffect(() => begin(), []);

  const change = (field: DateTimeSelectorMode, date: Date, before: ChosenDates) => {
    const changed = changeDate(field, date, before, props);
    setChosen(changed);
    onUpdateDates?.(toTexts(changed));
  };

  const { submit: openDialog } = useSubmit(async (field: DateTimeSelectorMode, opened: ChosenDates) => {
    const { minDate, maxDate } = getLimits(field, opened, props);
    const asked = { date: opened[field] ?? new Date(), minDate, maxDate };
    if (mode === modes.date) {
      await NativeDateTimePickerAndroid.openDateOnly({
        ...asked,
        onSelected: ({ year, month, day }) => change(field, new Date(year, month, day), opened),
      });
      return;
    }
    await NativeDateTimePickerAndroid.open({
      ...asked,
      onSelected: ({ year, month, day, hour, minute }) => {
        const date = new Date(year, month, day, hour, minute);
        // The dialog of the time knows no limits.
        change(field, date < minDate ? minDate : maxDate && date > maxDate ? maxDate : date, opened);
      },
    });
  });

  const open = (field: DateTimeSelectorMode) => {
    const opened = openField(field, chosen);
    setActiveField(field);
    setChosen(opened);
    if (!isIOS) void openDialog(field, opened);
  };

  const { minDate, maxDate } = getLimits(activeField, chosen, props);
  const fields = startDateOnly ? [dateTimeSelectorModes.startDate] : Object.values(dateTimeSelectorModes);
  return (
    <View style={styles.page}>
      <View style={styles.fields}>
        {fields.map(field => (
          <DateField
            key={field}
            label={t(`post_editor.dates_editor.${field === 'startDate' ? 'starts_on' : 'ends_on'}`)}
            text={
              mode === modes.datetime ? dates.translateDateTimeAMPM(chosen[field]) : dates.translateDate(chosen[field])
            }
            activeColor={field === activeField ? color : undefined}
            disabled={disabledFields.includes(field)}
            onPress={() => open(field)}
            onClear={() => setChosen({ ...chosen, [field]: undefined })}
            testID={`datesPicker-${field}`}
          />
        ))}
        {isIOS && !disabledFields.includes(activeField) && (
          <DatePicker
            value={chosen[activeField] ?? new Date()}
            mode={mode}
            minimumDate={minDate}
            maximumDate={maxDate}
            onChange={date => !dayjs(date).isSame(chosen[activeField]) && change(activeField, date, chosen)}
            style={styles.wheels}
          />
        )}
      </View>
      {saveAction && (
        <TextButton
          footerButton
          size="huge"
          onPress={() => saveAction(toTexts(chosen))}
          customStyle={{ backgroundColor: color, borderColor: color }}
          testID="datesPickerSaveButton">
          {t('post_editor.dates_editor.save_button')}
        </TextButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.white },
  fields: { flex: 1, paddingHorizontal: 15, paddingTop: 10 },
  wheels: { height: 215 },
});
