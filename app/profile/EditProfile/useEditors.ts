import { getBirthdateMinMax } from '@/core/dates/calendar';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';

import type { ProfileForm } from './profileForm';

type Change = (changes: Partial<ProfileForm>) => void;

/** The screens on which single fields of the form are edited. What they give back waits in the form. */
export function useEditors(form: ProfileForm, change: Change) {
  const { t } = useTexts();

  const editBirthday = () =>
    navigationService.navigate(screenNames.EditProfileDate, {
      data: { date: form.birthday, isVisibleInProfile: form.showAge, ...getBirthdateMinMax() },
      hasToggle: true,
      dataFields: ['birthday', 'showAge'],
      saveAction: change,
      header: t('profile.edit.date_of_birth.picker_header'),
      subHeader: t('profile.edit.date_of_birth.picker_subheader'),
    });

  const editRelationship = () => {
    keyboard.dismiss();
    const { relationship, numOfKids, showRelationship } = form;
    navigationService.navigate(screenNames.EditProfileRelationship, {
      data: { relationship, numOfKids, showRelationship },
      saveAction: change,
    });
  };

  const editGender = () => {
    keyboard.dismiss();
    const { gender, showGender } = form;
    navigationService.navigate(screenNames.EditProfileGender, { data: { gender, showGender }, saveAction: change });
  };

  const editArrival = () => {
    keyboard.dismiss();
    navigationService.navigate(screenNames.EditProfileDate, {
      data: { date: form.journeyArrivedDate },
      dataFields: ['journeyArrivedDate'],
      saveAction: change,
      header: t('profile.edit.my_journey.arrival_picker_header'),
      subHeader: t('profile.edit.my_journey.arrival_picker_subheader'),
    });
  };

  return { editBirthday, editRelationship, editGender, editArrival };
}
