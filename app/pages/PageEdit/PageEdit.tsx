import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CallToActionArea } from '@/components/kit/buttons/CallToActionArea';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import type { ScrollHandle } from '@/components/kit/inputs/keyboardAwareScrollViewProps';
import { Text } from '@/components/kit/texts/Text';
import { RichTextShowAndEdit } from '@/components/richTextEditor/RichTextShowAndEdit';
import { FormInput, type FormInputHandle } from '@/components/shared/forms/FormInput';
import { FormSection } from '@/components/shared/forms/FormSection';
import { FormSectionSeparator } from '@/components/shared/forms/FormSectionSeparator';
import { FormTitle } from '@/components/shared/forms/FormTitle';
import { LanguagePicker } from '@/components/shared/forms/LanguagePicker';
import { useFormField } from '@/components/shared/forms/useFormField';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { Header } from '@/components/shared/headers/Header';
import { isEqual } from '@/core/collections';
import type { PageRecord } from '@/core/records/community';
import { prefixWebsite } from '@/core/text/urls';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { CountryTargeting } from '@/search/CountryTargeting';
import { richTextMaxCharsCount, richTextMinCharsCount } from '@/shell/navigation/appConstants';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { editPage } from '@/store/actions/pageActions';
import { useAppDispatch } from '@/store/hooks';

import { AddressField } from './AddressField';

type Props = Pick<ScreenProps<'PageEdit'>, 'route'>;

/** Where owners change what their page says. */
export function PageEdit({ route }: Props) {
  const page = useNeededParam(route.params.page, route);
  return page ? <PageForm page={page} routeKey={route.key} /> : null;
}

function PageForm({ page, routeKey }: { page: PageRecord; routeKey: string }) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const nameInput = useRef<FormInputHandle>(null);
  const websiteInput = useRef<FormInputHandle>(null);
  const scroller = useRef<ScrollHandle>(null);
  const [name, changeName] = useFormField({ value: page.name });
  const [addressLine2, changeAddressLine2] = useFormField({ value: page.address?.addressLine2 ?? '' });
  const [phoneNumber, changePhoneNumber] = useFormField({ value: page.phones?.[0]?.number ?? '' });
  const [website, changeWebsite] = useFormField({ value: page.website });
  const [about, setAbout] = useState(page.about ?? '');
  const [address, setAddress] = useState({
    value: page.address?.fullAddress ?? '',
    googlePlaceId: page.googlePlaceId,
    isAddressGooglePlaceId: page.isAddressGooglePlaceId,
  });
  const [openingHours, setOpeningHours] = useState(page.openingHours ?? {});
  const [spokenLanguages, setSpokenLanguages] = useState(page.spokenLanguages ?? []);
  const [contextCountryCode, setContextCountryCode] = useState<readonly (string | number)[] | undefined>(
    page.contextCountryCode,
  );

  const edited = {
    name: name.value,
    about,
    isAddressGooglePlaceId: address.isAddressGooglePlaceId,
    googleId: address.googlePlaceId,
    addressLine2: addressLine2.value,
    phoneNumber: phoneNumber.value,
    website: prefixWebsite(website.value),
    openingHours,
    contextCountryCode,
    spokenLanguages,
  };
  const [opened] = useState(edited);

  const isValid = [name, addressLine2, phoneNumber, website].every(field => field.isValid !== false);
  const leave = () => navigationService.goBack({ key: routeKey });
  const save = async () => {
    await dispatch(editPage({ pageId: page.id, translatedLanguage: page.translatedLanguage, ...edited }));
    return leave;
  };
  const wayOut = useWayOut({ isChanged: !isEqual(edited, opened), leave });
  const canSave = isValid && !wayOut.isBusy;
  /** Nobody may have left the field yet that keeps the page from being saved. */
  const showInvalid = () => {
    keyboard.dismiss();
    for (const input of [nameInput, websiteInput]) input.current?.handleInputBlur();
    scroller.current?.showMissing();
  };

  const editOpeningHours = () =>
    navigationService.navigate(screenNames.OpeningHoursSelector, {
      openingHours,
      onChange: changed => setOpeningHours(current => ({ ...current, ...changed.openingHours })),
    });

  return (
    <View style={styles.screen}>
      <Header
        hasBackButton
        backAction={wayOut.leave}
        title={t('page.edit.header')}
        rightComponent={
          <Touchable
            aria-disabled={!canSave}
            activeOpacity={canSave ? undefined : 1}
            onPress={() => (isValid ? void wayOut.send(save) : showInvalid())}
            testID="savePage">
            <Text medium size={16} lineHeight={30} color={canSave ? vardumColors.b30 : vardumColors.b60}>
              {t('page.edit.save_button')}
            </Text>
          </Touchable>
        }
      />
      <KeyboardAwareScrollView ref={scroller} extraHeight={140} keyboardDismissMode="on-drag">
        <FormSection>
          <FormTitle>{t('page.main_form.basic_details_section')}</FormTitle>
          <FormInput
            ref={nameInput}
            {...name}
            required
            maxLength={50}
            onChange={changeName}
            label={t('page.main_form.page_name_input_label')}
            testID="pageNameInput"
          />
          <RichTextShowAndEdit
            withMentions={false}
            text={about}
            placeholderText={t('page.main_form.page_description_input_label')}
            editorTitle={t('page.main_form.page_description_editor_title')}
            editorPlaceholderText={t('page.main_form.page_description_editor_label', {
              minLength: richTextMinCharsCount,
            })}
            minCharsCount={richTextMinCharsCount}
            maxCharsCount={richTextMaxCharsCount}
            onSubmit={text => setAbout(text ?? '')}
            style={styles.about}
          />
        </FormSection>
        <FormSectionSeparator />
        <FormSection>
          <FormTitle>{t('page.main_form.contact_details_section')}</FormTitle>
          <AddressField
            value={address.value}
            onChange={chosen => setAddress({ ...chosen, isAddressGooglePlaceId: true })}
          />
          <FormInput
            {...addressLine2}
            onChange={changeAddressLine2}
            label={t('page.main_form.address_line_2_input_label')}
            testID="pageAddressLine2Input"
          />
          <FormInput
            {...phoneNumber}
            onChange={changePhoneNumber}
            label={t('page.main_form.phone_number_input_label')}
            keyboardType="phone-pad"
            testID="pagePhoneInput"
          />
          <FormInput
            ref={websiteInput}
            {...website}
            onChange={changeWebsite}
            label={t('page.main_form.website_input_label')}
            validations={['url']}
            keyboardType="url"
            autoCapitalize="none"
            testID="pageWebsiteInput"
          />
          <LanguagePicker
            languages={spokenLanguages}
            updateFunc={setSpokenLanguages}
            placeholder={t('page.main_form.spoken_languages.edit')}
          />
        </FormSection>
        <FormSectionSeparator />
        <FormSection>
          <FormTitle>{t('page.main_form.opening_hours_details_section')}</FormTitle>
          <CallToActionArea
            iconName="clock"
            iconSize={19}
            text={t('page.main_form.edit_opening_hours_cta')}
            onPress={editOpeningHours}
            style={styles.openingHours}
            testID="editOpeningHours"
          />
          <CountryTargeting countries={contextCountryCode} onChange={setContextCountryCode} />
        </FormSection>
      </KeyboardAwareScrollView>
      {wayOut.question}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.fillGrey },
  about: { minHeight: 65, paddingVertical: 15, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  openingHours: { minHeight: 60, paddingHorizontal: 15, paddingVertical: 10 },
});
