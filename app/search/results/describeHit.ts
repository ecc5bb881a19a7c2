import { getThemeTagTranslation } from '@/components/shared/themes/themeLooks';
import { getFormattedDateAndTime } from '@/core/dates/formats';
import type { SearchHit } from '@/core/records/search';
import { entityTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { groupType } from '@/core/vocabulary/groups';
import type { Texts } from '@/i18n/useTexts';

import { getTagName } from '../filters/getTagName';

/** A group about a topic. */
export const isTopic = (hit: SearchHit) => hit.groupType === groupType.TOPIC;

/** The part of a topic by which the search has found it. */
export const findMatchedSubTag = ({ subTags, _highlightResult }: SearchHit) =>
  subTags?.find((_tag, index) => _highlightResult?.subTags?.[index]?.matchedWords?.length);

/** What the hit is. A topic found by one of its parts is named after it. */
export function getTypeName(texts: Texts, hit: SearchHit) {
  if (!isTopic(hit)) return texts.t(`entity_type_to_name.${hit.entityType}`);
  const matched = findMatchedSubTag(hit);
  return matched ? getTagName(texts, matched) : texts.t('entity_type_to_name.topic');
}

type Community = Parameters<typeof getThemeTagTranslation>[0]['community'];

/** What tells the hit from others of its kind. */
export function getInformation(texts: Texts, hit: SearchHit, community?: Community): string[] {
  const { entityType, location, tags = [], numOfItems = 0, startTime } = hit;
  if (entityType === entityTypes.USER) return typeof location === 'string' && location ? [location] : [];
  if (entityType === entityTypes.PAGE) return tags.map(theme => getThemeTagTranslation({ theme, community }, texts));
  if (entityType === entityTypes.LIST) return [texts.p(numOfItems, 'search.result.num_of_items')];
  if (entityType === entityTypes.EVENT) return [getFormattedDateAndTime(startTime, dateAndTimeFormats.eventShortDate)];
  return [];
}
