import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { VardumIcon } from '@/components/kit/icons';
import { mirrored, turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { AvatarsList } from '@/components/shared/AvatarsList';
import type { EventRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { rsvpStatuses, type RsvpStatus } from '@/core/vocabulary/events';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';

import { openGuests } from '../openEventScreens';

const { YES, MAYBE, INVITED } = rsvpStatuses;

/** Each avatar with its share of the one before, and what stands beside them. */
const AVATAR = 29;
const BESIDE = 65;
const MAX_AVATARS = 10;

/** Who comes, in numbers and faces. */
export function EventInviteesInfo({ event }: { event: EventRecord }) {
  const { t } = useTexts();
  const userId = useAppSelector(selectMemberId);
  const isRightToLeft = useIsRightToLeft();
  const { width } = useWindowDimensions();
  const { invitees = [], rsvpCounts = {}, hasEditPermissions = false } = event;
  const { yes = 0, maybe = 0, invited = 0 } = rsvpCounts;
  const direction = turnedRow(isRightToLeft);
  const open = (answer: RsvpStatus) => () => openGuests(event, userId, answer);

  if (invitees.length === 0) {
    return (
      <View style={styles.block}>
        <Text alignLocale size={13} color={vardumColors.b60}>
          {t('events.view.invitees_info.no_rsvp')}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.block}>
      <View style={[direction, styles.counters]}>
        <Counter text={t('events.view.invitees_info.going', { yes })} onPress={open(YES)} />
        <Counter text={t('events.view.invitees_info.interested', { maybe })} onPress={open(MAYBE)} />
        {hasEditPermissions && (
          <Counter
            text={t('events.view.invitees_info.invited', { invited })}
            onPress={open(INVITED)}
            testID="invitedText"
          />
        )}
      </View>
      <Touchable
        aria-label={t('events.invitees_list.screen_header')}
        hitSlop={{ left: 15, bottom: 15 }}
        onPress={open(YES)}
        style={[direction, styles.guests]}>
        <AvatarsList
          list={invitees}
          maxAvatars={Math.min(MAX_AVATARS, Math.floor((width - BESIDE) / AVATAR))}
          overlapSize={0.9}
          size="medium1"
        />
        <VardumIcon name="right-arrow" size={22} color={vardumColors.b60} style={mirrored(isRightToLeft)} />
      </Touchable>
    </View>
  );
}

const Counter = ({ text, ...press }: { text: string; onPress: () => void; testID?: string }) => (
  <Touchable {...press} hitSlop={{ top: 10, bottom: 5 }}>
    <Text size={13} lineHeight={18} color={vardumColors.b60} style={styles.counter}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  block: { gap: 10, padding: 15 },
  counters: { flexWrap: 'wrap' },
  // Its blanks part it from the next one.
  counter: { whiteSpace: 'pre' } as object,
  guests: { justifyContent: 'space-between' },
});
