import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import { flat } from '@/shell/navigation/screenHeader';

import type { EditedComment } from './comments/CommentEditor';
import type { PostPageParams } from './page/PostPage';
import type { ReportFormParams } from './report/reportSheet';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    Post: PostPageParams;
    CommentEditor: EditedComment;
    AbusiveReportForm: ReportFormParams;
  }
}

export const postScreens = {
  PostPage: screenOf('Post', {
    load: async () => (await import('./page/PostPage')).PostPage,
    shows: ['entityId', 'commentId', 'replyToCommentId', 'shouldScrollToFirstComment', 'showKeyboard'],
  }),
  CommentEditor: screenOf('CommentEditor', {
    load: async () => (await import('./comments/CommentEditor')).CommentEditor,
    isInEveryTab: true,
    records: { comment: true, editComment: true },
  }),
  AbusiveReportForm: screenOf('AbusiveReportForm', {
    load: async () => (await import('./report/AbusiveReportForm')).AbusiveReportForm,
    header: () => ({ ...flat, hasBackButton: true, isHideSearch: true }),
    isKeptFromSwipes: true,
    records: { formSheet: true },
  }),
} satisfies FeatureScreens;
