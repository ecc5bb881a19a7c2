import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckboxWithText } from '@/components/kit/inputs/CheckboxWithText';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { relationshipType } from '@/core/vocabulary/members';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';

import { EditorPage, EditorQuestion } from './EditorPage';
import { KidsRow } from './KidsRow';

const choices = Object.values(relationshipType).filter(code => code !== relationshipType.UNKNOWN);

export function EditProfileRelationship({ route }: ScreenProps<'EditProfileRelationship'>) {
  const { t } = useTexts();
  const { data = {} } = route.params;
  const [relationship, setRelationship] = useState(data.relationship);
  const [numOfKids, setNumOfKids] = useState(Math.max(data.numOfKids ?? 0, 0));
  const [showRelationship, setShowRelationship] = useState(data.showRelationship);
  const saveAction = useCallbackParam(route.params.saveAction, route);

  const save = () => {
    saveAction?.({ relationship, numOfKids, showRelationship });
    navigationService.goBack({ key: route.key });
  };
  return (
    <EditorPage saveText={t('common.buttons.save')} onSave={save}>
      <EditorQuestion>{t('profile.edit.relationship.checkboxes_title')}</EditorQuestion>
      {choices.map(choice => (
        <CheckboxWithText
          key={choice}
          text={t(`profile.edit.relationship.options.${choice}`)}
          value={choice === relationship}
          action={() => setRelationship(choice)}
        />
      ))}
      <View style={styles.section}>
        <EditorQuestion>{t('profile.edit.relationship.kids_checkboxes_title')}</EditorQuestion>
        <KidsRow count={numOfKids} onChange={setNumOfKids} />
      </View>
      <SwitchWithText
        header={t('profile.edit.relationship.privacy_toggle_label')}
        active={data.showRelationship}
        onChange={setShowRelationship}
        style={styles.toggle}
      />
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 20 },
  toggle: { paddingHorizontal: 15 },
});
