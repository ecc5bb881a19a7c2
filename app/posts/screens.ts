import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const postScreens = {
  CommentEditor: stillToBuild,
  AbusiveReportForm: stillToBuild,
} satisfies FeatureScreens;
