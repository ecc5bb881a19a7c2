import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { preloadPublishers } from '@/components/shared/commentComposer/PublishAsPicker';
import { editorFeaturesTypes } from '@/core/vocabulary/activations';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { screenGroupNames } from '@/core/vocabulary/routes';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { clearMentionsList, updateMentionsList } from '@/store/actions/mentionActions';
import { useAppDispatch } from '@/store/hooks';

import { attachOnline } from './attachOnline';
import { readStart, type PostEditorParams } from './editorParams';
import { finishPost } from './finishPost';
import { openEditor } from './openEditor';
import { submitCreatePost, submitEditPost } from './savePost';
import { useChoices } from './useChoices';
import { useEditorForm } from './useEditorForm';
import { useEditorMedia } from './useEditorMedia';
import { useFullGallery } from './useFullGallery';
import { useLinkCheck } from './useLinkCheck';
import { useSubmission } from './useSubmission';
import type { MediaEditorProps, TypeEditorHandle } from '../contract';
import { changePage } from '../deals/changePage';
import { isPostBegun } from '../postChanges';
import { isFocusedAtOpening } from '../postTypeRules';

const { DEAL, RECOMMENDATION } = postTypes;
const { IMAGES, TEXT } = editorFeaturesTypes;

type Options = { params: PostEditorParams; leave: () => void };

