import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { Text } from '@/components/kit/texts/Text';
import { NativeDateTimePickerAndroid } from '@/components/shared/NativeDateTimePickerAndroid';
import { getExplicitDate } from '@/core/dates/calendar';
import { dayjs } from '@/core/dates/formatter';
import { isIOS } from '@/core/device';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { DatePicker } from '@/platform/datePicker/datePicker';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ParamsOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';

import { EditorPage } from './EditorPage';

type Given = NonNullable<ParamsOf<'EditProfileDate'>['data']>;

/** The given date; without one today, or the day nearest to it that can be chosen. */
function startFrom({ date, minDate, maxDate }: Given) {
  const given = date ? dayjs(getExplicitDate(date)) : undefined;
  if (given?.isValid()) return given.toDate();
  const now = new Date();
  if (maxDate && now > maxDate) return maxDate;
  return minDate && now < minDate ? minDate : now;
}

/** One date, and with `hasToggle` whether others see it. */
export function EditProfileDate({ route }: ScreenProps<'EditProfileDate'>) {
  const { t, dates } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const { data = {}, dataFields = [], hasToggle = false, header, subHeader } = route.params;
  const { minDate, maxDate = new Date() } = data;
  const [date, setDate] = useState(() => startFrom(data));
  const [isVisible, setIsVisible] = useState(data.isVisibleInProfile);
  const saveAction = useCallbackParam(route.params.saveAction, route);

  // Android has a dialog of its own; an iPhone's wheels stand in the screen.
  const { submit: openDialog } = useSubmit(() =>
    NativeDateTimePickerAndroid.openDateOnly({
      date,
      minDate,
      maxDate,
      onSelected: ({ year, month, day }) => setDate(new Date(year, month, day)),
    }),
  );
  const save = () => {
    const [dateField, visibilityField] = dataFields;
    saveAction?.({
      ...(dateField && { [dateField]: date }),
      ...(visibilityField && { [visibilityField]: isVisible }),
    });
    navigationService.goBack({ key: route.key });
  };

  const panel = (
    <View style={styles.panel}>
      {hasToggle && (
        <SwitchWithText
          header={t('profile.edit.date_privacy_toggle_label')}
          active={data.isVisibleInProfile}
          onChange={setIsVisible}
        />
      )}
      {isIOS && <DatePicker mode="date" value={date} minimumDate={minDate} maximumDate={maxDate} onChange={setDate} />}
    </View>
  );
  return (
    <EditorPage panel={panel} saveText={t('common.buttons.save')} onSave={save}>
      <View style={styles.content}>
        <Text medium alignLocale size={20} lineHeight={26} color={vardumColors.b30}>
          {textOf(header)}
        </Text>
        <Touchable disabled={isIOS} onPress={() => void openDialog()} style={styles.date} testID="editDateField">
          <Text alignLocale size={12} lineHeight={16} color={vardumColors.b60}>
            {textOf(subHeader)}
          </Text>
          <Text size={18} lineHeight={28} color={vardumColors.b30} style={isRightToLeft && styles.right}>
            {dates.translateDate(date)}
          </Text>
        </Touchable>
      </View>
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 30, marginHorizontal: 15 },
  date: { gap: 5, borderBottomWidth: 2, borderBottomColor: vardumColors.green },
  right: { textAlign: 'right' },
  panel: { paddingHorizontal: 15, paddingBottom: 15 },
});
