import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { FormInput, type FormInputHandle } from '@/components/shared/forms/FormInput';
import { useFormField } from '@/components/shared/forms/useFormField';
import { Header } from '@/components/shared/headers/Header';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';

type Details = { url: string; phoneNumber: string };

export type AddPageDetailsParams = Partial<Details> & {
  updateFields?: (details: Details) => void;
  fieldToFocus?: keyof Details;
};

/** Where a page's business can be reached, written for the form that has opened the screen. */
export function AddPageDetails({ route }: ScreenProps<'AddPageDetails'>) {
  const { key, params } = route;
  const { t } = useTexts();
  const updateFields = useCallbackParam(params?.updateFields, route);
  const [url, changeUrl] = useFormField({ value: textOf(params?.url) ?? '' });
  const [phoneNumber, changePhoneNumber] = useFormField({ value: textOf(params?.phoneNumber) ?? '' });
  const website = useRef<FormInputHandle>(null);
  if (!updateFields) return null;

  const leave = () => {
    keyboard.dismiss();
    navigationService.goBack({ key });
  };
  const save = () => {
    if (!website.current?.validate(url.value).isValid) {
      website.current?.handleInputBlur();
      return;
    }
    updateFields({ url: url.value ?? '', phoneNumber: phoneNumber.value ?? '' });
    leave();
  };
  return (
    <KeyboardAvoidingView style={styles.screen}>
      <View>
        <Header isHideSearch backgroundColor={vardumColors.paleGreyTwo} hasBackButton backAction={leave} />
        <View style={styles.fields}>
          <FormInput
            {...url}
            ref={website}
            onChange={changeUrl}
            label={t('page.main_form.website_input_label')}
            validations={['url']}
            keyboardType="url"
            autoCapitalize="none"
            autoCorrect={false}
            isInitiallyFocused={params.fieldToFocus === 'url'}
            testID="pageWebsiteInput"
          />
          <FormInput
            {...phoneNumber}
            onChange={changePhoneNumber}
            label={t('page.main_form.phone_number_input_label')}
            keyboardType="phone-pad"
            isInitiallyFocused={params.fieldToFocus === 'phoneNumber'}
            testID="pagePhoneInput"
          />
        </View>
      </View>
      <TextButton footerButton size="huge" onPress={save} customStyle={styles.save} testID="savePageDetails">
        {t('page.create.part2.save_button')}
      </TextButton>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', backgroundColor: vardumColors.white },
  fields: { gap: 10, padding: 20 },
  save: { borderColor: vardumColors.azure, backgroundColor: vardumColors.azure },
});
