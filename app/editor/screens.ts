import type { FeatureScreens } from '@/shell/navigation/featureScreens';

export const editorScreens = {
  PostPage: { load: async () => (await import('./PostPage/PostPage')).PostPage },
  PostEditor: { load: async () => (await import('./PostEditor/PostEditor')).PostEditor, modalError: true },
  AddDescription: { load: async () => (await import('./AddDescription/AddDescription')).AddDescription },
  ContextPicker: { load: async () => (await import('./ContextPicker/ContextPicker')).ContextPicker },
  DatesPicker: { load: async () => (await import('./DatesPicker/DatesPicker')).DatesPicker },
  IntroductionPostEditorScreen: {
    load: async () =>
      (await import('./IntroductionPostEditorScreen/IntroductionPostEditorScreen')).IntroductionPostEditorScreen,
    modalError: true,
  },
  RichTextEditor: {
    load: async () => (await import('./RichTextEditor/RichTextEditorScreen')).RichTextEditorScreen,
  },
} satisfies FeatureScreens;
