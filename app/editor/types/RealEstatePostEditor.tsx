import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import type { TemplateData } from '@/core/records/post';
import { postSubTypes, realEstateTypes } from '@/core/vocabulary/content';
import { dateTimeSelectorModes, type DateTimeSelectorMode } from '@/core/vocabulary/events';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectNationalityGroup } from '@/store/selectors/member';

import { ChoiceBoxes } from './fields/ChoiceBoxes';
import { ChosenField } from './fields/ChosenField';
import { EditorInput } from './fields/EditorInput';
import { EditorPage } from './fields/EditorPage';
import { PlaceAndDescription } from './fields/PlaceAndDescription';
import { isPrice, PriceInput } from './fields/PriceInput';
import { RoomsField } from './fields/RoomsField';
import { useMissing } from './useMissing';
import { useBeginning } from './useOpening';
import { isWritten, useSubmitRule } from './useSubmitRule';
import type { MediaEditorProps, TypeEditorProps } from '../contract';

const { OFFERING, SEEKING } = postSubTypes;
const { BUY_SELL, SUBLET } = realEstateTypes;
const listingTypes: readonly string[] = Object.values(realEstateTypes);

/** A home that is offered, or sought. */
export function RealEstatePostEditor(props: TypeEditorProps & MediaEditorProps) {
  const { form, updateForm, updateTemplateData, hidePicker } = props;
  const { t } = useTexts();
  const title = useRef<TextInput>(null);
  const { price, rooms }: TemplateData = form.templateData;
  const [listingType] = form.tags ?? [];
  const isOffered = form.postSubType !== SEEKING;
  const { scroller, isComplete, isMissing, showMissing } = useMissing(
    {
      title: !form.title,
      // It may stay empty, but isn't dropped unseen.
      price: Boolean(price) && !isPrice(price),
      place: !form.location?.value,
      text: !isWritten(form.text),
    },
    hidePicker,
  );
  const isSubmitEnabled = useSubmitRule(props, { isValid: isComplete, title });

  useBeginning(props, () => {
    if (form.postSubType !== OFFERING && form.postSubType !== SEEKING) updateForm({ postSubType: OFFERING });
    if (!listingType || !listingTypes.includes(listingType)) updateForm({ tags: [SUBLET] });
  });

  const chooseListingType = (type: string) => {
    updateForm({ tags: [type] });
    // Only a sublet ends.
    if (type !== SUBLET) updateTemplateData({ startDate: null, endDate: null });
  };
  const getLabel = (type: string) => (type === BUY_SELL ? (isOffered ? 'sell' : 'buy') : type);
  const placeholder = (name: string) => t(`post_editor.real_estate.placeholders.${name}`);
  return (
    <>
      {props.renderHeader({ isSubmitEnabled, onDisabledSubmitClick: showMissing })}
      <EditorPage ref={scroller} testID="realEstatePostEditor">
        <ChoiceBoxes
          choices={[OFFERING, SEEKING].map(value => ({
            value,
            label: t(`post_editor.real_estate.type_labels.${value}`),
          }))}
          chosen={form.postSubType}
          onChoose={postSubType => updateForm({ postSubType })}
        />
        <ChoiceBoxes
          choices={listingTypes.map(value => ({
            value,
            label: t(`post_editor.real_estate.tag_labels.${getLabel(value)}`),
          }))}
          chosen={listingType}
          onChoose={chooseListingType}
        />
        <View style={styles.fields}>
          <EditorInput
            ref={title}
            value={form.title}
            onChange={text => updateForm({ title: text })}
            onFocus={hidePicker}
            placeholder={placeholder('mandatory_title')}
            isMissing={isMissing('title')}
            testID="realEstateTitleInput"
          />
          <PriceInput
            placeholderKey="post_editor.real_estate.placeholders.price_and_symbol"
            price={price}
            onChange={text => updateTemplateData({ price: text })}
            onFocus={hidePicker}
            isMissing={isMissing('price')}
          />
          {listingType === SUBLET && <SubletDates {...props} />}
          <View style={styles.row}>
            {isOffered && <SizeInput {...props} />}
            <RoomsField
              rooms={rooms}
              onPress={hidePicker}
              onChange={number => updateTemplateData({ rooms: number })}
              style={styles.half}
            />
          </View>
        </View>
        <PlaceAndDescription
          {...props}
          textsOf="real_estate"
          isMissing={isMissing}
          descriptionTestID="realEstateDescriptionInput"
        />
      </EditorPage>
    </>
  );
}

function SubletDates({ form, updateTemplateData, hidePicker }: TypeEditorProps) {
  const { t, dates } = useTexts();
  const { startDate, endDate }: TemplateData = form.templateData;
  const open = (focusOn: DateTimeSelectorMode) => {
    hidePicker();
    navigationService.navigate(screenNames.DatesPicker, {
      focusOn,
      startDate: startDate ?? '',
      endDate: endDate ?? '',
      title: t('post_editor.dates_editor.header'),
      saveAction: updateTemplateData,
    });
  };
  return (
    <>
      <ChosenField
        isOneLine
        text={dates.translateDate(startDate)}
        placeholder={t('post_editor.real_estate.placeholders.start_date')}
        onPress={() => open(dateTimeSelectorModes.startDate)}
        testID="realEstateStartDate"
      />
      <ChosenField
        isOneLine
        text={dates.translateDate(endDate)}
        placeholder={t('post_editor.real_estate.placeholders.end_date')}
        onPress={() => open(dateTimeSelectorModes.endDate)}
        testID="realEstateDates"
      />
    </>
  );
}

/** In the unit of the country where the home is. */
function SizeInput({ form, updateTemplateData, hidePicker }: TypeEditorProps) {
  const { t } = useTexts();
  const [isFocused, setIsFocused] = useState(false);
  const isImperial = useAppSelector(state => selectNationalityGroup(state)?.destinationUseImperialSystem);
  const { size }: TemplateData = form.templateData;
  const unit = t(`shared.${isImperial ? 'imperial_units' : 'metric_units'}.smallArea`);
  return (
    <View style={styles.half}>
      <EditorInput
        keyboardType="numeric"
        value={size && !isFocused ? t('post_editor.real_estate.values.size', { size, unit }) : size}
        onChange={text => updateTemplateData({ size: text })}
        onFocus={() => {
          hidePicker();
          setIsFocused(true);
        }}
        onBlur={() => setIsFocused(false)}
        placeholder={t('post_editor.real_estate.placeholders.size_and_symbol', { unit })}
        testID="realEstateSize"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 15 },
  row: { flexDirection: 'row', gap: 15 },
  half: { flex: 1, minWidth: 0 },
});
