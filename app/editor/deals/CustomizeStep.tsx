import { StyleSheet, View } from 'react-native';

import { LocationInput } from '@/components/kit/inputs/LocationInput';
import { useMissingField } from '@/components/kit/inputs/missingFields';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { PostEditorPreviewSection } from '@/components/shared/attachedMedia/PostEditorPreviewSection';
import { FormInput, type FormInputProps } from '@/components/shared/forms/FormInput';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import { vardumColors } from '@/core/tokens';
import { dealRedeemTypes } from '@/core/vocabulary/deals';
import { useTexts } from '@/i18n/useTexts';

import { DealDescription } from './DealDescription';
import { isAddressRequired, readDeal, type DealField, type DealStepProps } from './dealSteps';
import { LabelledField } from './LabelledField';
import { OfferField } from './OfferField';

const { red, b60, b70, lightIndigo, lightIndigo10, red10 } = vardumColors;

/** What is offered, and how the business is reached. */
export function CustomizeStep(props: DealStepProps) {
  const { form, errors, setFieldValid, updateForm, updateTemplateData } = props;
  const { t } = useTexts();
  const deal = readDeal(form);
  const colorOf = (field: DealField) => (errors.includes(field) ? red : b60);
  const topics = t('category_picker.placeholder');

  const webAddress = (
    <Input
      key="website"
      name="business_url"
      isOptional
      hasError={errors.includes('website')}
      keyboardType="url"
      autoCapitalize="none"
      autoCorrect={false}
      value={deal.website}
      onWrite={website => updateTemplateData({ website: website.trim() })}
    />
  );
  const address = <BusinessAddress key="address" {...props} />;
  return (
    <>
      <TranslatedText size={13} lineHeight={18} color={b70} style={styles.tip}>
        {t('post_editor.deal.customize.image_tip')}
      </TranslatedText>
      <Media {...props} />
      <View style={styles.fields}>
        <OfferField {...props} />
        <Input
          name="coupon_code"
          isOptional
          maxLength={50}
          autoCorrect={false}
          value={deal.offer?.couponCode}
          onWrite={couponCode => updateTemplateData({ offer: { ...deal.offer, couponCode } })}
        />
        <Input
          name="title"
          required
          maxLength={50}
          hasError={errors.includes('title')}
          value={form.title}
          onWrite={(title, isValid) => {
            updateForm({ title });
            setFieldValid('title', isValid);
          }}
        />
        <DealDescription {...props} />
        <LabelledField label={topics} isFilled={Boolean(form.tags?.length)} hasError={errors.includes('tags')}>
          <TagPicker
            minHeight={22}
            style={styles.topics}
            selectedTags={form.tags ?? undefined}
            placeholderColor={colorOf('tags')}
            themeColor={lightIndigo}
            updateFunc={({ tags }) => {
              updateForm({ tags });
              setFieldValid('tags');
            }}
            testID="dealTopics"
          />
        </LabelledField>
        {deal.redeemType === dealRedeemTypes.ONLINE ? [webAddress, address] : [address, webAddress]}
        <Input
          name="business_phone"
          isOptional
          keyboardType="phone-pad"
          maxLength={15}
          value={deal.phones?.[0]?.number}
          onWrite={number => updateTemplateData({ phones: [{ number }] })}
        />
        <Input
          name="direct_deal_url"
          isOptional
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          value={deal.offer?.directLink}
          onWrite={directLink => updateTemplateData({ offer: { ...deal.offer, directLink: directLink.trim() } })}
        />
      </View>
    </>
  );
}

/** The pictures; until there is one, the first place calls for it. */
function Media({ attachedMedia, onAddMedia, onRemoveMedia, onRetryMedia, errors }: DealStepProps) {
  const { t } = useTexts();
  const hasError = errors.includes('mediaGallery') && attachedMedia.every(({ err }) => err);
  const [backgroundColor, color] = hasError ? [red10, red] : [lightIndigo10, lightIndigo];
  return (
    <View ref={useMissingField(hasError)}>
      <PostEditorPreviewSection
        isWithCta
        isWithVideo
        numOfMediaAssets={18}
        previewSize={PostEditorPreviewSection.previewSizes.SMALL}
        attachedMedia={attachedMedia}
        placeholderColor={red}
        ctaText={position =>
          position === 0 && hasError ? t('post_editor.deal.preview.media_gallery_error_text') : undefined
        }
        getCallToActionUIDefinitionByChild={position =>
          position === 0
            ? {
                backgroundColor,
                borderColor: color,
                iconColor: color,
                iconName: 'camera',
                iconSize: 28,
                textStyle: styles.callForPicture,
              }
            : {}
        }
        onAddMedia={onAddMedia}
        onRemoveMedia={onRemoveMedia}
        onRetryMedia={onRetryMedia}
      />
    </View>
  );
}

/** Where the deal is redeemed. */
function BusinessAddress({ form, updateForm, errors, setFieldValid }: DealStepProps) {
  const label = useLabel('business_address', !isAddressRequired(readDeal(form)));
  const value = form.location?.value;
  const hasError = errors.includes('location');
  return (
    <LabelledField label={label} isFilled={Boolean(value)} hasError={hasError}>
      <LocationInput
        height={22}
        value={value}
        placeholder={label}
        placeholderTextColor={hasError ? red : b60}
        onAddressChosen={location => {
          updateForm({ location, isAddressGooglePlaceId: true });
          setFieldValid('location');
        }}
        onClearAddress={() => updateForm({ location: null, isAddressGooglePlaceId: undefined })}
      />
    </LabelledField>
  );
}

function useLabel(name: string, isOptional: boolean) {
  const { t } = useTexts();
  const label = t(`post_editor.deal.customize.${name}`);
  return isOptional ? `${label} (${t('common.form.optional_field')})` : label;
}

type InputProps = Omit<FormInputProps, 'onChange' | 'label' | 'errorText'> & {
  /** Of its text in the catalog. */
  name: string;
  isOptional?: boolean;
  hasError?: boolean;
  onWrite: (text: string, isValid: boolean) => void;
};

function Input({ name, isOptional = false, hasError = false, onWrite, ...input }: InputProps) {
  const label = useLabel(name, isOptional);
  return (
    <FormInput
      {...input}
      label={label}
      errorText={hasError ? label : undefined}
      themeColor={lightIndigo}
      isInitiallyOnChange={false}
      shouldTriggerOnChangeWhenBlur={false}
      onChange={({ value = '', isValid }) => onWrite(value, isValid)}
      testID={`deal-${name}`}
    />
  );
}

const styles = StyleSheet.create({
  tip: { marginHorizontal: 15, marginBottom: 15 },
  callForPicture: { paddingHorizontal: 5, fontSize: 12, lineHeight: 15, textAlign: 'center' },
  // The line below is that of the field around it.
  topics: { paddingVertical: 0, borderBottomWidth: 0 },
  fields: { gap: 5, paddingHorizontal: 15, paddingTop: 5 },
});
