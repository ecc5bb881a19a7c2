import { createElement } from 'react';

import { PostEditorHeader } from '@/components/shared/headers/postEditor/PostEditorHeader';
import { isBoundlessEnabled } from '@/core/communityFeatures';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { useAppSelector } from '@/store/hooks';
import { selectNationalityGroup } from '@/store/selectors/member';

import { EditorCountryPicker } from './EditorCountryPicker';
import { readStart, type PostEditorParams } from './editorParams';
import { getTypeEditor } from './typeEditors';
import type { PostEditing } from './usePostEditor';
import type { AnswerEditorProps, HeaderState } from '../contract';

const { ACTIVATION, SHARE, RECOMMENDATION, DEAL } = postTypes;

type Props = { params: PostEditorParams; editing: PostEditing; isScheduleSupported: boolean };

/** The question that an activation asks stands over its answer. */
function getQuestion({ postData }: PostEditorParams, { isEdited, ...editing }: PostEditing): AnswerEditorProps {
  if (editing.form.postType !== ACTIVATION) return {};
  return {
    headerText: isEdited ? (editing.postData.title ?? undefined) : postData?.headerText,
    textareaPlaceholder: isEdited ? ' ' : postData?.bodyText,
    isPostTypeActivationWithOnlyImage: editing.isAnswerInPicture,
  };
}

/** The editor of the post's type, with all that the screen has to give. */
export function PostEditorBody({ params, editing, isScheduleSupported }: Props) {
  const isBoundless = useAppSelector(state => isBoundlessEnabled(selectNationalityGroup(state)));
  const { mode, form, postData, isStory, media, submission, choices, isPickerHidden } = editing;
  const { postType } = form;
  // A stored answer doesn't bring its question's record.
  const isAnswer = postType === ACTIVATION || readStart(params, 'activation') !== undefined;
  // Neither could become a post of another type.
  const isTypeFixed = postType === SHARE || (postType === entityTypes.LIST && editing.isEdited);
  const hidePicker = () => editing.setIsPickerHidden(true);

  const renderHeader = (state: HeaderState) => (
    <PostEditorHeader
      postType={postType}
      onPostTypePress={isTypeFixed ? undefined : editing.togglePicker}
      isPickerHidden={isPickerHidden}
      isButtonsAndTitleHidden={isAnswer}
      isMiddleSectionHidden={isStory || isAnswer || postType === RECOMMENDATION}
      onClose={submission.leave}
      onSubmit={editing.submit}
      isSubmitting={submission.isSubmitting}
      uploadIds={media.uploadIds}
      isUploading={submission.isWaiting && media.isUploading}
      {...media.failures.notice}
      publishAs={choices.publishAs}
      publishIn={choices.postIn}
      isPostAsPickerEnabled={editing.isPostAsPickerEnabled}
      isPostInPickerEnabled={!editing.isEdited && !params.contextId}
      isPostAsPickerOpen={choices.picker === 'postAs'}
      isPostInPickerOpen={choices.picker === 'postIn'}
      onPostAs={() => choices.setPostAsPickerVisibility(true)}
      onPostIn={() => choices.setPostInPickerVisibility(true)}
      {...state}
    />
  );

  // Each type keeps its own fields' state, so another type begins anew.
  return createElement(getTypeEditor(postType, isStory), {
    ...readStart(params, 'editorAdditionalProps'),
    key: postType,
    ref: editing.typeEditor,
    mode,
    form,
    postData,
    renderHeader,
    updateForm: editing.updateForm,
    updateTemplateData: editing.updateTemplateData,
    hidePicker,
    contextCountryCode: choices.contextCountryCode,
    isShowCountryPicker: isBoundless && postType !== DEAL,
    CountryPickerComponent: EditorCountryPicker,
    attachedMedia: media.attachedMedia,
    onAddMedia: media.onAddMedia,
    onRemoveMedia: media.onRemoveMedia,
    onRetryMedia: media.onRetryMedia,
    setMedia: media.setMedia,
    isUploading: media.isUploading,
    onRegularInputChange: editing.onRegularInputChange,
    publishAs: choices.publishAs,
    postIn: choices.postIn,
    updatePostIn: choices.updatePostIn,
    toggleCommunityPicker: choices.toggleCommunityPicker,
    setPostAsPickerVisibility: choices.setPostAsPickerVisibility,
    isPostPickerHidden: isPickerHidden,
    isScheduleSupported,
    onSubmit: editing.submit,
    send: submission.send,
    noteUnanswered: submission.noteUnanswered,
    leave: editing.leave,
    leaveDeal: editing.leaveDeal,
    sharedEntity: params.sharedEntity,
    sharedEntityType: params.sharedEntityType,
    screenNameBeforeEditorShow: params.previousScreenName,
    screenParamsBeforeEditorShow: params.previousScreenParams,
    ...getQuestion(params, editing),
  });
}
