import { useRef, useState } from 'react';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { groupPrivacyType, groupRoleTypes } from '@/core/vocabulary/groups';
import { useTexts } from '@/i18n/useTexts';
import { joinGroup } from '@/store/actions/groupActions';
import { useAppDispatch } from '@/store/hooks';

import { ActionButton } from './ActionButton';
import { ActionRow } from './ActionRow';
import { openEntity } from './openEntity';
import type { EntityActionProps } from './types';
import { GroupRulesModal } from '../groups/GroupRulesModal';

const { MEMBER, PENDING, NOT_MEMBER } = groupRoleTypes;

const looks = {
  join: { iconName: 'groups-', iconSize: 22, text: 'posts.actions.join' },
  pending: {
    iconName: 'clock',
    iconWeight: 'solid',
    iconSize: 17,
    text: 'posts.actions.pending',
    secondary: true,
  },
  joined: {
    iconName: 'check-circle',
    iconWeight: 'solid',
    iconSize: 18,
    text: 'posts.actions.joined',
    active: true,
  },
} as const;

/** Whoever taps twice means "Join", and not what has taken its place. */
const SECOND_TAP = 400;

/** Joins a group, after its rules where it has some, and opens it for its members. */
export function GroupAction(props: EntityActionProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const [areRulesShown, setAreRulesShown] = useState(false);
  const joinedAt = useRef(0);
  const { data, originType, size } = props;
  const { id: groupId, name: groupName, membersCount: totalMembers, privacyType, rules, hasRules } = data;

  const { submit, isBusy } = useSubmit(async () => {
    if (user) await dispatch(joinGroup({ groupId, groupName, totalMembers, privacyType, user, originType }));
    joinedAt.current = Date.now();
  });
  const join = () => {
    setAreRulesShown(false);
    void submit();
  };
  const isStranger = (data.memberType ?? NOT_MEMBER) === NOT_MEMBER;
  const press = () => {
    if (isBusy || Date.now() - joinedAt.current < SECOND_TAP) return;
    if (!isStranger) openEntity(props);
    else if (rules || hasRules) setAreRulesShown(true);
    else join();
  };

  // While the server is asked, what it will say shows already.
  const expected = privacyType === groupPrivacyType.PRIVATE ? PENDING : MEMBER;
  const memberType = isBusy ? expected : data.memberType;
  const state = memberType === PENDING ? 'pending' : isStranger && !isBusy ? 'join' : 'joined';
  const { text, ...look } = looks[state];
  return (
    <ActionRow {...props}>
      <ActionButton {...look} size={size} text={t(text)} onPress={press} />
      {areRulesShown && (
        <GroupRulesModal show id={groupId} rules={rules} onAccept={join} onClose={() => setAreRulesShown(false)} />
      )}
    </ActionRow>
  );
}
