import { StyleSheet } from 'react-native';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { ChangeCover } from '@/components/kit/layout/ChangeCover';
import { vardumColors } from '@/core/tokens';
import { rsvpStatuses } from '@/core/vocabulary/events';
import { useTexts } from '@/i18n/useTexts';
import { setRSVP } from '@/store/actions/eventActions';
import { useAppDispatch } from '@/store/hooks';

import { ActionButton } from './ActionButton';
import { ActionRow } from './ActionRow';
import { openEntity } from './openEntity';
import type { EntityActionProps } from './types';

const { INVITED, YES, NO, MAYBE, NO_RSVP } = rsvpStatuses;

/** Answers from which one can become interested at a press. */
const open: number[] = [INVITED, NO, NO_RSVP];

/** Marks an event as interesting; opens it for who has answered already. */
export function EventAction(props: EntityActionProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { data, originType, size } = props;
  const { id: eventId, name: eventName, tags, userRSVP } = data;
  const answer = Number.parseInt(String(userRSVP), 10);

  const { submit, isBusy } = useSubmit(() =>
    dispatch(setRSVP({ eventId, eventName, rsvpStatus: MAYBE, oldRSVP: answer, tags, originType })),
  );
  const press = () => (open.includes(answer) ? void submit() : openEntity(props));

  const look =
    answer === YES
      ? ({
          active: true,
          iconName: 'check',
          iconWeight: 'solid',
          iconSize: 9,
          iconStyle: styles.tick,
          iconWrapperStyle: styles.disc,
          text: t('events.view.action_buttons.going'),
        } as const)
      : {
          active: answer === MAYBE || isBusy,
          iconName: 'star',
          iconSize: 21,
          text: t('posts.actions.interested'),
        };
  return (
    <ActionRow {...props}>
      <ActionButton {...look} size={size} onPress={press} />
      <ChangeCover content={String(answer)} />
    </ActionRow>
  );
}

const styles = StyleSheet.create({
  tick: { color: vardumColors.white },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: vardumColors.azure,
  },
});
