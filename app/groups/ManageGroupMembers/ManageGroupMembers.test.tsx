import { act, render, screen, userEvent } from '@testing-library/react-native';

import { ActionSheetManager } from '@/components/kit/sheets/ActionSheetManager';
import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';

import { ManageGroupMembers } from './ManageGroupMembers';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

jest.useFakeTimers();
beforeAll(() => i18n.init());

const person = (id: string, memberType: string) => ({
  id,
  name: id,
  contextData: { memberType, joinedAt: '2026-01-01' },
});
const counts = { data: { membersCount: 3, pendingCount: 1 } };
const changesAccepted = { 'groups.changeMembersRole': counts, 'groups.removeMembers': counts };

async function open(group: object, params: object = {}, changes: Record<string, object> = changesAccepted) {
  const data = { id: 'g', name: 'Cooks', privacyType: '1', memberType: '0', pendingCount: 2, ...group };
  const { store, requests } = makeAnsweringStore(
    { auth: { user: { id: 'Maya' } } },
    {
      'groups.getGroup': { data },
      'groups.getMembers': { data: [person('Maya', '0'), person('Omer', '0'), person('Noa', '2')] },
      'groups.getPendingMembers': { data: [person('Dor', '3'), person('Gal', '3')] },
      ...changes,
    },
  );
  render(
    <>
      <ManageGroupMembers
        route={{ key: 'members', name: 'ManageGroupMembers', params: { entityId: 'g', ...params } }}
      />
      <ActionSheetManager />
    </>,
    withStore(store),
  );
  await act(async () => {});
  return () => requests.filter(([name]) => /changeMembersRole|removeMembers/.test(name));
}

const press = (text: string) => userEvent.press(screen.getByText(text));

it('makes a member an administrator and takes that back, asking first', async () => {
  const sent = await open({});
  expect(screen.getAllByTestId('groupMemberMoreBtn')).toHaveLength(2); // not on one's own row
  const openMenu = () => userEvent.press(screen.getAllByTestId('groupMemberMoreBtn')[1]!);
  await openMenu();
  expect(screen.getAllByText(/^Joined at/)).toHaveLength(1);
  await press('Make Admin');
  expect(screen.queryByText(/^Joined at/)).toBeNull();
  await openMenu();
  await press('Remove Admin');
  await press('Yes, remove admin');
  expect(screen.getAllByText(/^Joined at/)).toHaveLength(1);
  await openMenu();
  await press('Remove Member');
  await press('Yes, remove member');
  expect(screen.getByText('Member removed.')).toBeTruthy();
  expect(screen.getAllByTestId('groupMemberMoreBtn')).toHaveLength(1);
  const changed = { groupId: 'g', membersIds: ['Noa'] };
  expect(sent()).toEqual([
    ['groups.changeMembersRole', { ...changed, memberType: '0' }],
    ['groups.changeMembersRole', { ...changed, memberType: '2' }],
    ['groups.removeMembers', changed],
  ]);
});

it('lets in and turns down who has asked', async () => {
  const sent = await open({}, { subTab: 'Member Requests' });
  await userEvent.press(screen.getAllByTestId('approveMemberBtn')[0]!);
  await userEvent.press(screen.getByTestId('declineMemberBtn'));
  expect(screen.getByText('Dor joined your group.')).toBeTruthy();
  expect(screen.getByText('Member request declined.')).toBeTruthy();
  expect(sent()).toEqual([
    ['groups.changeMembersRole', { groupId: 'g', membersIds: ['Dor'], memberType: '2' }],
    ['groups.removeMembers', { groupId: 'g', membersIds: ['Gal'] }],
  ]);
});

it('takes back what the server refuses', async () => {
  const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
  await open({}, { subTab: 'Member Requests' }, {});
  await userEvent.press(screen.getAllByTestId('approveMemberBtn')[0]!);
  await userEvent.press(screen.getAllByTestId('declineMemberBtn')[1]!);
  expect(alert).toHaveBeenCalledTimes(2);
  expect(screen.getAllByTestId('approveMemberBtn')).toHaveLength(2);
});

it('shows members alone to whom a link has brought here', async () => {
  await open({ memberType: '2' }, { subTab: 'Member Requests' });
  expect(screen.getByText('Noa')).toBeTruthy();
  for (const control of ['groupMemberMoreBtn', 'membersListHeaderBtn', 'approveMemberBtn']) {
    expect(screen.queryByTestId(control)).toBeNull();
  }
  expect(screen.queryByText('Group Announcement')).toBeNull();
});
