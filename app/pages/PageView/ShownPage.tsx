import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useUntilOnShow } from '@/components/kit/hooks/useUntilOnShow';
import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { useSaving } from '@/components/shared/entity/action/useSaving';
import { ScrolledHeader } from '@/components/shared/headers/ScrolledHeader';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import { DeleteModal } from '@/components/shared/modals/DeleteModal';
import { GenericSuccessModal } from '@/components/shared/modals/GenericSuccessModal';
import type { PageRecord, ReviewRecord } from '@/core/records/community';
import { uiConstants, vardumColors } from '@/core/tokens';
import { clickToTypes, componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { reviewContextTypes } from '@/core/vocabulary/pages';
import { screenNames } from '@/core/vocabulary/routes';
import { FeedWithSubheader, type FeedWithSubheaderRef } from '@/feed/FeedWithSubheader';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ParamsOf } from '@/shell/navigation/screenProps';
import { deletePage } from '@/store/actions/pageActions';
import { createReview } from '@/store/actions/reviewActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { ActionButtons } from './ActionButtons';
import { PageCreatedModal } from './PageCreatedModal';
import { PageHead } from './PageHead';
import { usePageActions } from './usePageActions';
import { usePageMenu } from './usePageMenu';
import { usePageTabs } from './usePageTabs';
import { ClaimModal } from '../pageEditor/ClaimModal';

const { PAGE } = entityTypes;
const BREAKPOINT = FloatingHeader.getAdjustedBreakpoint(60);

type OpenDialog = 'created' | 'deletion' | 'claim' | 'thanks';

type Props = {
  page: PageRecord;
  params: ParamsOf<'PageView'>;
  onRefresh: () => Promise<void>;
  onClose: () => void;
};

