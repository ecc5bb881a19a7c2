import { useState } from 'react';

import { convertOfferToTranslatedString } from '@/components/shared/entity/texts/dealTexts';
import { isRTL } from '@/core/text/direction';
import { dealOfferTypes } from '@/core/vocabulary/deals';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { DealModal } from '@/posts/deals/DealModal';
import type { OfferDraft } from '@/posts/deals/offerDraft';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

import { ChosenFormInput } from './ChosenFormInput';
import { readDeal, type DealStepProps } from './dealSteps';

/** What the deal offers, which a sheet asks for. */
export function OfferField({ form, updateTemplateData, errors, setFieldValid }: DealStepProps) {
  const texts = useTexts();
  const { t } = texts;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const currencyCode = useAppSelector(selectCurrencyCode);
  const { offer, price } = readDeal(form);
  const label = t('post_editor.deal.customize.deal_type');

  const updateOffer = ({ type, value, oldValue }: OfferDraft) => {
    updateTemplateData({
      price: type === dealOfferTypes.FIXED_PRICE ? Number(oldValue) : undefined,
      // Code and link stay.
      offer: { ...offer, type, value: type === dealOfferTypes.FREE ? undefined : Number(value) },
    });
    setFieldValid('offer');
  };
  return (
    <>
      <ChosenFormInput
        label={label}
        value={convertOfferToTranslatedString({ price, offer, currencyCode, textOnly: true }, texts)}
        hasError={errors.includes('offer')}
        icon={{ name: isRTL(label) ? 'chevron-left' : 'chevron-right' }}
        onPress={() => {
          keyboard.dismiss();
          setIsSheetOpen(true);
        }}
        testID="dealOffer"
      />
      {isSheetOpen && (
        <DealModal
          type="offer"
          headerText={t('post_editor.deal.customize.deal_type_modal.header')}
          okButtonText={t('post_editor.deal.customize.deal_type_modal.ok_button')}
          currencyCode={currencyCode}
          initialField={{
            type: offer?.type,
            value: offer?.value,
            oldValue: offer?.type === dealOfferTypes.FIXED_PRICE ? (price ?? undefined) : undefined,
          }}
          onPressOk={updateOffer}
          onClose={() => setIsSheetOpen(false)}
        />
      )}
    </>
  );
}
