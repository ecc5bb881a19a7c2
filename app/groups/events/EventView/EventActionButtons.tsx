import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { Icon } from '@/components/kit/icons';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { useSharing } from '@/components/shared/entity/sharing/ShareableProvider';
import { wrapWithSharedPostData } from '@/components/shared/entity/sharing/shareData';
import type { EventRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { rsvpStatuses, type RsvpStatus } from '@/core/vocabulary/events';
import { useTexts } from '@/i18n/useTexts';
import { setRSVP } from '@/store/actions/eventActions';
import { useAppDispatch } from '@/store/hooks';

import { BUTTON_SIDE } from './measures';

const { YES, NO, MAYBE } = rsvpStatuses;

type Props = Answer & {
  hasEditPermissions: boolean;
  isPrivateEvent: boolean;
  navigateToInviteGuests: () => void;
  navigateToEdit: () => void;
  /** What is shared. */
  data: EventRecord;
};

/** What the member can do: run the event, or answer the invitation. */
export function EventActionButtons({
  hasEditPermissions,
  isPrivateEvent,
  navigateToInviteGuests,
  navigateToEdit,
  data,
  ...answer
}: Props) {
  const direction = turnedRow(useIsRightToLeft());
  const { openShareActionSheet } = useSharing({
    entity: wrapWithSharedPostData({ entity: data, entityType: entityTypes.EVENT }),
    componentName: componentNamesForAnalytics.FOOTER,
  });
  return (
    <View style={[direction, styles.row]}>
      {(hasEditPermissions || !isPrivateEvent) && (
        <ActionButton
          name="invite_guests"
          iconName="add-friend"
          onPress={navigateToInviteGuests}
          testID="inviteGuestsBtn"
        />
      )}
      {hasEditPermissions && (
        <ActionButton name="edit_event" iconName="edit" onPress={navigateToEdit} testID="editEventBtn" />
      )}
      {!isPrivateEvent && <ActionButton name="share" iconName="share" onPress={openShareActionSheet} />}
      {!hasEditPermissions && <AnswerButtons {...answer} />}
    </View>
  );
}

type Answer = {
  eventId: string;
  /** Not a number while the member has none. */
  userRSVP: number;
  tags?: string[];
};

/** The answer changes once the server has taken it; a failure leaves the one before. */
function AnswerButtons({ eventId, userRSVP, tags }: Answer) {
  const dispatch = useAppDispatch();
  const send = (rsvpStatus: RsvpStatus) => dispatch(setRSVP({ eventId, rsvpStatus, oldRSVP: userRSVP, tags }));
  // Each is deaf only to its own second press: who changes their mind on a slow line is heard.
  const going = useSubmit(send);
  const interested = useSubmit(send);
  const isBusy = going.isBusy || interested.isBusy;
  /** Another press takes the answer back, unless the other answer is on its way. */
  const toggle = (wanted: RsvpStatus) => (userRSVP === wanted && !isBusy ? NO : wanted);
  return (
    <>
      <ActionButton
        isInverted
        name="going"
        iconName="check"
        isActive={userRSVP === YES}
        isBusy={isBusy}
        onPress={() => void going.submit(toggle(YES))}
      />
      <ActionButton
        name="interested"
        iconName="star"
        isActive={userRSVP === MAYBE}
        isBusy={isBusy}
        onPress={() => void interested.submit(toggle(MAYBE))}
      />
    </>
  );
}

type ButtonProps = {
  /** Of its text in the catalog. */
  name: string;
  iconName: string;
  /** A general glyph on a small disc of its colour. */
  isInverted?: boolean;
  /** Of an answer: whether it is the member's. */
  isActive?: boolean;
  isBusy?: boolean;
  onPress: () => void;
  testID?: string;
};

function ActionButton({ name, iconName, isInverted = false, isActive, isBusy = false, onPress, testID }: ButtonProps) {
  const { t } = useTexts();
  const color = isActive ? vardumColors.azure : vardumColors.b30;
  return (
    <View style={styles.button}>
      <Touchable
        activeOpacity={0.7}
        aria-pressed={isActive}
        aria-busy={isBusy}
        hitSlop={0}
        onPress={onPress}
        style={[styles.face, isBusy && styles.busy]}>
        <View style={styles.circle} testID={testID}>
          {isInverted ? (
            <View style={[styles.disc, { backgroundColor: color }]}>
              <Icon
                isAwesomeIcon
                name={iconName}
                weight="solid"
                size={12}
                color={vardumColors.veryLightBlue}
                style={styles.mark}
              />
            </View>
          ) : (
            <Icon name={iconName} size={28} color={color} />
          )}
        </View>
        <Text center size={13} lineHeight={15} numberOfLines={2} color={color}>
          {t(`events.view.action_buttons.${name}`)}
        </Text>
      </Touchable>
      <ChangeCover content={String(isActive)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', paddingHorizontal: 5, paddingVertical: 15 },
  button: { flex: 1 },
  face: { alignItems: 'center', gap: 7 },
  busy: { opacity: 0.5 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SIDE,
    height: BUTTON_SIDE,
    borderRadius: BUTTON_SIDE / 2,
    backgroundColor: vardumColors.veryLightBlue,
  },
  disc: { alignItems: 'center', justifyContent: 'center', width: 20, height: 20, borderRadius: 10 },
  mark: { marginLeft: 1, marginTop: 1 },
});
