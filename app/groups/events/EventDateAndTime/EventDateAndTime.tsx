import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { LocalTimeOffsetIndicator } from '@/components/kit/texts/LocalTimeOffsetIndicator';
import { DateField } from '@/components/shared/forms/DateField';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { NativeDateTimePickerAndroid } from '@/components/shared/NativeDateTimePickerAndroid';
import { isIOS } from '@/core/device';
import { vardumColors } from '@/core/tokens';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { eventTimeSelectorModes, type EventTimeSelectorMode } from '@/core/vocabulary/events';
import { useTexts } from '@/i18n/useTexts';
import { DatePicker } from '@/platform/datePicker/datePicker';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';

import { beginTimes, changeTime, getMinimumDate, openField, toTexts, type ChosenTimes } from '../eventTimes';

const { startTime: START, endTime: END } = eventTimeSelectorModes;

/** A link gives any text. */
const fieldOf = (value: unknown) => Object.values(eventTimeSelectorModes).find(mode => mode === value);

/** When an event begins and, if it is known, when it ends. */
export function EventDateAndTime({ route }: Pick<ScreenProps<'EventDateAndTime'>, 'route'>) {
  const { t, dates } = useTexts();
  const { params } = route;
  const focusOn = fieldOf(params.focusOn);
  const saveAction = useCallbackParam(params.saveAction, route);
  const [activeField, setActiveField] = useState<EventTimeSelectorMode>(focusOn ?? START);
  const [times, setTimes] = useState(() =>
    beginTimes({ startTime: textOf(params.startTime), endTime: textOf(params.endTime), focusOn }),
  );

  const { submit: openDialog } = useSubmit((field: EventTimeSelectorMode, opened: ChosenTimes) =>
    NativeDateTimePickerAndroid.open({
      date: opened[field],
      minDate: getMinimumDate(field, opened),
      onSelected: ({ year, month, day, hour, minute }) =>
        setTimes(changeTime(field, new Date(year, month, day, hour, minute), opened)),
    }),
  );
  const open = (field: EventTimeSelectorMode) => () => {
    const opened = openField(field, times);
    setTimes(opened);
    if (isIOS) setActiveField(field);
    else void openDialog(field, opened);
  };
  const save = () => {
    saveAction?.(toTexts(times));
    navigationService.goBack({ key: route.key });
  };

  const describe = (field: EventTimeSelectorMode) => ({
    text: dates.getFormattedDateAndTime(times[field], dateAndTimeFormats.eventDateInput),
    zone: <LocalTimeOffsetIndicator lineHeight={20} date={times[field]} />,
    activeColor: field === activeField ? vardumColors.azure : undefined,
    onPress: open(field),
    testID: `eventDateAndTime-${field}`,
  });
  return (
    <View style={styles.screen}>
      <SimpleHeader
        hasBackBtn
        title={t('events.date_time_editor.screen_header')}
        doneText={t('common.buttons.save')}
        doneAction={save}
        testID="eventDateAndTimeSaveButton"
      />
      <View style={styles.fields}>
        <DateField {...describe(START)} label={t('events.date_time_editor.starts_on')} />
        <DateField
          {...describe(END)}
          label={t('events.date_time_editor.ends_on')}
          onClear={() => setTimes({ ...times, endTime: undefined })}
        />
        {isIOS && (
          <DatePicker
            value={openField(activeField, times)[activeField] ?? times.startTime}
            mode="datetime"
            minimumDate={getMinimumDate(activeField, times)}
            onChange={date => setTimes(changeTime(activeField, date, times))}
            style={styles.wheels}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  fields: { paddingHorizontal: 15, paddingTop: 10 },
  wheels: { height: 215 },
});
