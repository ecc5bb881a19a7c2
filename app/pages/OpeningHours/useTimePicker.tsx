import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { SlidingSheet } from '@/components/kit/sheets/SlidingSheet';
import { Text } from '@/components/kit/texts/Text';
import { isIOS } from '@/core/device';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { DatePicker } from '@/platform/datePicker/datePicker';
import { dialogs } from '@/platform/dialogs/dialogs';

type Picking = { time: Date; onPicked: (time: Date) => void };

/** Asks for a time in the system's dialog. iPhones have none: there `sheet`, which the screen draws, holds the wheels. */
export function useTimePicker() {
  const { t } = useTexts();
  const [picking, setPicking] = useState<Picking>();

  const { submit: pickTime } = useSubmit(async ({ time, onPicked }: Picking) => {
    if (isIOS) return setPicking({ time, onPicked });
    const picked = await dialogs.pickTime({
      hour: time.getHours(),
      minute: time.getMinutes(),
      is24Hour: false,
      spinner: true,
    });
    if (picked) onPicked(new Date(new Date(time).setHours(picked.hour, picked.minute, 0, 0)));
  });

  const sheet = picking && (
    <SlidingSheet onClose={() => setPicking(undefined)}>
      {close => (
        <>
          <View style={styles.header}>
            <Text medium size={16} color={vardumColors.b30}>
              {t('page.opening_hours_selector.select_time')}
            </Text>
            <Touchable
              onPress={() => {
                picking.onPicked(picking.time);
                close();
              }}
              style={styles.done}>
              <Text medium size={16} color={vardumColors.azure}>
                {t('page.opening_hours_selector.done_button')}
              </Text>
            </Touchable>
          </View>
          <DatePicker
            mode="time"
            value={picking.time}
            onChange={time => setPicking({ ...picking, time })}
            style={styles.wheels}
          />
        </>
      )}
    </SlidingSheet>
  );
  return { pickTime: (asked: Picking) => void pickTime(asked), sheet };
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center', height: 55 },
  done: { position: 'absolute', right: 15 },
  wheels: { height: 215 },
});