/** What the member writes, from the opening of the editor to its end. */
export function usePostEditor({ params, leave }: Options) {
  const dispatch = useAppDispatch();
  const [opened] = useState(() => dispatch(openEditor(params)));
  const [postData, setPostData] = useState(opened.postData);
  const [isPickerHidden, setIsPickerHidden] = useState(opened.isPickerHidden);
  const [isAskedToPublishNow, setIsAskedToPublishNow] = useState(false);
  /** What the post was before it became a deal. */
  const [typeBeforeDeal, setTypeBeforeDeal] = useState<string>();
  const [createdDeal, setCreatedDeal] = useState<string>();
  const typeEditor = useRef<TypeEditorHandle>(null);

  const { form, updateForm, ...editorForm } = useEditorForm({
    ...opened.form,
    publishAs: opened.publishAs,
    postIn: opened.postIn,
    contextCountryCode: opened.contextCountryCode,
  });
  const { postType } = form;
  // An edited post stays what it is; only these are written anew beside it.
  const isWrittenAnew =
    postType !== opened.form.postType && (postType === entityTypes.LIST || postType === RECOMMENDATION);
  const mode = isWrittenAnew ? editModes.CREATE : opened.mode;
  const isEdited = mode === editModes.EDIT;
  const isStory = postData.isStory ?? false;
  const editorFeatures = readStart(params, 'editorFeatures') ?? [];
  const isAnswerInPicture =
    postType === postTypes.ACTIVATION && editorFeatures.includes(IMAGES) && !editorFeatures.includes(TEXT);

  const focusFirstTextInput = () => {
    const { inputFocus, titleInput, textInput } = typeEditor.current ?? {};
    if (!isFocusedAtOpening(postType)) return;
    if (inputFocus) inputFocus();
    else (titleInput ?? textInput)?.focus();
  };

  const { replaceMedias, ...media } = useEditorMedia({
    opened,
    postType,
    isStory,
    isAnswerInPicture,
    onPicked: focusFirstTextInput,
  });
  const isFetchingImages = useFullGallery({
    postId: opened.isGalleryPartial ? postData.id : undefined,
    onLoaded: mediaGallery => {
      setPostData({ ...postData, mediaGallery });
      replaceMedias(attachOnline(mediaGallery));
    },
    onFailed: leave,
  });
  const linkCheck = useLinkCheck({ opened, postType });
  // A post stays where it was published, a story may move.
  const isPostInFixed = Boolean(params.contextId) || (isEdited && !isStory);
  const choices = useChoices({ opened, form, isPostInFixed, updateForm });

  const { publishAs, postIn, contextCountryCode } = choices;
  const written = {
    params,
    form,
    postData,
    attachedMedia: media.attachedMedia,
    publishAs,
    postIn,
    contextCountryCode,
  };
  const hasWritten = () => media.hasPicked || editorForm.getAllForms().some(each => isPostBegun(each, opened.form));
  const submission = useSubmission({
    isChanged: () => typeEditor.current?.isSubmitEnabled() || hasWritten(),
    stepBack: () => typeEditor.current?.stepBack?.() ?? false,
    isHeldUp: media.isPicking || media.isUploading || linkCheck.isCheckingLink,
    isIncomplete: media.failures.notice.isShowToast,
    action: isEdited ? 'edit' : 'create',
    save: () => dispatch(isEdited ? submitEditPost(written) : submitCreatePost(written)),
    finish: postId => {
      if (postType === DEAL && !isEdited) setCreatedDeal(postId);
      else finishPost({ postId, params, form, isEdited, leave });
    },
    leave,
  });

  const isPostAsPickerEnabled = !isEdited && !params.publishAs?.id;
  const begin = useEffectEvent(() => {
    dispatch(updateMentionsList(opened.mentions));
    if (isPostAsPickerEnabled) void dispatch(preloadPublishers());
  });
  useEffect(() => {
    begin();
    return () => void dispatch(clearMentionsList());
  }, [dispatch]);

  const beginType = useEffectEvent(() => {
    if (!isEdited || postType !== opened.form.postType) focusFirstTextInput();
  });
  useEffect(() => beginType(), [postType]);

  /** What couldn't be uploaded is tried again or taken away before: nothing stays behind unsaid. */
  const send = () => (media.failures.notice.errorsCount ? media.failures.showToast() : submission.submit());
  const submit = () => {
    // Who saves the days of a deal changes them and submits at once.
    if (!postData.scheduledDate || editorForm.getNewestForm().scheduledDate || !isEdited) return send();
    keyboard.dismiss();
    setIsAskedToPublishNow(true);
  };

  const handleTypeChange = (type: string) => {
    if (type === entityTypes.EVENT) {
      submission.goOut(() => navigationService.replace(screenGroupNames.CREATE_EVENT_MODAL, { publishAs, postIn }));
      return;
    }
    const draft = editorForm.changeType(type);
    linkCheck.changeType(draft);
    setIsPickerHidden(true);
    if (type !== DEAL) return;
    setTypeBeforeDeal(postType);
    if (!draft.publishAs) choices.setPostAsPickerVisibility(true);
  };

  /** What was written before goes on as it was. */
  const leaveDeal = typeBeforeDeal
    ? () => (isEdited || hasWritten() ? handleTypeChange(typeBeforeDeal) : leave())
    : undefined;

  /** The keyboard goes first, or the list would open behind it. */
  const togglePicker = () => {
    if (isPickerHidden) keyboard.dismiss();
    setTimeout(() => setIsPickerHidden(!isPickerHidden));
  };

  const onRegularInputChange: MediaEditorProps['onRegularInputChange'] = (text, plainText = text) => {
    updateForm({ text });
    linkCheck.checkLink(plainText);
  };

  return {
    opened,
    mode,
    isEdited,
    form,
    postData,
    isStory,
    media,
    choices,
    isPostAsPickerEnabled,
    editorFeatures,
    isAnswerInPicture,
    isFetchingImages,
    isPickerHidden,
    setIsPickerHidden,
    togglePicker,
    typeEditor,
    updateForm,
    updateTemplateData: editorForm.updateTemplateData,
    onRegularInputChange,
    handleTypeChange,
    submit,
    submission,
    leave,
    publishNowQuestion: {
      show: isAskedToPublishNow,
      onCancel: () => setIsAskedToPublishNow(false),
      onConfirm: () => {
        setIsAskedToPublishNow(false);
        send();
      },
    },
    createDealPage: () => submission.goOut(() => changePage({ type: 'deal_page_creation', updateForm })),
    leaveDeal,
    createdDeal,
    finishDeal: () => createdDeal && finishPost({ postId: createdDeal, params, form, isEdited, leave }),
  };
}

export type PostEditing = ReturnType<typeof usePostEditor>;
