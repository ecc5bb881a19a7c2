import { useTexts } from '@/i18n/useTexts';

import type { EditorProps } from './EditorProps';
import { RangeFilter } from './RangeFilter';
import { ageLimits } from '../ageLimits';

/** An end of the slider is no limit. */
export function AgeFilter({ chosen, color, change }: EditorProps) {
  const { t } = useTexts();
  const { min, max } = ageLimits;
  const [lowest, highest] = [chosen.minAge ?? min, chosen.maxAge ?? max];
  return (
    <RangeFilter
      title={t('filters.age.header')}
      text={`${lowest} - ${highest}`}
      min={min}
      max={max}
      currentMin={lowest}
      currentMax={highest}
      color={color}
      onChange={(from, to) => change({ minAge: from === min ? null : from, maxAge: to === max ? null : to })}
    />
  );
}
