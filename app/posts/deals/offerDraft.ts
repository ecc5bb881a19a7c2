import { regexs } from '@/components/shared/forms/formValidators';
import { dealOfferTypes } from '@/core/vocabulary/deals';

/** A deal's offer, or another choice of the deals editor, while the member changes it. */
export type OfferDraft = {
  type?: string;
  /** The percentage, the amount off or the new price: as typed, or as stored. */
  value?: string | number;
  /** Of a fixed price. */
  oldValue?: string | number;
};

/** What the box for an amount takes of what was typed; nothing where the text can't become an amount. */
export function takeAmount(typed: string, type?: string): string | undefined {
  const text = typed.replaceAll(',', '.');
  if (text && !regexs.isNumberWithAllowedDecimal.test(text)) return undefined;
  return type === dealOfferTypes.IN_PERCENTAGE && Number(text) > 100 ? undefined : text;
}

const isAmount = (value: OfferDraft['value']) => value !== undefined && value !== '';

export function isOfferValid({ type, value, oldValue }: OfferDraft) {
  switch (type) {
    case dealOfferTypes.FREE:
      return true;
    case dealOfferTypes.FIXED_PRICE:
      return isAmount(value) && Number(value) < Number(oldValue);
    default:
      return type !== undefined && isAmount(value);
  }
}
