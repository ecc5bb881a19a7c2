import { StyleSheet, View } from 'react-native';

import { CheckboxWithText } from '@/components/kit/inputs/CheckboxWithText';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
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
import { EditorPage } from '../fields/EditorPage';
import { MissingMark } from '../fields/MissingMark';
import { PublishDateField } from '../fields/PublishDateField';
import { TagField } from '../fields/TagField';
import { useMissing } from '../useMissing';

type Props = TypeEditorProps & MediaEditorProps & ChoicesEditorProps;

/** A curated list. It can always be submitted: what is missing then shows in red. */
export function ListPostEditor(props: Props) {
  const { form, mode, attachedMedia, updateForm, updateTemplateData, hidePicker, leave } = props;
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const isViewTypesSupported = useAppSelector(selectIsAppAdmin);
  const cover = attachedMedia[0];

  const { scroller, isComplete, isMissing, showMissing } = useMissing(
    {
      cover: !cover?.url,
      title: !form.title,
      tags: !form.tags?.length,
      text: !form.text,
      viewType: isViewTypesSupported && !form.viewType,
    },
    hidePicker,
  );
  const save = async () => {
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

  const openDescription = () => {
    hidePicker();
    navigationService.navigate(screenNames.AddDescription, {
      text: form.text,
      hasMentions: true,
      type: entityTypes.LIST,
      title: t('groups.create.description'),
      placeholder: t('post_editor.list.placeholders.mandatory_description'),
      updateFunc: ({ text }: { text: string }) => updateForm({ text }),
    });
  };
  return (
    <>
      {props.renderHeader({
        isSubmitEnabled: true,
        onSubmit: () => (isComplete ? void props.send(save) : showMissing()),
      })}
      <EditorPage ref={scroller} testID="ListPostEditorScrollView">
        <View style={styles.fields}>
          <ListCover cover={cover} setMedia={props.setMedia} hidePicker={hidePicker} isMissing={isMissing('cover')} />
          <EditorInput
            value={form.title}
            onChange={title => updateForm({ title })}
            onFocus={hidePicker}
            placeholder={t('post_editor.list.placeholders.mandatory_title')}
            isMissing={isMissing('title')}
            testID="listTitle"
          />
          <TagField
            form={form}
            updateForm={updateForm}
            isMissing={isMissing('tags')}
            onPress={hidePicker}
            testID="listTopicPicker"
          />
          <ChosenField
            text={form.text}
            placeholder={t('groups.create.description')}
            onPress={openDescription}
            isMissing={isMissing('text')}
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
            <MissingMark isMissing={isMissing('viewType')}>
              <ViewTypes chosen={form.viewType} onChoose={viewType => updateForm({ viewType })} />
            </MissingMark>
          )}
          {props.isScheduleSupported && <PublishDateField form={form} updateForm={updateForm} />}
          {props.isShowCountryPicker && <props.CountryPickerComponent />}
        </View>
      </EditorPage>
    </>
  );
}

type ViewTypesProps = { chosen?: string; onChoose: (viewType: string) => void };

/** How the list's items are drawn. */
function ViewTypes({ chosen, onChoose }: ViewTypesProps) {
  const { t } = useTexts();
  const label = t('post_editor.list.view_type');
  return (
    <TurningRow text={label} style={[styles.line, styles.viewTypes]}>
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
  fields: { padding: 15, paddingBottom: 0 },
  line: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  viewTypes: { gap: 15, minHeight: POST_EDITOR_FIELD_HEIGHT },
  label: { flexShrink: 1, minWidth: 0 },
  viewTypeBoxes: { flexDirection: 'row', gap: 15 },
  viewTypeBox: { paddingHorizontal: 0, marginBottom: 0 },
});
