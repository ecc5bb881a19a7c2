import type { ComponentProps } from 'react';

import { OptionsSelector } from '@/components/shared/entity/options/OptionsSelector';
import { ScreenErrorBoundary } from '@/components/shared/ScreenErrorBoundary';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { useTexts } from '@/i18n/useTexts';
import { getTagName } from '@/search/filters/getTagName';

import { useDistinctTags } from '../useDistinctTags';

type Selector = ComponentProps<typeof OptionsSelector>;

type Props = Pick<
  Selector,
  'showOptionAll' | 'optionStyle' | 'textStyle' | 'renderAdditionalTagsBefore' | 'renderAdditionalTagsAfter'
> & {
  postType: string;
  contextId?: string;
  /** Held by the screen. */
  selectedTag?: string;
  /** Receives nothing for all. */
  onChangeTag: (tag?: string) => void;
  /** In place of the post type's own. */
  optionColor?: string;
  wrapperStyle?: Selector['style'];
};

/** A row of the tags that posts of a type have. As long as there are none it isn't there. */
export function DistinctTags(props: Props) {
  return (
    <ScreenErrorBoundary>
      <TagRow {...props} />
    </ScreenErrorBoundary>
  );
}

function TagRow({ postType, contextId, selectedTag, onChangeTag, optionColor, wrapperStyle, ...selector }: Props) {
  const texts = useTexts();
  const tags = useDistinctTags({ postType, contextId });
  if (!tags?.length) return null;
  return (
    <OptionsSelector
      {...selector}
      optionsList={tags.map(tag => getTagName(texts, tag))}
      selectedOptionIndex={selectedTag === undefined ? OptionsSelector.ALL_OPTION_INDEX : tags.indexOf(selectedTag)}
      selectOption={index => onChangeTag(tags[index])}
      optionAllCustomName={texts.t(`themes.${postType}.all`, { defaultValue: texts.t('themes.all') })}
      color={optionColor ?? uiColorDefinitions[postType]}
      style={wrapperStyle}
    />
  );
}
