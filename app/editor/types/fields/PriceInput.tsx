import { getCurrencySign, toPlainAmount } from '@/core/text/numbers';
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
  isMissing?: boolean;
};

/** A price in the money of the member's community. */
export function PriceInput({ placeholderKey, price, onChange, onFocus, isMissing }: Props) {
  const { t } = useTexts();
  const currencyCode = useAppSelector(selectCurrencyCode);
  return (
    <EditorInput
      keyboardType="numeric"
      value={price ? String(price) : ''}
      onChange={text => onChange(toPlainAmount(text))}
      onFocus={onFocus}
      isMissing={isMissing}
      placeholder={t(placeholderKey, { currencySign: currencyCode && getCurrencySign(currencyCode) })}
      testID="postEditorPrice"
    />
  );
}
