import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import type { ScrollHandle } from '@/components/kit/inputs/keyboardAwareScrollViewProps';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { FormInput, type FormInputHandle, type FormInputReport } from '@/components/shared/forms/FormInput';
import { FormSection } from '@/components/shared/forms/FormSection';
import { FormTitle } from '@/components/shared/forms/FormTitle';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { TextArea, type TextAreaHandle } from '@/components/shared/TextArea/TextArea';
import { isEqual } from '@/core/collections';
import { getExplicitDate } from '@/core/dates/calendar';
import { isIOS } from '@/core/device';
import type { ProfileRecord } from '@/core/records/member';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { filterTypes } from '@/core/vocabulary/filters';
import { genderType, relationshipType } from '@/core/vocabulary/members';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { Filter } from '@/search/filters/Filter';
import { refreshUserData } from '@/shell/session/memberState';
import { updateProfile } from '@/store/actions/profileActions';
import { useAppDispatch } from '@/store/hooks';
import { pluralTranslateWithZero } from '@/store/normalisation/pluralTranslateWithZero';

import { DetailRow } from './DetailRow';
import { InstagramRow } from './InstagramRow';
import { JourneySection } from './JourneySection';
import { createForm, isValid, movesMember, toDelta, type ProfileForm } from './profileForm';
import { useEditors } from './useEditors';
import { useJourney } from './useJourney';

type Props = {
  profile: ProfileRecord;
  /** Where the member wants to begin. */
  focusField?: string;
  onClose: () => void;
};

type TextName = 'firstName' | 'lastName' | 'workTitle' | 'workPlace';

const MAX_WORK = 40;
const MAX_BIO = 500;

