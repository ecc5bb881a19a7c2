import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const editorScreens = {
  PostPage: { load: async () => (await import('./PostPage/PostPage')).PostPage },
  PostEditor: { load: async () => (await import('./PostEditor/PostEditor')).PostEditor, modalError: true },
  AddDescription: stillToBuild,
  ContextPicker: stillToBuild,
  DatesPicker: stillToBuild,
  IntroductionPostEditorScreen: {
    load: async () =>
      (await import('./IntroductionPostEditorScreen/IntroductionPostEditorScreen')).IntroductionPostEditorScreen,
    modalError: true,
  },
  RichTextEditor: stillToBuild,
} satisfies FeatureScreens;
