import { formatAmount } from '@/components/shared/entity/texts/amounts';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

import type { EditorProps } from './EditorProps';
import { RangeFilter } from './RangeFilter';

export function PriceFilter({ chosen, color, change }: EditorProps) {
  const { t } = useTexts();
  const currencyCode = useAppSelector(selectCurrencyCode);
  const { minValue = 0, maxValue = minValue, currentMin = minValue, currentMax = maxValue } = chosen.price ?? {};
  const [from, to] = [currentMin, currentMax].map(amount => formatAmount(amount, currencyCode));
  return (
    <RangeFilter
      title={t('filters.price.header')}
      text={`${from} - ${to}${currentMax === maxValue ? '+' : ''}`}
      min={minValue}
      max={maxValue}
      currentMin={currentMin}
      currentMax={currentMax}
      color={color}
      onChange={(lowest, highest) => change({ price: { minValue, maxValue, currentMin: lowest, currentMax: highest } })}
    />
  );
}
