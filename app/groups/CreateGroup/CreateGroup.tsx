import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { CoverField } from '@/components/shared/cover/CoverField';
import { FormInput } from '@/components/shared/forms/FormInput';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import { useFormField } from '@/components/shared/forms/useFormField';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { compact } from '@/core/collections';
import { isBoundlessEnabled } from '@/core/communityFeatures';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { groupPrivacyType, type GroupPrivacyType } from '@/core/vocabulary/groups';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { CountryTargeting } from '@/search/CountryTargeting';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { alignedToInputs } from '../formRows/ChosenRow';
import { DescriptionRow } from '../formRows/DescriptionRow';
import { otherPrivacy } from '../privacy';

type Form = {
  description: string;
  tags: string[];
  privacyType: GroupPrivacyType;
  mediaUrl?: string;
  extraMediaInfo?: object | null;
  /** Absent where groups aren't meant for one country. */
  contextCountryCode?: number[];
};

/** The first step to a new group: what it is. Whom to invite comes next, and only then is it created. */
export function CreateGroup({ dismiss = navigationService.goBack }: ScreenProps<'CreateGroup'>) {
  const { t } = useTexts();
  const user = useUser();
  const [name, changeName] = useFormField();
  const [form, setForm] = useState<Form>({
    description: '',
    tags: [],
    privacyType: groupPrivacyType.PUBLIC,
    contextCountryCode: isBoundlessEnabled(user?.nationalityGroup)
      ? compact([user?.journey?.originCountry?.countryCode])
      : undefined,
  });
  const change = (changes: Partial<Form>) => setForm(current => ({ ...current, ...changes }));

  const isChanged = Boolean(name.value || form.description || form.mediaUrl || form.tags.length);
  const wayOut = useWayOut({ isChanged, leave: () => dismiss() });
  const goOn = () => {
    keyboard.dismiss();
    navigationService.navigate(screenNames.InviteMembers, {
      ...form,
      name: name.value,
      mode: editModes.CREATE,
      onUnanswered: wayOut.noteUnanswered,
    });
  };
  return (
    <KeyboardAvoidingView style={styles.screen}>
      <SimpleHeader
        title={t('groups.create.screen_header')}
        cancelAction={wayOut.leave}
        doneText={t('groups.create.continue_button')}
        doneAction={goOn}
        isDoneBtnActive={Boolean(name.isValid) && form.tags.length > 0}
        testID="groupCreateFirstScreenSubmit"
      />
      <KeyboardAwareScrollView
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.form}
        testID="groupCreateFirstScreen">
        <CoverField
          mediaUrl={form.mediaUrl}
          extraInfo={form.extraMediaInfo}
          entityType={entityTypes.GROUP}
          placeholder={t('groups.create.image_placeholder')}
          updateText={t('groups.create.update_image_button')}
          onChange={({ mediaUrl, extraInfo }) => change({ mediaUrl, extraMediaInfo: extraInfo })}
        />
        <View>
          <FormInput
            {...name}
            required
            isInitiallyFocused
            maxLength={50}
            label={t('groups.create.group_name_input_placeholder')}
            onChange={changeName}
            testID="groupNameInput"
          />
          <DescriptionRow
            type={entityTypes.GROUP}
            title={t('groups.create.description')}
            placeholder={t('groups.create.description_placeholder')}
            text={form.description}
            onChange={({ text }) => change({ description: text })}
          />
          <TagPicker selectedTags={form.tags} updateFunc={change} testID="selectGroupTag" style={alignedToInputs} />
          <SwitchWithText
            header={t('groups.create.closed_group')}
            subHeader={t('groups.create.type_selector')}
            onChange={() => setForm(current => ({ ...current, privacyType: otherPrivacy(current.privacyType) }))}
            style={styles.privacy}
          />
          <CountryTargeting
            countries={form.contextCountryCode}
            onChange={contextCountryCode => change({ contextCountryCode })}
          />
        </View>
      </KeyboardAwareScrollView>
      {wayOut.question}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  form: { gap: 5, padding: 15, paddingBottom: 40 },
  privacy: { minHeight: 65, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
});
