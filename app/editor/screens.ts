import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const editorScreens = {
  PostPage: { load: async () => (await import('./PostPage/PostPage')).PostPage },
  PostEditor: stillToBuild,
  AddDescription: stillToBuild,
  ContextPicker: stillToBuild,
  DatesPicker: stillToBuild,
  IntroductionPostEditorScreen: stillToBuild,
  RichTextEditor: stillToBuild,
} satisfies FeatureScreens;
