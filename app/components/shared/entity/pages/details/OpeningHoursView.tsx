import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useNow } from '@/components/kit/hooks/useNow';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { getOpenState, getPeriodTexts, getWeekFrom, hasOpeningHours } from '@/core/dates/openingHours';
import type { OpeningHours } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { DetailsRow } from './DetailsRow';

type Props = {
  data?: OpeningHours | null;
  /** Where there are none yet. */
  onEdit?: () => void;
  iconColor?: string;
};

/** Whether a place is open now. A press shows its whole week. */
export function OpeningHoursView({ data, onEdit, iconColor }: Props) {
  const { t } = useTexts();
  const now = useNow();
  const isRightToLeft = useIsRightToLeft();
  const [isExpanded, setIsExpanded] = useState(false);
  if (!hasOpeningHours(data)) {
    return (
      <DetailsRow
        isAwesomeIcon
        iconName="clock"
        iconColor={iconColor}
        placeholderText={t('page.view.opening_hours_cta')}
        onPress={onEdit}
      />
    );
  }

  return (
    <View>
      <Touchable
        activeOpacity={1}
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={[turnedRow(isRightToLeft), styles.summary]}
        testID="openingHours">
        <AwesomeIcon name="clock" weight="solid" size={11} color={iconColor ?? vardumColors.b70} style={styles.icon} />
        <OpenState data={data} now={now} isExpanded={isExpanded} />
      </Touchable>
      {isExpanded && <Week data={data} today={now.getDay()} />}
    </View>
  );
}

type StateProps = { data: Props['data']; now: Date; isExpanded: boolean };

function OpenState({ data, now, isExpanded }: StateProps) {
  const { t } = useTexts();
  const state = getOpenState(data, now);
  const look = { size: 16, lineHeight: 26, numberOfLines: 1, color: vardumColors.b30 };
  if (state.isOpen) {
    const { closesAt: nextCloseTime } = state;
    return (
      <Text {...look} style={styles.state}>
        {isExpanded ? t('page.view.opening_hours.open') : t('page.view.opening_hours.open_until', { nextCloseTime })}
      </Text>
    );
  }
  const nextOpenTime = state.opensAt ?? (state.opensOn && t(`page.view.opening_hours.days.${state.opensOn}`));
  if (isExpanded || !nextOpenTime) {
    return (
      <Text {...look} color={vardumColors.red} style={styles.state}>
        {t('page.view.opening_hours.closed_full')}
      </Text>
    );
  }
  return (
    <>
      <Text {...look} style={styles.state}>
        <Text {...look} color={vardumColors.red}>
          {t('page.view.opening_hours.closed')}
        </Text>
        {` • ${t('page.view.opening_hours.opens', { nextOpenTime })}`}
      </Text>
      <AwesomeIcon name="angle-down" size={20} color={vardumColors.b30} />
    </>
  );
}

function Week({ data, today }: { data: Props['data']; today: number }) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  return getWeekFrom(today).map((day, index) => (
    <View key={day} style={[turnedRow(isRightToLeft), styles.day]}>
      <Text bold={index === 0} size={14} lineHeight={24} color={vardumColors.b30}>
        {t(`page.view.opening_hours.days.${day}`)}
      </Text>
      <View style={[turnedRow(isRightToLeft), styles.periods]}>
        {getPeriodTexts(data, day).map(period => (
          <Text key={period} bold={index === 0} size={14} lineHeight={24} color={vardumColors.b30}>
            {period}
          </Text>
        ))}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  summary: { gap: 6 },
  icon: { width: 16, textAlign: 'center' },
  state: { flexShrink: 1 },
  day: { justifyContent: 'space-between', gap: 15, paddingHorizontal: 22 },
  periods: { flexShrink: 1, flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 10 },
});
