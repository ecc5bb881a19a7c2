import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import {
  callPhone,
  navigateToMap,
  navigateToWebsite,
  tellContactClick,
} from '@/components/shared/entity/pages/contactActions';
import type { PageRecord } from '@/core/records/community';
import { clickToTypes, originTypes, type ClickToType } from '@/core/vocabulary/analytics';
import { chatTabTypes, interactionTypes } from '@/core/vocabulary/chat';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { openActionSheet } from '@/store/actions/generalActions';
import { followPage, unfollowPage } from '@/store/actions/pageActions';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { unfollowActionSheetDefinition } from './pageSheets';

/** What a member does with a page from its own screen, and what analytics learn of it. */
export function usePageActions(page: PageRecord) {
  const { id: pageId, name: pageName, affiliation = false, website, address, phones, owners = [], tags } = page;
  const dispatch = useAppDispatch();
  const user = useUser();

  const tellClick = (type: ClickToType) =>
    tellContactClick({
      type,
      entityId: pageId,
      entityType: entityTypes.PAGE,
      entityName: pageName,
      originType: originTypes.PAGE_VIEW,
      affiliation,
    });
  const telling = (type: ClickToType, act: () => void) => () => {
    tellClick(type);
    act();
  };

  const following = useSubmit(() =>
    dispatch(followPage({ pageId, pageName, themes: tags, originType: originTypes.VIEW })),
  );
  const unfollowing = useSubmit(() => dispatch(unfollowPage({ pageId })));

  return {
    tellClick,
    isFollowed: following.isBusy || (Boolean(page.followed) && !unfollowing.isBusy),
    follow: () => void following.submit(),
    askToUnfollow: () =>
      dispatch(openActionSheet(unfollowActionSheetDefinition({ onUnfollow: () => void unfollowing.submit() }))),
    edit: () => navigationService.navigate(screenNames.PageEdit, { page }),
    inviteFollowers: telling(clickToTypes.INVITE, () =>
      navigationService.navigate(screenNames.InviteFollowers, { pageId }),
    ),
    openWebsite: telling(clickToTypes.WEBSITE, navigateToWebsite({ website, affiliation, pageId, pageName })),
    openMap: telling(clickToTypes.NAVIGATE, navigateToMap({ address, name: pageName })),
    call: telling(clickToTypes.CALL, callPhone(phones)),
    openConversations: telling(clickToTypes.MESSAGES, () =>
      navigationService.navigate(screenNames.ChatLobby, { initialTab: chatTabTypes.PAGES, filterByMember: pageId }),
    ),
    writeMessage: () => {
      analytics.actionEvents
        .clickToMessageAction({
          actorId: user?.id,
          actorName: user?.name,
          entityType: entityTypes.USER,
          screenCollection: originTypes.PAGE_VIEW,
          screenName: navigationService.getCurrentRouteName(),
          interactionType: interactionTypes.GENERAL,
          recipientId: pageId,
          recipientName: pageName,
          recipientType: entityTypes.PAGE,
        })
        .dispatch();
      navigationService.navigate(screenNames.Chat, { pageId, ownersIds: owners.map(({ userId }) => userId) });
    },
  };
}

export type PageActions = ReturnType<typeof usePageActions>;
