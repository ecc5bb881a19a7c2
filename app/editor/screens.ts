import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const editorScreens = {
  PostPage: stillToBuild,
  PostEditor: stillToBuild,
  AddDescription: stillToBuild,
  ContextPicker: stillToBuild,
  DatesPicker: stillToBuild,
  IntroductionPostEditorScreen: stillToBuild,
  RichTextEditor: stillToBuild,
} satisfies FeatureScreens;
