import { getFormattedDateAndTime } from '@/core/dates/formats';
import type { SearchHit } from '@/core/records/search';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { entityTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { groupType } from '@/core/vocabulary/groups';
import type { DestinationPartitionLevel } from '@/core/vocabulary/members';
import type { Texts } from '@/i18n/useTexts';

/** The theme of the member's own surroundings, which bears their name. */
const MY_HOOD = 'myhood';

/** A group about a topic. */
export const isTopic = (hit: SearchHit) => hit.groupType === groupType.TOPIC;

/** The part of a topic by which the search has found it. */
export const findMatchedSubTag = ({ subTags, _highlightResult }: SearchHit) =>
  subTags?.find((_tag, index) => _highlightResult?.subTags?.[index]?.matchedWords?.length);

/** What the hit is. A topic found by one of its parts is named after it. */
export function getTypeName({ t }: Texts, hit: SearchHit) {
  if (!isTopic(hit)) return t(`entity_type_to_name.${hit.entityType}`);
  const matched = findMatchedSubTag(hit);
  return matched ? addSpaceOnCapitalsAndCapitalize(matched) : t('entity_type_to_name.topic');
}

export const getTagName = ({ t }: Texts, tag: string, level?: DestinationPartitionLevel) =>
  t(tag === MY_HOOD && level ? `themes.myhood.${level}` : `shared.tags.${tag}`, {
    defaultValue: addSpaceOnCapitalsAndCapitalize(tag),
  });

/** What tells the hit from others of its kind. */
export function getInformation(texts: Texts, hit: SearchHit, level?: DestinationPartitionLevel): string[] {
  const { entityType, location, tags = [], numOfItems = 0, startTime } = hit;
  if (entityType === entityTypes.USER) return typeof location === 'string' && location ? [location] : [];
  if (entityType === entityTypes.PAGE) return tags.map(tag => getTagName(texts, tag, level));
  if (entityType === entityTypes.LIST) return [texts.p(numOfItems, 'search.result.num_of_items')];
  if (entityType === entityTypes.EVENT) return [getFormattedDateAndTime(startTime, dateAndTimeFormats.eventShortDate)];
  return [];
}