/** A page that has come: its head, its feed and reviews, and the bar of what can be done. */
export function ShownPage({ page, params, onRefresh, onClose }: Props) {
  const { id: pageId } = page;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const { saves, follows } = useAppSelector(({ pages }) => pages[pageId]?.data) ?? {};
  const feed = useRef<FeedWithSubheaderRef>(null);
  const { isPast, followScroll } = useScrolledPast(BREAKPOINT);
  const [dialog, setDialog] = useState<OpenDialog | undefined>(
    params.isPageCreatedModalVisible ? 'created' : params.isThanked ? 'thanks' : undefined,
  );
  const closeDialog = () => setDialog(undefined);

  const actions = usePageActions(page);
  const { isSaved, toggleSaved, toggleSavedIn, saveModal } = useSaving({
    data: page,
    entityType: PAGE,
    contentType: PAGE,
    originType: originTypes.VIEW,
    componentName: componentNamesForAnalytics.POST,
  });
  const openMenu = usePageMenu(page, {
    isSaved,
    onToggleSave: () => toggleSavedIn(componentNamesForAnalytics.ACTION_SHEET),
    onEdit: actions.edit,
    onDelete: () => setDialog('deletion'),
    onInvite: actions.inviteFollowers,
    onClaim: () => setDialog('claim'),
  });

  const refresh = () => feed.current?.refreshFeed();
  const rate = (rating: number) =>
    navigationService.navigate(screenNames.ReviewEditor, {
      page,
      review: { rating },
      contextId: pageId,
      contextType: reviewContextTypes.PAGE,
      preventFetching: true,
      onCreated: (payload: ReviewRecord) => {
        dispatch(createReview({ pageId, payload }));
        refresh();
        setDialog('thanks');
      },
    });
  const { tabs, initialTab, hasReviews } = usePageTabs(page, {
    isScrollToReview: params.isScrollToReview,
    onInvite: actions.inviteFollowers,
    onRate: rate,
    refresh,
  });

  /** The lower edge of the head, once it is drawn. */
  const [tabsTop, setTabsTop] = useState<number>();
  const scrollToReviews = () => {
    actions.tellClick(clickToTypes.RATE);
    // Also where nobody has reviewed the page yet: that is where one begins.
    feed.current?.scrollToOffset({ offset: (tabsTop ?? 0) - uiConstants.NAVBAR_HEIGHT, tab: 'reviews', force: true });
  };
  const hasArrived = useRef(false);
  const arriveAtReviews = useEffectEvent(() => {
    if (!params.isScrollToReview || !hasReviews || tabsTop === undefined || hasArrived.current) return;
    hasArrived.current = true;
    scrollToReviews();
  });
  useEffect(() => arriveAtReviews(), [hasReviews, tabsTop]);

  const untilOnShow = useUntilOnShow();
  const deleteAndLeave = async () => {
    await dispatch(deletePage({ pageId }));
    closeDialog();
    await untilOnShow();
    onClose();
  };

  const hasAffiliationButton = Boolean(page.affiliation && page.website);
  return (
    <View style={styles.screen}>
      <FeedWithSubheader
        ref={feed}
        fullWidth
        tabs={tabs}
        initialTabValue={initialTab}
        originType={originTypes.PAGE_FEED}
        activeUnderlineColor={vardumColors.blueberry}
        keyboardDismissMode="on-drag"
        onScroll={followScroll}
        // Whoever pulls to refresh means the page too, with its opening hours and its rating.
        onTopPrefetchAction={({ isInitialFetch }) => !isInitialFetch && void onRefresh()}
        ListErrorComponent={FailedTab}
        contentContainerStyle={styles.end}
        ListHeaderComponent={
          <PageHead
            {...{ page, saves, follows, actions, openMenu, scrollToReviews }}
            onLayout={({ nativeEvent: { layout } }) => setTabsTop(layout.y + layout.height)}
          />
        }
        testID="pageView"
      />
      <View style={styles.bar}>
        <ActionButtons
          {...{ page, actions, isSaved, hasAffiliationButton }}
          onToggleSave={toggleSaved}
          onRate={scrollToReviews}
        />
        {hasAffiliationButton && (
          <NewTextButton
            autoWidth
            size="big50"
            customColor={vardumColors.green}
            onPress={actions.openWebsite}
            style={styles.website}
            textStyle={styles.websiteText}>
            {t('page.view.affiliation_cta')}
          </NewTextButton>
        )}
      </View>
      <ScrolledHeader
        isHideSearch
        isShown={isPast}
        title={page.name}
        rightComponent={<IconButton name="more-horizontal" iconSize={28} iconColor="b30" onPress={openMenu} />}
      />

      {saveModal}
      <PageCreatedModal show={dialog === 'created'} onClose={closeDialog} />
      <DeleteModal
        show={dialog === 'deletion'}
        headerText={t('page.view.confirm_delete_modal.header')}
        bodyText={t('page.view.confirm_delete_modal.body')}
        onCancel={closeDialog}
        onDelete={deleteAndLeave}
      />
      <ClaimModal
        isModalVisible={dialog === 'claim'}
        pageId={pageId}
        onCancelAction={closeDialog}
        onDoneAction={closeDialog}
      />
      <GenericSuccessModal
        show={dialog === 'thanks'}
        headerText={t('page.view.success_modal.header')}
        mainText={t('page.view.success_modal.mainText')}
        confirmText={t('page.view.success_modal.confirmText')}
        onConfirm={closeDialog}
      />
    </View>
  );
}

/** The page itself stays on show. */
const FailedTab = (props: { onRefresh: () => void }) => (
  <View style={styles.failedTab}>
    <ErrorDefault {...props} />
  </View>
);

const styles = StyleSheet.create({
  failedTab: { paddingVertical: 50 },
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  end: { paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM },
  bar: {
    gap: 10,
    paddingTop: 10,
    paddingBottom: 10 + uiConstants.FOOTER_MARGIN_BOTTOM,
    borderTopWidth: 1,
    borderTopColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  website: { marginHorizontal: 15, borderRadius: 10 },
  websiteText: { fontSize: 16, fontWeight: 'bold', color: vardumColors.white },
});
