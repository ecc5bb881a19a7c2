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

const { YES, MAYBE, INVITED } = rsvpStatuses;

/** Each avatar with its share of the one before, and what stands beside them. */
const AVATAR = 29;
const BESIDE = 65;
const MAX_AVATARS = 10;

type Props = Pick<EventRecord, 'invitees' | 'rsvpCounts'> & {
  hasEditPermissions: boolean;
  /** Begins with those who gave this answer. */
  navigateToInviteesList: (answer: { type: RsvpStatus }) => () => void;
};

/** Who comes, in numbers and faces. */
export function EventInviteesInfo({
  invitees = [],
  rsvpCounts = {},
  hasEditPermissions,
  navigateToInviteesList,
}: Props) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const { width } = useWindowDimensions();
  const { yes = 0, maybe = 0, invited = 0 } = rsvpCounts;
  const direction = turnedRow(isRightToLeft);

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
        <Counter text={t('events.view.invitees_info.going', { yes })} onPress={navigateToInviteesList({ type: YES })} />
        <Counter
          text={t('events.view.invitees_info.interested', { maybe })}
          onPress={navigateToInviteesList({ type: MAYBE })}
        />
        {hasEditPermissions && (
          <Counter
            text={t('events.view.invitees_info.invited', { invited })}
            onPress={navigateToInviteesList({ type: INVITED })}
            testID="invitedText"
          />
        )}
      </View>
      <Touchable
        aria-label={t('events.invitees_list.screen_header')}
        hitSlop={{ left: 15, bottom: 15 }}
        onPress={navigateToInviteesList({ type: YES })}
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
