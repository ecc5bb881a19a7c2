import { useUser } from '@/components/kit/hooks/useUser';
import type { ListItemRecord } from '@/core/records/community';
import { postTypes } from '@/core/vocabulary/content';
import { reviewContextTypes } from '@/core/vocabulary/pages';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { getListItem } from '@/store/actions/listActions';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { getDeal } from './getDeal';
import type { ShownQuote } from './useQuote';

/** Where an item's card leads. */
export function useItemLinks(item: ListItemRecord, { quote, formType }: { quote?: ShownQuote; formType?: string }) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const { id: listItemId, listId: originListId, pageId, page, recommendation } = item;
  const deal = getDeal(item);

  const place = { entityId: pageId, extraData: { originListId } };
  const navigateToPage = () => navigationService.navigate(screenNames.PageView, place);
  const openReviews = () =>
    navigationService.navigate(screenNames.PageView, {
      ...place,
      isScrollToReview: Boolean(recommendation?.payload?.templateData?.reviewId),
    });

  const openDealPost = () => {
    const entityId = deal?.id ?? recommendation?.id;
    if (entityId) navigationService.navigateToPost({ entityId, postType: postTypes.DEAL });
    else navigationService.navigate(screenNames.PageView, { entityId: page?.id });
  };

  const openQuote = ({ isLoading: _isLoading, ...offered }: ShownQuote) => {
    const { id: ownPageId, name: pageName } = page ?? {};
    const url = offered.quoteUrl;
    navigationService.navigate(screenNames.WebView, {
      url,
      pageName,
      pageId: ownPageId,
      originListId,
      affiliation: true,
    });
    analytics.actionEvents
      .clickedOnToTheDeal({
        toWebsite: true,
        communityId: deal?.communityId,
        nationalityGroupId: user?.nationalityGroup?.id,
        dealId: deal?.id,
        dealName: deal?.payload?.title,
        dealCategories: deal?.tags,
        pageName,
        pageId: ownPageId,
        redeemType: deal?.payload?.templateData?.redeemType,
        affiliation: true,
        serviceData: { ...offered, formType },
      })
      .dispatch();
  };
  const dealId = deal?.id;
  const openDeal = dealId ? () => navigationService.navigate(screenNames.PostPage, { entityId: dealId }) : undefined;

  const refresh = () => dispatch(getListItem({ listItemId })).catch(() => {});
  const ratePage = () =>
    navigationService.navigate(screenNames.ReviewEditor, {
      page,
      contextId: page?.id,
      contextType: reviewContextTypes.LIST,
      onCreated: refresh,
      onEdit: refresh,
      dataFetcherParams: { userId: user?.id, pageId: page?.id },
    });

  return {
    navigateToPage,
    openReviews,
    openDealPost,
    ratePage,
    /** Only where there is an offer. */
    handleViewOfferPress: quote?.quoteUrl ? () => openQuote(quote) : openDeal,
  };
}
