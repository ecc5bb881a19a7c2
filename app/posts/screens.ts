import type { FeatureScreens } from '@/shell/navigation/featureScreens';

export const postScreens = {
  CommentEditor: { load: async () => (await import('./comments/CommentEditor')).CommentEditor },
  AbusiveReportForm: { load: async () => (await import('./report/AbusiveReportForm')).AbusiveReportForm },
} satisfies FeatureScreens;
