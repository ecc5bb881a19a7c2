import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { useMediaUpload } from '@/components/media/useMediaUpload';
import { EditorBar, EditorBarButton } from '@/components/shared/attachedMedia/EditorBar';
import { PostEditorPreviewSection } from '@/components/shared/attachedMedia/PostEditorPreviewSection';
import { useFailedUploads } from '@/components/shared/attachedMedia/useFailedUploads';
import { DataFetcher } from '@/components/shared/DataFetcher';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { UploadErrorToast } from '@/components/shared/headers/postEditor/UploadErrorToast';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { TextArea } from '@/components/shared/TextArea/TextArea';
import type { PageRecord, ReviewRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { mediaTypes } from '@/core/vocabulary/media';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { selectMemberId } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { ReviewRating } from '../reviews/ReviewRating';

export type ReviewEditorParams = {
  /** `didRate`: the member's review of it is edited. */
  page?: Partial<Pick<PageRecord, 'id' | 'didRate'>> & { name?: string | null };
  /** To begin with; otherwise the member's own review of the page is loaded. */
  review?: Partial<ReviewRecord>;
  /** Where it is written. */
  contextId?: string;
  contextType?: string;
  onCreated?: (review: ReviewRecord) => unknown;
  onEdit?: (edited: { reviewId: string; payload: ReviewRecord }) => unknown;
  /** Closes the editor together with the one that led here. */
  leaveAll?: () => void;
  /** Tells the one that led here that the review may be there, though no answer came. */
  onUnanswered?: () => void;
  /** From a new review, once the editor is closed. */
  leadOn?: () => void;
  dataFetcherParams?: { userId?: string; pageId?: string };
  preventFetching?: boolean;
};

type Props = ScreenProps<'ReviewEditor'> & { data?: unknown };

const isReviews = (data: unknown): data is ReviewRecord[] => Array.isArray(data);

/** Stars, a text and pictures for a page. */
function ReviewForm({ route, data }: Props) {
  const { key, params } = route;
  const { page, contextId, contextType, onCreated, onEdit } = params;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const memberId = useAppSelector(selectMemberId);
  const [initial] = useState(() => params.review ?? (isReviews(data) ? data[0] : undefined) ?? {});
  const [text, setText] = useState(initial.text);
  const [rating, setRating] = useState(initial.rating);
  const { attachedMedias, upload, retry, removeMedia, isPicking, isUploading } = useMediaUpload({
    entityType: entityTypes.REVIEW,
    initialMedias: initial.mediaGallery?.map(({ url }) => ({ type: mediaTypes.IMAGE, url, localUri: url })),
  });

  const { notice, showToast } = useFailedUploads(attachedMedias);

  const leave = () => navigationService.goBack({ key });
  const { leaveAll = leave, leadOn } = params;
  const publish = async () => {
    keyboard.dismiss();
    // They are tried again or taken away before: nothing stays behind unsaid.
    if (notice.errorsCount) {
      showToast();
      return undefined;
    }
    const review = {
      rating,
      text,
      mediaGallery: attachedMedias.flatMap(({ url }) => (url ? [{ mediaUrl: url }] : [])),
      pageId: page?.id,
      contextId,
      contextType,
      publisherId: memberId,
      publisherType: entityTypes.USER,
    };
    if (page?.didRate && initial.id) {
      const answer = await dispatch(apiCommand('reviews.edit', { reviewId: initial.id, data: review }));
      await onEdit?.({ reviewId: initial.id, payload: answer.data.data });
      return leaveAll;
    }
    const answer = await dispatch(apiCommand('reviews.create', { data: review }));
    const { id } = answer.data.data;
    analytics.actionEvents.reviewCreation({ contextType, id, rating, text, page }).dispatch();
    await onCreated?.(answer.data.data);
    return () => {
      leaveAll();
      leadOn?.();
    };
  };
  const say = (name: string) => t(`review.editor.discard_modal.${name}`);
  const wayOut = useWayOut({
    isChanged: text !== initial.text || rating !== initial.rating,
    leave,
    leaveAll,
    onUnanswered: params.onUnanswered,
    // The phone's back button closes a review without a question.
    stepBack: () => {
      leave();
      return true;
    },
    words: { header: say('header'), explanation: say('explanation'), confirm: say('confirm'), cancel: say('cancel') },
  });

  return (
    <KeyboardAvoidingView style={styles.screen}>
      <SimpleHeader
        hasBackBtn
        title={page?.name ?? undefined}
        cancelAction={wayOut.leave}
        doneAction={() => wayOut.send(publish)}
        doneText={t('common.buttons.publish')}
        isDoneBtnActive={Boolean(rating) && !isPicking && !isUploading}
        testID="publishReview"
      />
      <UploadErrorToast {...notice} />
      <KeyboardAwareScrollView contentContainerStyle={styles.page}>
        <ReviewRating rating={rating} onChangeRating={setRating} />
        <TextArea
          defaultHeight={80}
          value={text ?? ''}
          onChange={setText}
          placeholder={t('review.editor.placeholder')}
          style={styles.text}
          testID="reviewText"
        />
        <PostEditorPreviewSection attachedMedia={attachedMedias} onRemoveMedia={removeMedia} onRetryMedia={retry} />
      </KeyboardAwareScrollView>
      <EditorBar>
        <EditorBarButton name="camera" onPress={() => void upload({ mediaType: mediaTypes.IMAGE })} />
      </EditorBar>
      {wayOut.question}
    </KeyboardAvoidingView>
  );
}

const ownReview = { apiQueryParams: { domain: 'reviews', key: 'getReviews' } } as const;

const LoadedForm = DataFetcher(Object.assign(ReviewForm, ownReview));

/** Where members write and edit reviews of pages. */
export function ReviewEditor(props: ScreenProps<'ReviewEditor'>) {
  const pageId = useNeededParam(textOf(props.route.params.page?.id), props.route);
  return pageId ? <LoadedForm {...props} /> : null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  page: { gap: 15, paddingVertical: 15 },
  text: { marginHorizontal: 15 },
});
