import { isPlainObject } from '@/core/collections';
import type { OpeningHours, PageRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { EntityParams } from '@/shell/navigation/routeParams';
import { titled, type ScreenHeader } from '@/shell/navigation/screenHeader';
import { textOf } from '@/shell/navigation/screenProps';

import type { AddPageDetailsParams } from './AddPageDetails/AddPageDetails';
import type { CreatePageParams } from './CreatePage/CreatePage';
import type { ReviewEditorParams } from './ReviewEditor/ReviewEditor';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    CreatePageModal: CreatePageParams;
    CreatePage: CreatePageParams;
    AddPageDetails: AddPageDetailsParams;
    PageView: EntityParams & {
      isPageCreatedModalVisible?: boolean;
      /** The member has just reviewed it. */
      isThanked?: boolean;
      /** Opens at the reviews. */
      isScrollToReview?: boolean;
      showKeyboard?: boolean;
      shouldScrollToFirstComment?: boolean;
    };
    PageEdit: { page: PageRecord };
    SaversAndFollowers: { pageId: string; pageName?: string; initialTabValue?: 'saved' | 'followers' };
    PageInviteFollowers: {
      pageId: string;
      /** Of the route that closes with it. */
      key?: string;
    };
    OpeningHours: {
      openingHours?: OpeningHours | null;
      /** What the member has chosen: each day of the week. */
      onChange: (changed: { openingHours: OpeningHours }) => void;
    };
    Pages: { type?: string; tags?: string; headerParams?: ScreenHeader };
    ReviewPage: EntityParams & {
      /** Known once the review has come. */
      pageId?: string;
      showKeyboard?: boolean;
      shouldScrollToFirstComment?: boolean;
      commentId?: string;
      replyToCommentId?: string;
      placeholder?: string;
    };
    ReviewEditor: ReviewEditorParams;
  }
}

export const pageScreens = {
  CreatePage: screenOf('CreatePage', {
    load: async () => (await import('./CreatePage/CreatePage')).CreatePage,
    modalError: true,
    records: { onPageCreated: true, onSelectExistingPage: true },
  }),
  AddPageDetails: screenOf('AddPageDetails', {
    load: async () => (await import('./AddPageDetails/AddPageDetails')).AddPageDetails,
    modalError: true,
    records: { updateFields: true },
  }),
  PageEdit: screenOf('PageEdit', {
    load: async () => (await import('./PageEdit/PageEdit')).PageEdit,
    isInEveryTab: true,
    records: { page: true },
  }),
  PageView: screenOf('PageView', {
    load: async () => (await import('./PageView/PageView')).PageView,
    shows: ['entityId', 'isScrollToReview', 'isPageCreatedModalVisible', 'isThanked'],
    isInEveryTab: true,
    records: { data: true },
  }),
  SaversAndFollowers: screenOf('SaversAndFollowers', {
    load: async () => (await import('./SaversAndFollowers/SaversAndFollowers')).SaversAndFollowers,
    shows: ['pageId', 'initialTabValue'],
    isInEveryTab: true,
    header: ({ params: { pageName } }, t) => ({
      hasBackButton: true,
      title: textOf(pageName) || t('savers_and_followers.title'),
      backgroundColor: vardumColors.blueberry,
      titleColor: vardumColors.white,
      buttonColor: 'white',
      barStyle: 'light-content',
    }),
  }),
  PageInviteFollowers: screenOf('PageInviteFollowers', {
    load: async () => (await import('./PageInviteFollowers/PageInviteFollowers')).PageInviteFollowers,
    shows: ['pageId'],
    isInEveryTab: true,
  }),
  OpeningHoursSelector: screenOf('OpeningHours', {
    load: async () => (await import('./OpeningHours/OpeningHoursSelector')).OpeningHoursSelector,
    isInEveryTab: true,
    header: titled('page.opening_hours_selector.header'),
    records: { openingHours: true, onChange: true },
  }),
  Pages: screenOf('Pages', {
    load: async () => (await import('./Pages/Pages')).Pages,
    isInEveryTab: true,
    header: ({ params: { headerParams } }) => ({
      hasBackButton: true,
      ...(isPlainObject(headerParams) && Object(headerParams)),
    }),
    records: { headerParams: true },
  }),
  ReviewPage: screenOf('ReviewPage', {
    load: async () => (await import('./ReviewPage/ReviewPage')).ReviewPage,
    shows: ['entityId', 'commentId', 'replyToCommentId', 'shouldScrollToFirstComment', 'showKeyboard'],
    isInEveryTab: true,
    records: { data: true },
  }),
  ReviewEditor: screenOf('ReviewEditor', {
    load: async () => (await import('./ReviewEditor/ReviewEditor')).ReviewEditor,
    records: {
      page: true,
      review: true,
      onCreated: true,
      onEdit: true,
      leaveAll: true,
      onUnanswered: true,
      leadOn: true,
      dataFetcherParams: true,
    },
  }),
} satisfies FeatureScreens;
