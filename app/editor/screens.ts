import { isValidElement, type ReactElement } from 'react';

import type { RichTextEditorParams } from '@/components/richTextEditor/editorParams';
import { vardumColors } from '@/core/tokens';
import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import { titled } from '@/shell/navigation/screenHeader';
import { textOf } from '@/shell/navigation/screenProps';

import type { AddDescriptionParams } from './AddDescription/AddDescription';
import type { ContextPickerParams } from './ContextPicker/ContextPicker';
import type { DatesEditorProps } from './DatesPicker/DatesEditor';
import type { IntroductionParams } from './IntroductionPostEditorScreen/IntroductionPostEditorScreen';
import type { PostEditorParams } from './PostEditor/editorParams';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    PostEditor: PostEditorParams;
    AddDescription: AddDescriptionParams;
    ContextPicker: ContextPickerParams;
    DatesPicker: DatesEditorProps & {
      title?: string;
      /** In place of a title. */
      headerComponent?: ReactElement;
    };
    IntroductionPostEditorScreen: IntroductionParams;
    RichTextEditor: RichTextEditorParams;
  }
}

export const editorScreens = {
  PostEditor: screenOf('PostEditor', {
    load: async () => (await import('./PostEditor/PostEditor')).PostEditor,
    modalError: true,
    isKeptFromSwipes: true,
    records: {
      templateData: true,
      mentions: true,
      actor: true,
      context: true,
      savers: true,
      likers: true,
      link: true,
      hasPermissions: true,
      contextCountryCode: true,
      inHood: true,
      sharedEntity: true,
      mediaGallery: true,
      newUsers: true,
      location: true,
      page: true,
      creator: true,
      media: true,
      publishAs: true,
      editorFeatures: true,
      editorAdditionalProps: true,
      activation: true,
      screenParamsBeforeEditorShow: true,
      customPostTypesList: true,
      additionalContexts: true,
      onCreated: true,
      previousScreenParams: true,
      postData: true,
      payload: true,
    },
  }),
  AddDescription: screenOf('AddDescription', {
    load: async () => (await import('./AddDescription/AddDescription')).AddDescription,
    records: { updateFunc: true },
  }),
  ContextPicker: screenOf('ContextPicker', {
    load: async () => (await import('./ContextPicker/ContextPicker')).ContextPicker,
    header: titled('context_picker.title', {
      backgroundColor: vardumColors.paleGreyTwo,
      buttonColor: 'b30',
      titleColor: vardumColors.b30,
    }),
    records: { onContextChosen: true },
  }),
  DatesPicker: screenOf('DatesPicker', {
    load: async () => (await import('./DatesPicker/DatesPicker')).DatesPicker,
    header: ({ params: { headerComponent, title, color } }) =>
      isValidElement(headerComponent)
        ? headerComponent
        : { hasBackButton: true, title: textOf(title), backgroundColor: textOf(color) },
    records: {
      headerComponent: true,
      disabledFields: true,
      saveAction: true,
      onInitialDatesUpdate: true,
      onUpdateDates: true,
      getMinDate: true,
      getMaxDate: true,
    },
  }),
  IntroductionPostEditorScreen: screenOf('IntroductionPostEditorScreen', {
    load: async () =>
      (await import('./IntroductionPostEditorScreen/IntroductionPostEditorScreen')).IntroductionPostEditorScreen,
    modalError: true,
    isInEveryTab: true,
  }),
  RichTextEditor: screenOf('RichTextEditor', {
    load: async () => (await import('./RichTextEditor/RichTextEditorScreen')).RichTextEditorScreen,
    records: { onSubmit: true },
  }),
} satisfies FeatureScreens;
