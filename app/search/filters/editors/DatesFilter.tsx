import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { changeDate, getLimits, openField, type ChosenDates } from '@/components/shared/chosenDates';
import { NativeDateTimePickerAndroid } from '@/components/shared/NativeDateTimePickerAndroid';
import { isIOS } from '@/core/device';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { dateTimeSelectorModes, type DateTimeSelectorMode } from '@/core/vocabulary/events';
import { useTexts } from '@/i18n/useTexts';
import { DatePicker } from '@/platform/datePicker/datePicker';

import type { EditorProps } from './EditorProps';

/** From a day on, or between two days. */
export function DatesFilter({ chosen: { dates }, color, change }: EditorProps) {
  const texts = useTexts();
  const { t } = texts;
  const [edited, setEdited] = useState<DateTimeSelectorMode>(dateTimeSelectorModes.startDate);
  const chosen = {
    startDate: dates ? new Date(dates.startDate) : new Date(),
    endDate: dates?.endDate ? new Date(dates.endDate) : undefined,
  };

  const report = ({ startDate = chosen.startDate, endDate }: ChosenDates) =>
    change({ dates: { startDate: startDate.toISOString(), endDate: endDate?.toISOString() ?? null } });

  const { submit: openDialog } = useSubmit((field: DateTimeSelectorMode, opened: ChosenDates) =>
    NativeDateTimePickerAndroid.openDateOnly({
      date: opened[field],
      minDate: getLimits(field, opened, {}).minDate,
      onSelected: ({ year, month, day }) => report(changeDate(field, new Date(year, month, day), opened, {})),
    }),
  );
  const open = (field: DateTimeSelectorMode) => {
    const opened = openField(field, chosen);
    setEdited(field);
    if (opened !== chosen) report(opened);
    if (!isIOS) void openDialog(field, opened);
  };

  const line = (field: DateTimeSelectorMode, label: string) => (
    <Touchable hitSlop={0} onPress={() => open(field)} style={[turnedRow(isRTL(label)), styles.line]}>
      <Text size={16} lineHeight={20} color={vardumColors.b30}>
        {label}
      </Text>
      <Text size={16} lineHeight={20} color={field === edited ? color : vardumColors.b30}>
        {texts.dates.translateDate(chosen[field])}
      </Text>
    </Touchable>
  );
  return (
    <>
      {line(dateTimeSelectorModes.startDate, t('filters.dates.from'))}
      {line(dateTimeSelectorModes.endDate, t('filters.dates.to'))}
      {isIOS && (
        <DatePicker
          mode="date"
          value={chosen[edited] ?? chosen.startDate}
          minimumDate={getLimits(edited, chosen, {}).minDate}
          onChange={date => report(changeDate(edited, date, chosen, {}))}
          style={styles.wheels}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    justifyContent: 'space-between',
    gap: 10,
    height: 65,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  wheels: { height: 215 },
});
