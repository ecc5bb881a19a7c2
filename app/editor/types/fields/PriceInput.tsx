import { isNumber } from '@/core/collections';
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

/** Whether it can be sent: a number, or a text that begins with one. */
export const isPrice = (price: unknown) => isNumber(price) || /^\s*[+-]?\d/.test(String(price ?? ''));

/** "12.50" as "12". What doesn't begin with a number stays as it is. */
const cutFraction = (price: string) => price.replace(/(\d)\D.*$/, '$1');

/** A whole price in the money of the member's community: a fraction goes with the focus, and not unseen on the way. */
export function PriceInput({ placeholderKey, price, onChange, onFocus, isMissing }: Props) {
  const { t } = useTexts();
  const currencyCode = useAppSelector(selectCurrencyCode);
  const shown = price ? String(price) : '';
  const finish = () => {
    const whole = cutFraction(shown);
    if (whole !== shown) onChange(whole);
  };
  return (
    <EditorInput
      keyboardType="numeric"
      value={shown}
      onChange={text => onChange(toPlainAmount(text))}
      onFocus={onFocus}
      onBlur={finish}
      isMissing={isMissing}
      placeholder={t(placeholderKey, { currencySign: currencyCode && getCurrencySign(currencyCode) })}
      testID="postEditorPrice"
    />
  );
}
