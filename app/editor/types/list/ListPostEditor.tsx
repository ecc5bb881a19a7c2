import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { CheckboxWithText } from '@/components/kit/inputs/CheckboxWithText';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import { POST_EDITOR_FIELD_HEIGHT, vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { listViewTypes } from '@/core/vocabulary/lists';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAppAdmin } from '@/store/selectors/member';

import { ListCover } from './ListCover';
import { createWrittenList, isCollaborative, saveWrittenList } from './saveList';
import type { ChoicesEditorProps, MediaEditorProps, TypeEditorProps } from '../../contract';
import { ChosenField } from '../fields/ChosenField';
import { EditorInput } from '../fields/EditorInput';
import { PublishDateField } from '../fields/PublishDateField';

type Props = TypeEditorProps & MediaEditorProps & ChoicesEditorProps;

/** A curated list. It can always be submitted: what is missing then shows in red. */
export function ListPostEditor(props: Props) {
  const { form, mode, attachedMedia, updateForm, updateTemplateData, hidePicker, leave } = props;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const scroller = useRef<ScrollView>(null);
  const [showErrorFields, setShowErrorFields] = useState(false);
  const isViewTypesSupported = useAppSelector(selectIsAppAdmin);
  const cover = form.cover ?? attachedMedia[0];

  const missing = {
    cover: !cover?.url,
    title: !form.title,
    description: !form.text,
    tags: !form.tags?.length,
    viewType: isViewTypesSupported && !form.viewType,
  };
  const save = async () => {
    if (Object.values(missing).includes(true)) {
      if (missing.cover || missing.title) scroller.current?.scrollTo({ y: 0, animated: true });
      setShowErrorFields(true);
      return undefined;
    }
    keyboard.dismiss();
    const written = { ...props, cover };
    if (mode === editModes.EDIT) {
      await dispatch(saveWrittenList(written));
      return leave;
    }
    const entityId = await dispatch(createWrittenList(written));
    return () => {
      leave();
      navigationService.navigate(screenNames.ListView, { entityId });
    };
  };

  const { submit } = useSubmit(() => props.send(save));

  const isWrong = (field: keyof typeof missing) => showErrorFields && missing[field];
  const openDescription = () => {
    hidePicker();
    navigationService.navigate(screenNames.AddDescription, {
      text: form.text,
      type: entityTypes.LIST,
      title: t('groups.create.description'),
      placeholder: t('post_editor.list.placeholders.mandatory_description'),
      updateFunc: ({ text }: { text: string }) => updateForm({ text }),
    });
  };
  return (
    <>
      {props.renderHeader({ isSubmitEnabled: true, onSubmit: () => void submit() })}
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
        testID="ListPostEditorScrollView">
        <ListCover
          cover={cover}
          onChange={chosen => updateForm({ cover: chosen })}
          hidePicker={hidePicker}
          hasError={isWrong('cover')}
        />
        <EditorInput
          value={form.title}
          onChange={title => updateForm({ title })}
          onFocus={hidePicker}
          placeholder={t('post_editor.list.placeholders.mandatory_title')}
          containerStyle={isWrong('title') && styles.error}
          testID="listTitle"
        />
        <TagPicker
          selectedTags={form.tags ?? undefined}
          updateFunc={({ tags }) => updateForm({ tags })}
          onPress={hidePicker}
          minHeight={POST_EDITOR_FIELD_HEIGHT}
          style={isWrong('tags') && styles.error}
          testID="listTopicPicker"
        />
        <ChosenField
          text={form.text}
          placeholder={t('groups.create.description')}
          onPress={openDescription}
          hasError={isWrong('description')}
          testID="listDescription"
        />
        <SwitchWithText
          subHeader={t('post_editor.list.collaboration_switch')}
          active={isCollaborative(form)}
          onChange={collaborative => updateTemplateData({ collaborative })}
          onPress={hidePicker}
          style={styles.line}
        />
        {isViewTypesSupported && (
          <ViewTypes
            chosen={form.viewType}
            onChoose={viewType => updateForm({ viewType })}
            hasError={isWrong('viewType')}
          />
        )}
        {props.isScheduleSupported && <PublishDateField form={form} updateForm={updateForm} />}
        {props.isShowCountryPicker && <props.CountryPickerComponent />}
      </ScrollView>
    </>
  );
}

type ViewTypesProps = { chosen?: string; onChoose: (viewType: string) => void; hasError: boolean };

/** How the list's items are drawn. */
function ViewTypes({ chosen, onChoose, hasError }: ViewTypesProps) {
  const { t } = useTexts();
  const label = t('post_editor.list.view_type');
  return (
    <TurningRow text={label} style={[styles.line, styles.viewTypes, hasError && styles.error]}>
      <Text alignLocale size={16} lineHeight={20} color={vardumColors.b60} style={styles.label}>
        {label}
      </Text>
      <View style={styles.viewTypeBoxes}>
        {Object.values(listViewTypes).map(viewType => (
          <CheckboxWithText
            key={viewType}
            text={viewType}
            value={chosen === viewType}
            action={() => onChoose(viewType)}
            style={styles.viewTypeBox}
          />
        ))}
      </View>
    </TurningRow>
  );
}

const styles = StyleSheet.create({
  page: { padding: 15, paddingBottom: 30 },
  line: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  error: { borderBottomColor: vardumColors.red },
  viewTypes: { gap: 15, minHeight: POST_EDITOR_FIELD_HEIGHT },
  label: { flexShrink: 1, minWidth: 0 },
  viewTypeBoxes: { flexDirection: 'row', gap: 15 },
  viewTypeBox: { paddingHorizontal: 0, marginBottom: 0 },
});
