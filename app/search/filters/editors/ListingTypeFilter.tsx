import { useState } from 'react';

import { compact, uniq } from '@/core/collections';
import {
  entityTypes,
  giveTakeTypes,
  jobTypes,
  postSubTypes,
  postTypes,
  realEstateTypes,
} from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectTopics } from '@/store/selectors/member';

import type { EditorProps } from './EditorProps';
import { toggle } from './toggle';
import { FilterOptionRow } from '../FilterOptionRow';
import { getTagName } from '../getTagName';

const OTHER = 'other';

/** What a board, or a form, has to offer. */
function useOfferedTags({ postType, postSubType, entityType }: EditorProps): readonly string[] | undefined {
  const topics = useAppSelector(selectTopics);
  const eventTags = useAppSelector(({ events }) => events.suggestedEventsTags.data);
  if (postType === postTypes.DEAL) return uniq([...compact(topics?.map(({ tags }) => tags?.[0])), OTHER]);
  if (postType === postTypes.JOB) return [...Object.values(jobTypes), OTHER];
  if (postType === postTypes.REAL_ESTATE) return Object.values(realEstateTypes);
  if (postType === postTypes.GIVE_TAKE && postSubType === postSubTypes.OFFERING) return Object.values(giveTakeTypes);
  return entityType === entityTypes.EVENT ? (eventTags ?? undefined) : undefined;
}

/** The tags of listings, events or posts. Where none are on offer, those that are chosen can be taken back. */
export function ListingTypeFilter(props: EditorProps) {
  const { chosen, postType, postSubType, color, change } = props;
  const tags = chosen.tags ?? [];
  const texts = useTexts();
  const [chosenBefore] = useState(tags);
  const offered = useOfferedTags(props) ?? chosenBefore;
  return offered.map((tag, index) => (
    <FilterOptionRow
      key={tag}
      index={index}
      text={getTagName(texts, tag, { postType, postSubType })}
      isActive={tags.includes(tag)}
      activeColor={color}
      action={() => change({ tags: toggle(tags, tag) })}
    />
  ));
}
