import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { Text } from '@/components/kit/texts/Text';
import { PostEditorPreviewSection } from '@/components/shared/attachedMedia/PostEditorPreviewSection';
import { capitalize } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectNationalityGroup } from '@/store/selectors/member';

import { createWrittenStory, saveWrittenStory } from './storyBody';
import { StoryTexts } from './StoryTexts';
import type { ChoicesEditorProps, MediaEditorProps, TypeEditorProps } from '../../contract';
import { getHosted } from '../../postChanges';
import { nationalityPostIn } from '../../postTo/postToValues';
import { EditorInput } from '../fields/EditorInput';
import { EditorPage } from '../fields/EditorPage';
import { isWritten, useSubmitRule } from '../useSubmitRule';

type Props = TypeEditorProps & MediaEditorProps & ChoicesEditorProps;

/** A card of the stories at home, which leads to something that administrators want seen. */
export function StoryEditor(props: Props) {
  const { form, mode, postData, postIn, attachedMedia, isUploading, updateForm, leave, CountryPickerComponent } = props;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const isEdited = mode === editModes.EDIT;

  const save = async () => {
    keyboard.dismiss();
    // After a failure the story stays open, with all that has been written.
    const isSaved = await dispatch(isEdited ? saveWrittenStory(props) : createWrittenStory(props));
    return isSaved ? leave : undefined;
  };
  // A cover that couldn't be uploaded is tried again or taken away first, or the story would lose the one it had.
  const isCoverReady = getHosted(attachedMedia).length === attachedMedia.length && !isUploading;
  const hasCover = isEdited || attachedMedia.length > 0;
  const isValid = isWritten(form.text) && isWritten(form.title) && isCoverReady && hasCover;
  const communityId = postIn.entityType === entityTypes.COMMUNITY ? postIn.id : null;
  const isMoved = communityId !== (postData.communityId ?? null);
  const isSubmitEnabled = useSubmitRule(props, { isValid, isMoved });

  const rankLabel = t('post_editor.story.rank_placeholder');
  const { storyEntityType: type = '' } = postData;
  const kindKey = type === entityTypes.POST ? 'post.statusUpdate' : type;
  const kind = t(`groups.view.highlights.entities.${kindKey}`, { defaultValue: capitalize(type) });
  return (
    <>
      {props.renderHeader({
        isSubmitEnabled,
        onSubmit: () => void props.send(save),
        headerTitle: `${t('post_editor.post_type_definitions.story.text')} (${kind})`,
        onPostTypePress: undefined,
        isUploading,
      })}
      <EditorPage withSnaps>
        <View style={styles.fields}>
          <PostEditorPreviewSection
            isWithCta
            attachedMedia={attachedMedia}
            onAddMedia={props.onAddMedia}
            onRemoveMedia={props.onRemoveMedia}
            onRetryMedia={props.onRetryMedia}
          />
          <StoryTexts form={form} updateForm={updateForm} />
          <View>
            <EditorInput
              keyboardType="numeric"
              value={form.rank}
              onChange={rank => updateForm({ rank })}
              placeholder={rankLabel}
              testID="storyRank"
            />
            {Boolean(form.rank) && (
              <Text alignLocale size={12} color={vardumColors.b60} style={styles.rankLabel}>
                {rankLabel}
              </Text>
            )}
          </View>
          <SwitchWithText
            header={t('post_editor.story.active_switch.header')}
            subHeader={t('post_editor.story.active_switch.sub_header')}
            active={form.active}
            onChange={active => updateForm({ active })}
          />
          <Audience {...props} />
          {props.isShowCountryPicker && <CountryPickerComponent />}
        </View>
      </EditorPage>
    </>
  );
}

/** One community sees the story, which the switch asks for, or all of the nationality group. */
function Audience({ postIn, updatePostIn, toggleCommunityPicker }: ChoicesEditorProps) {
  const { t } = useTexts();
  const nationalityGroup = useAppSelector(selectNationalityGroup);
  const [presses, setPresses] = useState(0);
  const isCommunity = postIn.entityType === entityTypes.COMMUNITY;
  const choose = (isOn: boolean) => {
    setPresses(presses + 1);
    if (isOn) toggleCommunityPicker(true);
    else updatePostIn(nationalityPostIn(nationalityGroup));
  };
  return (
    <SwitchWithText
      // The switch keeps its own state: until a community is chosen, it goes back to off.
      key={`${isCommunity} ${presses}`}
      header={t('post_editor.story.publish_in_selector.header')}
      subHeader={
        isCommunity
          ? t('post_editor.story.publish_in_selector.community_story', { community: postIn.name })
          : t('post_editor.story.publish_in_selector.national_story')
      }
      active={isCommunity}
      onChange={choose}
    />
  );
}

const styles = StyleSheet.create({
  fields: { padding: 15 },
  rankLabel: { position: 'absolute', top: 4, left: 0, right: 0 },
});
