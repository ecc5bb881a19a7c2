import { useUntilOnShow } from '@/components/kit/hooks/useUntilOnShow';
import { SelectUsers, type SelectedUsers } from '@/components/shared/users/SelectUsers';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { addFollowersToPage } from '@/store/actions/pageActions';
import { useAppDispatch } from '@/store/hooks';
import { pageInviteesPath } from '@/store/slots/paths';

/** The member's friends, to be invited to follow a page. */
export function PageInviteFollowers({ route }: Pick<ScreenProps<'PageInviteFollowers'>, 'route'>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const pageId = useNeededParam(textOf(route.params.pageId), route);
  const key = textOf(route.params.key) ?? route.key;
  const untilOnShow = useUntilOnShow();
  const invite = async ({ selectedUsers }: { selectedUsers: SelectedUsers }) => {
    await dispatch(addFollowersToPage({ pageId: pageId ?? '', userIds: [...selectedUsers.keys()] }));
    await untilOnShow();
    navigationService.goBack({ key });
  };
  if (!pageId) return null;
  return (
    <SelectUsers
      listProps={{
        reducerStatePath: pageInviteesPath(pageId),
        apiQuery: { domain: 'friendships', key: 'friends', params: { excludePageId: pageId } },
      }}
      headerProps={{
        mandatorySelect: true,
        title: t('page.view.invite_followers.header'),
        doneText: t('page.view.invite_followers.invite_button'),
        doneAction: invite,
      }}
    />
  );
}
