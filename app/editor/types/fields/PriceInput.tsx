import { getCurrencySign } from '@/core/text/numbers';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

import { EditorInput } from './EditorInput';

type Props = {
  /** Of the catalog's text, which names the currency. */
  placeholderKey: string;
  price: unknown;
  onChange: (price: string) => void;
  onFocus: () => void;
};

/** A sign before exactly three digits separates thousands, any other one the cents. */
const thousands = /[.,](?=\d{3}(?!\d))/g;

/** A price in the money of the member's community. */
export function PriceInput({ placeholderKey, price, onChange, onFocus }: Props) {
  const { t } = useTexts();
  const currencyCode = useAppSelector(selectCurrencyCode);
  return (
    <EditorInput
      keyboardType="numeric"
      value={price ? String(price).replaceAll(',', '.') : ''}
      onChange={text => onChange(text.replace(thousands, ''))}
      onFocus={onFocus}
      placeholder={t(placeholderKey, { currencySign: currencyCode && getCurrencySign(currencyCode) })}
      testID="postEditorPrice"
    />
  );
}
