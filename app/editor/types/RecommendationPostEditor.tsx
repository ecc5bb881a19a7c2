import { useImperativeHandle, useRef } from 'react';

import { PageEditor, type PageEditorHandle } from '@/components/shared/PageEditor';
import { isEqual, omit } from '@/core/collections';
import { joinArrayToString } from '@/core/text/serverValues';
import { prefixWebsite } from '@/core/text/urls';
import { vardumColors } from '@/core/tokens';
import { editModes } from '@/core/vocabulary/interface';
import { reviewContextTypes } from '@/core/vocabulary/pages';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { createPage } from '@/store/actions/pageActions';
import { updatePost } from '@/store/actions/postActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';
import { selectPage } from '@/store/selectors/entities';
import { selectMemberId } from '@/store/selectors/member';

import { useOpening } from './useOpening';
import type { ChoicesEditorProps, PostEditorForm, TypeEditorProps } from '../contract';

/** The page that the form describes. */
function getNormalizedPage(form: PostEditorForm) {
  const { pageId: id, title: name, googlePlaceId: googleId, phoneNumber, url, tags, mediaUrl } = form;
  const { extraInfo, about, spokenLanguages } = form;
  return {
    id,
    name,
    isAddressGooglePlaceId: Boolean(googleId),
    googleId,
    phoneNumber,
    website: prefixWebsite(url),
    tags: joinArrayToString(tags ?? undefined),
    mediaUrl,
    extraInfo,
    about,
    spokenLanguages,
  };
}

/** A recommendation is a review of a page: first the page is named, then it is reviewed on a screen of its own. */
export function RecommendationPostEditor(props: TypeEditorProps & ChoicesEditorProps) {
  const { ref, form, mode, postData, leave } = props;
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectMemberId);
  const isEdited = mode === editModes.EDIT;
  // Who recommends a page a second time changes the first review.
  const didRate = useAppSelector(state => selectPage(state, form.pageId)?.didRate) || isEdited;
  /** A page that was made on the way to the review is there when the member comes back. */
  const made = useRef<{ page: object; id: string }>(undefined);

  /** Shows the changed review wherever its post is loaded. */
  const showEdit = async () => {
    const params = { postId: postData.id ?? '' };
    const { data } = await dispatch(apiQuery({ query: { domain: 'posts', key: 'getPost', params } }));
    dispatch(updatePost({ id: params.postId, payload: data.data.post.payload }));
  };
  const getReviewParams = (pageId?: string) => ({
    page: { ...getNormalizedPage(form), name: form.title || postData.page?.name, id: pageId, didRate },
    contextType: reviewContextTypes.POST,
    dataFetcherParams: { userId, pageId },
    leaveAll: isEdited ? undefined : leave,
    onUnanswered: props.noteUnanswered,
    leadOn: () =>
      navigationService.navigate(screenNames.PageView, { entityId: pageId, isScrollToReview: true, isThanked: true }),
    onEdit: isEdited ? showEdit : undefined,
  });

  // The page stays as it is: only the review can be edited.
  useOpening(() => {
    if (!isEdited) return;
    const { templateData, text, mediaGallery } = postData;
    const review = { id: templateData?.reviewId, rating: templateData?.rating, text, mediaGallery };
    navigationService.replace(screenNames.ReviewEditor, { ...getReviewParams(form.pageId), review });
  });

  const makePage = async () => {
    const { id, ...page } = getNormalizedPage(form);
    if (!id && !isEqual(made.current?.page, page)) {
      try {
        made.current = { page, id: (await dispatch(createPage({ ...page, createWithoutOwnership: true }))).id };
      } catch (error) {
        // Whether the page is there or not, nothing has been recommended yet.
        tellFailure(error);
        return undefined;
      }
    }
    return () => navigationService.navigate(screenNames.ReviewEditor, getReviewParams(id ?? made.current?.id));
  };

  const editor = useRef<PageEditorHandle>(null);
  useImperativeHandle(ref, () => ({
    isSubmitEnabled: () => false,
    stepBack: () => editor.current?.stepBack() ?? false,
  }));

  if (isEdited) return null;
  return (
    <PageEditor
      ref={editor}
      type="recommendation"
      mode={mode}
      form={form}
      // The words belong to the post of another type that it may have been before.
      updateForm={changes => props.updateForm(omit(changes, 'text'))}
      themeColor={vardumColors.green}
      renderHeader={props.renderHeader}
      backAction={leave}
      onTitleInputFocus={props.hidePicker}
      onSubmit={() => props.send(makePage)}
    />
  );
}
