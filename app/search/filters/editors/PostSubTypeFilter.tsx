import { postSubTypes } from '@/core/vocabulary/content';
import { filterTypes } from '@/core/vocabulary/filters';
import { useTexts } from '@/i18n/useTexts';

import type { EditorProps } from './EditorProps';
import { FilterOptionRow } from '../FilterOptionRow';

export function PostSubTypeFilter({ chosen, color, change }: EditorProps) {
  const { t } = useTexts();
  return [postSubTypes.SEEKING, postSubTypes.OFFERING].map((value, index) => (
    <FilterOptionRow
      key={value}
      index={index}
      text={t(`filters.${filterTypes.POST_SUB_TYPE}.${value}`)}
      isActive={value === chosen.postSubType}
      activeColor={color}
      action={() => change({ postSubType: value })}
    />
  ));
}
