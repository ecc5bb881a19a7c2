import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const pageScreens = {
  CreatePage: { load: async () => (await import('./CreatePage/CreatePage')).CreatePage, modalError: true },
  AddPageDetails: {
    load: async () => (await import('./AddPageDetails/AddPageDetails')).AddPageDetails,
    modalError: true,
  },
  PageEdit: stillToBuild,
  PageView: stillToBuild,
  SaversAndFollowers: stillToBuild,
  PageInviteFollowers: stillToBuild,
  OpeningHoursSelector: stillToBuild,
  Pages: stillToBuild,
  ReviewPage: stillToBuild,
  ReviewEditor: { load: async () => (await import('./ReviewEditor/ReviewEditor')).ReviewEditor, modalError: true },
  ReviewRating: stillToBuild,
} satisfies FeatureScreens;
