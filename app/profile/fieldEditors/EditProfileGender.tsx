import { useState } from 'react';

import { CheckboxWithText } from '@/components/kit/inputs/CheckboxWithText';
import { genderType } from '@/core/vocabulary/members';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';

import { EditorPage, EditorQuestion } from './EditorPage';

const choices = [genderType.MALE, genderType.FEMALE, genderType.OTHER];

export function EditProfileGender({ route }: ScreenProps<'EditProfileGender'>) {
  const { t } = useTexts();
  const { data = {} } = route.params;
  const [gender, setGender] = useState(data.gender);
  const saveAction = useCallbackParam(route.params.saveAction, route);

  const save = () => {
    saveAction?.({ gender, showGender: data.showGender });
    navigationService.goBack({ key: route.key });
  };
  return (
    <EditorPage saveText={t('common.buttons.save')} onSave={save}>
      <EditorQuestion>{t('profile.edit.gender.checkboxes_title')}</EditorQuestion>
      {choices.map(choice => (
        <CheckboxWithText
          key={choice}
          text={t(`profile.gender.${choice}`)}
          value={choice === gender}
          action={() => setGender(choice)}
        />
      ))}
    </EditorPage>
  );
}
