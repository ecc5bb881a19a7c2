import { mapValues, pick } from '@/core/collections';
import type { TemplateData } from '@/core/records/post';
import { entityTypes, postSubTypes, postTypes } from '@/core/vocabulary/content';
import { mediaTypes } from '@/core/vocabulary/media';

import type { EditorMediaItem, PostEditorForm } from '../contract';

const { GUIDE, JOB, REAL_ESTATE, GIVE_TAKE, DEAL, RECOMMENDATION } = postTypes;

type Type = string | undefined;

/** Whoever seeks something is asked for none of these. */
const detailsOfOffers: Partial<Record<string, readonly (keyof TemplateData)[]>> = {
  [JOB]: ['company'],
  [REAL_ESTATE]: ['size'],
  [GIVE_TAKE]: ['price'],
};

/** What isn't asked for goes, unless it is `stored` with such a post. */
export function getShownDetails(
  { postType = '', postSubType, templateData }: PostEditorForm,
  stored: TemplateData = {},
) {
  if (postSubType !== postSubTypes.SEEKING) return templateData;
  const details = detailsOfOffers[postType] ?? [];
  return { ...templateData, ...mapValues(pick(templateData, details), () => null), ...pick(stored, details) };
}

/** A guide has a cover, and so has a list, where it is a picture. A job has nothing. */
export function getShownMedia(media: readonly EditorMediaItem[], type: Type) {
  if (type === JOB) return [];
  if (type === entityTypes.LIST) return media.filter(each => each.type === mediaTypes.IMAGE).slice(0, 1);
  return type === GUIDE ? media.slice(0, 1) : media;
}

const typesWithoutLink: Type[] = [GUIDE, JOB, REAL_ESTATE, GIVE_TAKE, DEAL, RECOMMENDATION, entityTypes.LIST];

/** Whether the type shows what the text links to. */
export const isLinkShown = (type: Type) => !typesWithoutLink.includes(type);
