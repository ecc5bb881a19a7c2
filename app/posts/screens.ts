import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import { flat } from '@/shell/navigation/screenHeader';

import type { EditedComment } from './comments/CommentEditor';
import type { ReportFormParams } from './report/reportSheet';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    CommentEditor: EditedComment;
    AbusiveReportForm: ReportFormParams;
  }
}

export const postScreens = {
  CommentEditor: screenOf('CommentEditor', {
    load: async () => (await import('./comments/CommentEditor')).CommentEditor,
    isInEveryTab: true,
    isKeptFromSwipes: true,
    records: { comment: true, editComment: true },
  }),
  AbusiveReportForm: screenOf('AbusiveReportForm', {
    load: async () => (await import('./report/AbusiveReportForm')).AbusiveReportForm,
    header: () => ({ ...flat, hasBackButton: true, isHideSearch: true }),
    isKeptFromSwipes: true,
    records: { formSheet: true },
  }),
} satisfies FeatureScreens;
