import { useState } from 'react';

import { SubHeader } from '@/components/kit/layout/SubHeader';
import { SelectUsers, type SelectedUsers } from '@/components/shared/users/SelectUsers';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { inviteGuests } from '@/store/actions/eventActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

type Props = Pick<ScreenProps<'EventInviteGuests'>, 'route'>;

const { USER, PAGE, GROUP } = entityTypes;

const tabs = { FRIENDS: 'friends', MEMBERS: 'members' } as const;

/** Invites friends of the member to an event, and those who follow the page or belong to the group that hosts it. */
export function EventInviteGuests({ route }: Props) {
  const { key, params } = route;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const eventId = useNeededParam(textOf(params.entityId), route);
  const host = params.hosts?.[0];
  const isByMember = !host || (host.entityType ?? USER) === USER;
  const [activeTab, setActiveTab] = useState<string>(isByMember ? tabs.FRIENDS : tabs.MEMBERS);
  if (!eventId) return null;

  const hostKind = host?.entityType === PAGE ? PAGE : GROUP;
  const getQuery = () => {
    const excluded = { excludeEventId: eventId };
    if (!host || activeTab === tabs.FRIENDS) {
      return { domain: 'friendships', key: 'friends', params: excluded } as const;
    }
    return hostKind === PAGE
      ? ({ domain: 'pages', key: 'follows', params: { pageId: host.id, ...excluded } } as const)
      : ({ domain: 'groups', key: 'getMembers', params: { groupId: host.id, ...excluded } } as const);
  };

  const friends = { name: t('common.buttons.friends'), value: tabs.FRIENDS };
  const members = {
    name: t('events.invite_guests.members', { name: t(`entity_type_to_name.${hostKind}`) }),
    value: tabs.MEMBERS,
  };
  const send = ({ selectedUsers }: { selectedUsers: SelectedUsers }) => {
    const invitees = [...selectedUsers.values()].map(({ user }) => user);
    // The screen doesn't wait; the member learns of a failure wherever they are by then.
    dispatch(inviteGuests({ eventId, inviteesIds: [...selectedUsers.keys()], invitees })).catch(tellFailure);
    navigationService.goBack({ key });
  };
  return (
    <SelectUsers
      listProps={{ reducerStatePath: slotPath('events', 'suggestedGuests'), apiQuery: getQuery() }}
      headerProps={{
        title: t('events.invite_guests.screen_header'),
        doneText: t('events.invite_guests.send_invites'),
        doneAction: send,
        mandatorySelect: true,
      }}
      subHeader={
        <SubHeader
          tabs={isByMember ? [friends] : [members, friends]}
          activeTab={activeTab}
          activeUnderlineColor={vardumColors.red}
          onTabChange={setActiveTab}
        />
      }
    />
  );
}
