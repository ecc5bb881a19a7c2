import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Checkbox } from '@/components/kit/inputs/Checkbox';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { fromLocaleTimeString, translateTimeAMPM } from '@/core/dates/formats';
import type { Weekday } from '@/core/dates/openingHours';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';

import { useTimePicker } from './useTimePicker';
import { readWeek, writeWeek, type DayDraft } from './weekDraft';

/** When a business is open, day by day. */
export function OpeningHoursSelector({ route }: Pick<ScreenProps<'OpeningHours'>, 'route'>) {
  const { key, params } = route;
  const { t } = useTexts();
  const onChange = useCallbackParam(params.onChange, route);
  const [week, setWeek] = useState(() => readWeek(params.openingHours));
  const { pickTime, sheet } = useTimePicker();
  if (!onChange) return null;

  const change = (day: Weekday, changes: Partial<DayDraft>) =>
    setWeek(drafts => drafts.map(draft => (draft.day === day ? { ...draft, ...changes } : draft)));
  const finish = () => {
    onChange({ openingHours: writeWeek(week) });
    navigationService.goBack({ key });
  };
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.week}>
        {week.map((draft, index) => (
          <DayRow
            key={draft.day}
            draft={draft}
            isLast={index === week.length - 1}
            onToggle={isOpen => change(draft.day, { isOpen })}
            onPress={end =>
              pickTime({
                time: draft[end] ? fromLocaleTimeString(draft[end]) : new Date(),
                onPicked: time => change(draft.day, { [end]: translateTimeAMPM(time), isOpen: true }),
              })
            }
          />
        ))}
      </ScrollView>
      <NewTextButton
        customColor={vardumColors.green}
        activeOpacity={0.9}
        onPress={finish}
        style={styles.done}
        textStyle={styles.doneText}
        testID="openingHoursDone">
        {t('page.opening_hours_selector.done_button')}
      </NewTextButton>
      {sheet}
    </View>
  );
}

type End = 'from' | 'to';

type DayProps = {
  draft: DayDraft;
  isLast: boolean;
  onToggle: (isOpen: boolean) => void;
  onPress: (end: End) => void;
};

const ends: End[] = ['from', 'to'];

function DayRow({ draft, isLast, onToggle, onPress }: DayProps) {
  const { day, isOpen } = draft;
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const name = t(`page.opening_hours_selector.${day}`);
  return (
    <View style={[turnedRow(isRightToLeft), styles.day, !isLast && styles.divided]}>
      <View style={[turnedRow(isRightToLeft), styles.name]}>
        <Checkbox
          size="small"
          aria-label={name}
          value={isOpen}
          onChange={({ value }) => onToggle(value)}
          testID={`${day}Checkbox`}
        />
        <Text
          medium
          size={16}
          lineHeight={20}
          numberOfLines={1}
          color={vardumColors.realBlack}
          style={styles.shrinking}>
          {name}
        </Text>
      </View>
      {ends.map(end => {
        const time = draft[end];
        const label = t(`page.opening_hours_selector.${end}`);
        const alignment = isRightToLeft && styles.right;
        return (
          <Touchable
            key={end}
            aria-label={`${name} ${label} ${time}`}
            activeOpacity={isOpen ? 0.6 : 1}
            onPress={() => onPress(end)}
            style={[styles.field, !time && styles.underlined]}
            testID={`${day}-${end}`}>
            <Text size={time ? 12 : 16} lineHeight={time ? 16 : 20} color={vardumColors.b60} style={alignment}>
              {label}
            </Text>
            {Boolean(time) && (
              <Text size={16} lineHeight={20} color={vardumColors.realBlack} style={alignment}>
                {time}
              </Text>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  week: { paddingHorizontal: 15 },
  day: { gap: 10, height: 75 },
  divided: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  name: { flexShrink: 1, gap: 10, width: 140 },
  shrinking: { flexShrink: 1 },
  // A time stays on its line.
  field: { flexGrow: 1, flexBasis: 65, justifyContent: 'center', height: 45 },
  underlined: { borderBottomWidth: 1, borderBottomColor: vardumColors.b80 },
  right: { textAlign: 'right' },
  done: {
    height: uiConstants.SUBMIT_BTN_HEIGHT + uiConstants.FOOTER_MARGIN_BOTTOM,
    paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM,
    borderRadius: 0,
  },
  doneText: { fontSize: 18, lineHeight: 24, fontWeight: '500', color: vardumColors.white },
});