/** The member's own profile, changed here and saved as a whole. */
export function EditForm({ profile, focusField, onClose }: Props) {
  const texts = useTexts();
  const { t } = texts;
  const dispatch = useAppDispatch();
  const [opened] = useState(() => createForm(profile));
  const [form, setForm] = useState(opened);
  const [showCountryFilter, setShowCountryFilter] = useState(false);
  const firstName = useRef<FormInputHandle>(null);
  const lastName = useRef<FormInputHandle>(null);
  const workPlace = useRef<FormInputHandle>(null);
  const bio = useRef<TextAreaHandle>(null);
  const scroller = useRef<ScrollHandle>(null);

  const change = (changes: Partial<ProfileForm>) => setForm(before => ({ ...before, ...changes }));
  const write = (name: TextName) => (report: FormInputReport) =>
    setForm(before => ({ ...before, [name]: { ...before[name], ...report } }));
  const editors = useEditors(form, change);
  const journey = useJourney({ profile, form, change });

  const begin = useEffectEvent((field?: string) => {
    const openings = new Map([
      ['date_of_birth', editors.editBirthday],
      ['relationship', editors.editRelationship],
      ['gender', editors.editGender],
      ['originCountry', () => setShowCountryFilter(true)],
      ['origin', journey.chooseOrigin],
      ['bio', () => bio.current?.focus()],
      ['workplace', () => workPlace.current?.focus()],
    ]);
    openings.get(field ?? '')?.();
  });
  useEffect(() => {
    // A field takes the focus once the screen has arrived.
    const wait = focusField === 'bio' || focusField === 'workplace' ? 500 : 0;
    const timer = setTimeout(() => begin(focusField), wait);
    return () => clearTimeout(timer);
  }, [focusField]);

  const save = async () => {
    keyboard.dismiss();
    if (!isValid(form)) {
      // An account of another service may have come without one of them.
      for (const name of [firstName, lastName]) name.current?.handleInputBlur();
      scroller.current?.showMissing();
      return undefined;
    }
    await dispatch(updateProfile({ userId: profile.user.id, delta: toDelta(form) }));
    if (movesMember(profile, form)) void dispatch(refreshUserData());
    return onClose;
  };
  const isChanged = !isEqual(toDelta(form), toDelta(opened));
  const wayOut = useWayOut({ isChanged, leave: onClose });

  const nameField = (name: 'firstName' | 'lastName', label: string) => (
    <FormInput
      ref={name === 'firstName' ? firstName : lastName}
      required
      {...form[name]}
      label={t(`profile.edit.${label}`)}
      validations={[{ type: 'minLength', value: 2, errorText: t('common.form.min_chars', { minChars: 2 }) }]}
      autoCorrect={false}
      onChange={write(name)}
      style={styles.half}
      testID={`${name}Input`}
    />
  );
  const { birthday, relationship, numOfKids, gender } = form;
  return (
    <View style={styles.screen}>
      <SimpleHeader
        title={t('common.buttons.edit_profile')}
        cancelAction={wayOut.leave}
        doneAction={() => wayOut.send(save)}
        isDoneBtnActive={!journey.isMatchingCommunity}
        testID="editProfileSubmit"
      />
      <KeyboardAwareScrollView ref={scroller}>
        <FormSection style={styles.first}>
          <FormTitle>{t('profile.edit.basic_info')}</FormTitle>
          <View style={[turnedRow(isRTL(t('profile.edit.first_name_placeholder'))), styles.names]}>
            {nameField('firstName', 'first_name_placeholder')}
            {nameField('lastName', 'last_name_placeholder')}
          </View>
          <DetailRow
            title={t('profile.edit.date_of_birth.title')}
            value={texts.dates.translateDate(getExplicitDate(birthday))}
            placeholder={t('profile.edit.date_of_birth.placeholder')}
            onPress={editors.editBirthday}
            testID="birthdayInputField"
          />
          <DetailRow
            title={t('profile.edit.relationship.title')}
            value={
              relationship === relationshipType.UNKNOWN
                ? undefined
                : pluralTranslateWithZero(numOfKids, `profile.profile_relationship.${relationship}`, texts)
            }
            placeholder={t('profile.edit.relationship.placeholder')}
            onPress={editors.editRelationship}
            testID="relationshipInputField"
          />
          <DetailRow
            title={t('profile.edit.gender.title')}
            value={gender === genderType.UNKNOWN ? undefined : t(`profile.gender.${gender}`)}
            placeholder={t('profile.edit.gender.placeholder')}
            onPress={editors.editGender}
            testID="genderInputField"
          />
          <InstagramRow userId={profile.user.id} />
          <FormInput
            {...form.workTitle}
            label={t('profile.edit.work.title_placeholder')}
            maxLength={MAX_WORK}
            onChange={write('workTitle')}
            testID="workTitleInput"
          />
          <FormInput
            ref={workPlace}
            {...form.workPlace}
            label={t('profile.edit.work.place_placeholder')}
            maxLength={MAX_WORK}
            onChange={write('workPlace')}
            testID="workPlaceInput"
          />
        </FormSection>
        <JourneySection
          {...{ form, journey }}
          openCountryPicker={() => setShowCountryFilter(true)}
          editArrival={editors.editArrival}
        />
        <FormSection>
          <FormTitle>{t('profile.edit.bio.title')}</FormTitle>
          <TextArea
            ref={bio}
            aria-label={t('profile.edit.bio.title')}
            placeholder={t('profile.edit.bio.placeholder')}
            maxLength={MAX_BIO}
            defaultHeight={isIOS ? undefined : 180}
            value={form.bio ?? ''}
            onChange={text => change({ bio: text })}
            testID="bioInput"
          />
        </FormSection>
      </KeyboardAwareScrollView>
      {showCountryFilter && journey.isBoundless && (
        <Filter
          filterType={filterTypes.ORIGIN_COUNTRY}
          values={{ contextCountryCode: form.originCountry.countryCode ? [form.originCountry.countryCode] : [] }}
          actionButtonText={t('filters.ok_button.select')}
          isWithAnalytics={false}
          applyFilter={chosen => {
            setShowCountryFilter(false);
            journey.takeCountry(chosen);
          }}
          clearFilter={() => {
            setShowCountryFilter(false);
            journey.clearCountry();
          }}
          closeFilter={() => setShowCountryFilter(false)}
        />
      )}
      {wayOut.question}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  first: { paddingTop: 15 },
  names: { gap: 20 },
  half: { flex: 1 },
});
