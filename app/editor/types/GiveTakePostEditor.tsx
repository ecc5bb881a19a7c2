import { useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { Gliding } from '@/components/kit/layout/Gliding';
import type { TemplateData } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { giveTakeTypes, postSubTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import { ChoiceBoxes } from './fields/ChoiceBoxes';
import { EditorInput } from './fields/EditorInput';
import { EditorPage } from './fields/EditorPage';
import { PlaceAndDescription } from './fields/PlaceAndDescription';
import { isPrice, PriceInput } from './fields/PriceInput';
import { useMissing } from './useMissing';
import { useBeginning } from './useOpening';
import { isWritten, useSubmitRule } from './useSubmitRule';
import type { MediaEditorProps, TypeEditorProps } from '../contract';

const { OFFERING, SEEKING } = postSubTypes;
const { FREE, PRICE } = giveTakeTypes;
const priceTags: readonly string[] = [FREE, PRICE];

/** A thing that is given away, sold or sought. Its one tag follows the price. */
export function GiveTakePostEditor(props: TypeEditorProps & MediaEditorProps) {
  const { form, updateForm, updateTemplateData, hidePicker } = props;
  const { t } = useTexts();
  const title = useRef<TextInput>(null);
  const { price }: TemplateData = form.templateData;
  const isOffered = form.postSubType !== SEEKING;
  const { scroller, isComplete, isMissing, showMissing } = useMissing(
    {
      // An older post that gives something away has none.
      price: isOffered && !isPrice(price ?? 0),
      title: !form.title,
      place: !form.location?.value,
      text: !isWritten(form.text),
    },
    hidePicker,
  );
  const isSubmitEnabled = useSubmitRule(props, { isValid: isComplete, title });

  const begin = (postSubType: string, asked: unknown = 0) => {
    const isOffer = postSubType === OFFERING;
    updateTemplateData({ price: isOffer ? asked : null });
    updateForm({ postSubType, tags: isOffer ? [asked ? PRICE : FREE] : [] });
  };
  useBeginning(props, () => {
    const [tag = ''] = form.tags ?? [];
    if (isOffered && (form.postSubType !== OFFERING || !priceTags.includes(tag))) begin(OFFERING, price ?? 0);
  });

  const choose = (postSubType: string) => {
    hidePicker();
    begin(postSubType);
  };
  const handlePriceChanged = (text: string) => {
    updateTemplateData({ price: text || 0 });
    updateForm({ tags: [text ? PRICE : FREE] });
  };
  return (
    <>
      {props.renderHeader({ isSubmitEnabled, onDisabledSubmitClick: showMissing })}
      <EditorPage ref={scroller}>
        <ChoiceBoxes
          choices={[OFFERING, SEEKING].map(value => ({
            value,
            label: t(`post_editor.give_take.type_labels.${value}`),
          }))}
          chosen={form.postSubType}
          onChoose={choose}
        />
        <View style={styles.fields}>
          {isOffered && (
            <PriceInput
              placeholderKey="post_editor.give_take.placeholders.price_and_symbol"
              price={price}
              onChange={handlePriceChanged}
              onFocus={hidePicker}
              isMissing={isMissing('price')}
            />
          )}
          <Gliding style={styles.cover}>
            <EditorInput
              ref={title}
              value={form.title}
              onChange={text => updateForm({ title: text })}
              onFocus={hidePicker}
              placeholder={t('post_editor.give_take.placeholders.mandatory_title')}
              isMissing={isMissing('title')}
              testID="giveTakeTitle"
            />
          </Gliding>
        </View>
        <Gliding style={styles.cover}>
          <PlaceAndDescription
            {...props}
            textsOf="give_take"
            isMissing={isMissing}
            descriptionTestID="giveTakeDescription"
          />
        </Gliding>
      </EditorPage>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 15 },
  cover: { backgroundColor: vardumColors.white },
});
