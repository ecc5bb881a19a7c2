import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { ArrivalCover } from '@/components/kit/layout/ArrivalCover';
import { Spinner } from '@/components/kit/states/Spinner';
import { SlideUpModalHost } from '@/components/shared/useSlideUpModal';
import { vardumColors } from '@/core/tokens';
import { activationSubTypes, editorFeaturesTypes } from '@/core/vocabulary/activations';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { DealCreatedAnnotationModal } from '@/posts/deals/DealCreatedAnnotationModal';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { CountryChoiceContext } from './EditorCountryPicker';
import type { PostEditorParams } from './editorParams';
import { openEditor } from './openEditor';
import { PostEditorBody } from './PostEditorBody';
import { PostEditorBottomBar } from './PostEditorBottomBar';
import { PostEditorPickers } from './PostEditorPickers';
import { PublishNowQuestion } from './PublishNowQuestion';
import { usePostEditor, type PostEditing } from './usePostEditor';
import { selectIsScheduleSupported, selectWithRichText } from '../postTypeRules';
import { PostTypePicker } from '../TypePicker/PostTypePicker';

const { ACTIVATION, SHARE, RECOMMENDATION, GUIDE, DEAL } = postTypes;
const { IMAGES, VIDEOS, TEXT } = editorFeaturesTypes;

/** Where members write and edit posts of every type, stories and lists. */
export function PostEditor({ route: { key, params } }: ScreenProps<'PostEditor'>) {
  const [given] = useState(params);
  const { activationSubType } = given.postData?.activation ?? {};
  if (activationSubType === activationSubTypes.EVENT) return <EventInstead params={given} />;
  return (
    <SlideUpModalHost>
      <Editor params={given} leave={() => navigationService.goBack({ key })} />
    </SlideUpModalHost>
  );
}

/** Some questions are answered with an event. */
function EventInstead({ params }: { params: PostEditorParams }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const { publishAs, postIn } = dispatch(openEditor(params));
    navigationService.replace(screenGroupNames.CREATE_EVENT_MODAL, { publishAs, postIn, isActivation: true });
  }, [dispatch, params]);
  return null;
}

function Editor({ params, leave }: { params: PostEditorParams; leave: () => void }) {
  const editing = usePostEditor({ params, leave });
  const { form, postData, isEdited, choices, createdDeal } = editing;
  const { postType } = form;
  const canSchedule = useAppSelector(state => selectIsScheduleSupported(state, postType));
  const isScheduleSupported = isEdited ? Boolean(postData.scheduledDate) : canSchedule;
  const countryChoice = { ...choices, postType };

  return (
    <>
      <KeyboardAvoidingView style={styles.screen}>
        <CountryChoiceContext value={countryChoice}>
          {editing.isFetchingImages ? (
            <Spinner center size="large" color={vardumColors.green} />
          ) : (
            <PostEditorBody params={params} editing={editing} isScheduleSupported={isScheduleSupported} />
          )}
        </CountryChoiceContext>
        <BottomBar editing={editing} isScheduleSupported={isScheduleSupported} />
        <PostEditorPickers
          choices={choices}
          additionalContexts={params.additionalContexts}
          isDeal={postType === DEAL}
          updateForm={editing.updateForm}
          onCreatePage={editing.createDealPage}
          onNoPublisher={editing.leaveDeal ?? editing.leave}
        />
        {!editing.isPickerHidden && (
          <PostTypePicker
            publishAs={choices.publishAs ?? undefined}
            postIn={choices.postIn}
            customPostTypesList={params.customPostTypesList}
            openedType={editing.opened.form.postType}
            onTypeChanged={editing.handleTypeChange}
          />
        )}
        <ArrivalCover duration={400} content={editing.isPickerHidden} />
      </KeyboardAvoidingView>
      {editing.submission.question}
      <PublishNowQuestion {...editing.publishNowQuestion} />
      {createdDeal && (
        <DealCreatedAnnotationModal scheduledDate={form.scheduledDate} onAfterShown={editing.finishDeal} />
      )}
    </>
  );
}

/** These have buttons of their own. */
const typesWithoutBar: (string | undefined)[] = [entityTypes.LIST, RECOMMENDATION, GUIDE, DEAL];

function BottomBar({ editing, isScheduleSupported }: { editing: PostEditing; isScheduleSupported: boolean }) {
  const { t } = useTexts();
  const { form, updateForm, editorFeatures, isPickerHidden, isFetchingImages, isStory } = editing;
  const { postType, scheduledDate } = form;
  const isRichText = useAppSelector(state => selectWithRichText(state, postType));
  if (!isPickerHidden || isStory || isFetchingImages || typesWithoutBar.includes(postType)) return null;

  /** An answer may have what its question allows beside a text. */
  const isAllowed = (feature: string) =>
    postType === ACTIVATION ? editorFeatures.includes(TEXT) && editorFeatures.includes(feature) : postType !== SHARE;

  const navigateToDatesPicker = () => {
    keyboard.dismiss();
    navigationService.navigate(screenNames.DatesPicker, {
      startDate: scheduledDate,
      title: t('post_editor.dates_editor.schedule_post_header'),
      startDateOnly: true,
      mode: 'datetime',
      saveAction: ({ startDate }: { startDate?: string }) => updateForm({ scheduledDate: startDate }),
    });
  };
  return (
    <PostEditorBottomBar
      postType={postType}
      withMentions={!isRichText}
      withImages={isAllowed(IMAGES)}
      withVideos={isAllowed(VIDEOS)}
      withSchedule={isScheduleSupported}
      isScheduledPost={Boolean(scheduledDate)}
      onAddMedia={editing.media.onAddMedia}
      onAddSchedule={navigateToDatesPicker}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
});
