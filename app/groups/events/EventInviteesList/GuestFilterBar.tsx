import { ScrollView, StyleSheet, View } from 'react-native';

import { pressWithSpace } from '@/components/kit/buttons/pressWithSpace';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useActiveInSight } from '@/components/kit/hooks/useActiveInSight';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { sideways } from '@/components/kit/layout/sideways';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import type { GuestFilter } from './guestFilters';
import type { EventInviteesListParams } from '../eventParams';

type Props = {
  filters: readonly GuestFilter[];
  rsvpCounts: EventInviteesListParams['rsvpCounts'];
  current: GuestFilter;
  onChange: (filter: GuestFilter) => void;
};

/** The answers of an event's guests, each with how many have given it. */
export function GuestFilterBar({ filters, rsvpCounts = {}, current, onChange }: Props) {
  const { t } = useTexts();
  const direction = turnedRow(useIsRightToLeft());
  const inSight = useActiveInSight(current.listType);
  const { yes = 0, maybe = 0, invited = 0, no = 0 } = rsvpCounts;
  return (
    <View style={direction}>
      <View style={styles.band} />
      <ScrollView {...inSight.row} {...sideways} role="tablist" contentContainerStyle={[direction, styles.filters]}>
        {filters.map(filter => {
          const isCurrent = filter === current;
          const choose = () => onChange(filter);
          return (
            <Touchable
              key={filter.listType}
              {...pressWithSpace(choose)}
              role="tab"
              aria-selected={isCurrent}
              activeOpacity={1}
              onPress={choose}
              onLayout={inSight.measure(filter.listType)}
              style={[styles.filter, isCurrent && styles.current]}>
              <Text medium size={16} color={isCurrent ? vardumColors.black : vardumColors.placeholderGrey}>
                {t(`events.invitees_list.${filter.name}`, { yes, maybe, invited, no })}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const BAND = 5;

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: BAND, backgroundColor: vardumColors.b90 },
  filters: { gap: 30, paddingHorizontal: 15 },
  filter: { paddingVertical: 12, borderBottomWidth: BAND, borderBottomColor: vardumColors.transparent },
  current: { borderBottomColor: vardumColors.red },
});
