import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const postScreens = {
  CommentEditor: stillToBuild,
  AbusiveReportForm: { load: async () => (await import('./report/AbusiveReportForm')).AbusiveReportForm },
} satisfies FeatureScreens;
