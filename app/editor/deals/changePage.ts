import type { PageRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';

import type { PostEditorForm, Update } from '../contract';

/** What the form of pages is opened for: naming who offers the deal, or a page of one's own for a new deal. */
type PageFlow = 'deal' | 'deal_page_creation';

type Options = { type?: PageFlow; updateForm: Update<PostEditorForm> };

/** Nobody offers a deal for somebody else's business. */
export const canOfferDeal = ({ owners, ownedByYou }: PageRecord) => !owners?.length || Boolean(ownedByYou);

/** Leads to the page that offers a deal. */
export function changePage({ type = 'deal', updateForm }: Options) {
  const look = { type, themeColor: vardumColors.lightIndigo };
  if (type === 'deal_page_creation') {
    navigationService.replace(screenGroupNames.CREATE_PAGE_MODAL, { ...look, onPageCreated: beginDeal });
    return;
  }

  const takePage = (page: PageRecord) => {
    if (!canOfferDeal(page)) return false;
    updateForm({ page });
    navigationService.goBack();
    return true;
  };
  const params = {
    ...look,
    headerTitle: i18n.t('page.create.screen_header_deal_without_owner'),
    onPageCreated: takePage,
    onSelectExistingPage: takePage,
  };
  // A second press finds the first one's screen.
  navigationService.navigate(screenGroupNames.CREATE_PAGE_MODAL, params, { noPush: true });
}

function beginDeal(page: PageRecord) {
  navigationService.goBack();
  navigationService.navigate(screenNames.PostEditor, {
    postType: postTypes.DEAL,
    publishAs: { ...page, entityType: entityTypes.PAGE },
    navigateToPostPage: true,
    isPickerHidden: true,
  });
}
