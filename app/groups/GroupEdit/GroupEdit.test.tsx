import { act, render, screen, userEvent } from '@testing-library/react-native';

import { SlideUpModalHost } from '@/components/shared/useSlideUpModal';
import type { GroupRecord } from '@/core/records/community';
import { i18n } from '@/i18n/i18n';
import { dialogs } from '@/platform/dialogs/dialogs';
import { navigationService } from '@/shell/navigation/navigationService';

import { GroupEdit } from './GroupEdit';
import { makeAnsweringStore } from '../../../test/answeringStore';
import { withStore } from '../../../test/withStore';

const alert = jest.spyOn(dialogs, 'alert').mockReturnValue(undefined);
const goBack = jest.spyOn(navigationService, 'goBack').mockReturnValue(undefined);
beforeAll(() => i18n.init());
// The fields' labels move slowly.
beforeEach(() => jest.useFakeTimers().clearAllMocks());

const group: GroupRecord = {
  id: 'g',
  name: 'Cooks',
  memberType: '0',
  privacyType: '1',
  hideMemberList: true,
  headerItems: ['realEstate', 'job', 'lists'],
  allowedPostTypes: ['statusUpdate', 'job'],
  defaults: {
    allowedPostTypes: {
      public: { user: ['statusUpdate', 'guide'] },
      private: { user: ['statusUpdate', 'guide', 'job'] },
    },
  },
};

async function open(changes: Partial<GroupRecord> = {}) {
  const data = { ...group, ...changes };
  const { store, requests } = makeAnsweringStore({ auth: { user: { id: 'me' } } }, { 'groups.edit': { data } });
  render(
    <SlideUpModalHost>
      <GroupEdit route={{ key: 'edit', name: 'GroupEdit', params: { data } }} />
    </SlideUpModalHost>,
    withStore(store),
  );
  await act(async () => {});
  return requests;
}

const press = (name: string) => userEvent.press(screen.getByTestId(name));
const save = () => press('editGroupSubmit');

it('keeps only what the new privacy offers, and sends everything once', async () => {
  const requests = await open();
  await userEvent.press(screen.getByText('Public Group'));
  await save();
  expect(requests).toEqual([
    [
      'groups.edit',
      expect.objectContaining({
        groupId: 'g',
        name: 'Cooks',
        privacyType: '0',
        hideMemberList: false,
        headerItems: ['lists'],
        allowedPostTypes: ['statusUpdate'],
      }),
    ],
  ]);
  expect(goBack).toHaveBeenCalledWith({ key: 'edit' });
});

it('has room for six boards, and wants at least one type of post', async () => {
  const requests = await open({ headerItems: [], allowedPostTypes: ['guide'] });
  await press('choice_promotion');
  expect(alert).toHaveBeenLastCalledWith('Limit Reached', 'You can choose up to 6 boards.', [{ text: 'OK' }]);
  await press('choice_lists');
  await press('choice_promotion');
  await userEvent.press(screen.getAllByTestId('choice_guide')[0]!);
  expect(alert).toHaveBeenLastCalledWith('Limit Reached', 'You must select at least one post type.', [{ text: 'OK' }]);
  await save();
  const boards = ['guide', 'recommendation', 'tipRequest', 'realEstate', 'job', 'promotion'];
  expect(requests[0]?.[1]).toMatchObject({ headerItems: boards, allowedPostTypes: ['guide'], hideMemberList: true });
});

it('closes for who does not run the group', async () => {
  await open({ memberType: '2' });
  expect(goBack).toHaveBeenCalledWith({ key: 'edit' });
  expect(screen.queryByTestId('editGroupSubmit')).toBeNull();
});

it('names every choice in the language of the member', async () => {
  await act(() => i18n.setLocale('he'));
  await open();
  expect(screen.getByTestId('choice_statusUpdate')).toHaveTextContent(/מה חדש/);
  await act(() => i18n.setLocale('en'));
});
