import { mapValues, omit, pick } from '@/core/collections';
import type { TemplateData } from '@/core/records/post';
import { entityTypes, postSubTypes, postTypes } from '@/core/vocabulary/content';

import type { EditorMediaItem, PostEditorForm } from '../contract';

const { PROMOTION, GROUP_ANNOUNCEMENT, TIP_REQUEST, GUIDE, JOB, REAL_ESTATE, GIVE_TAKE, DEAL, RECOMMENDATION } =
  postTypes;

type Type = string | undefined;

/** What some types of post show beside their text. */
type Shown = {
  fields: readonly (keyof typeof nothing)[];
  details?: readonly (keyof TemplateData)[];
  /** Whoever seeks something is asked for none of these. */
  detailsOfOffers?: readonly (keyof TemplateData)[];
};

const nothing = {
  title: null,
  tags: null,
  location: null,
  isAddressGooglePlaceId: undefined,
  pageId: undefined,
  postSubType: undefined,
} satisfies Partial<PostEditorForm>;

const advert = ['postSubType', 'title', 'tags', 'location'] as const;

const shown: Partial<Record<string, Shown>> = {
  [PROMOTION]: { fields: ['title'] },
  [GROUP_ANNOUNCEMENT]: { fields: ['title'] },
  [TIP_REQUEST]: { fields: ['tags'] },
  [GUIDE]: { fields: ['title', 'tags'] },
  [JOB]: { fields: advert, details: ['workFromHome'], detailsOfOffers: ['company'] },
  [REAL_ESTATE]: { fields: advert, details: ['price', 'rooms', 'startDate', 'endDate'], detailsOfOffers: ['size'] },
  [GIVE_TAKE]: { fields: advert, detailsOfOffers: ['price'] },
  [DEAL]: {
    fields: ['title', 'tags', 'location', 'isAddressGooglePlaceId', 'pageId'],
    details: ['redeemType', 'offer', 'price', 'website', 'phones', 'startTime', 'endTime', 'isVardumExclusive'],
  },
};

/**
 * The form as its type shows it. Whatever the member has entered for another type stays in the editor; what the post
 * was opened with belongs to it, seen or not.
 */
export function getShownForm(form: PostEditorForm, opened: PostEditorForm): PostEditorForm {
  const { fields, details = [], detailsOfOffers = [] } = shown[form.postType ?? ''] ?? { fields: [] };
  const isSameKind = !fields.includes('postSubType') || form.postSubType === opened.postSubType;
  const isAsOpened = form.postType === opened.postType && isSameKind;
  const ofOffer = pick(form.templateData, detailsOfOffers);
  return {
    ...form,
    ...omit({ ...nothing, ...(isAsOpened && pick(opened, Object.keys(nothing))) }, fields),
    templateData: {
      ...(isAsOpened && opened.templateData),
      ...pick(form.templateData, details),
      ...(form.postSubType === postSubTypes.SEEKING ? mapValues(ofOffer, () => null) : ofOffer),
    },
  };
}

/** A guide has a cover, a job nothing. */
export function getShownMedia(media: readonly EditorMediaItem[], type: Type) {
  if (type === JOB) return [];
  return type === GUIDE ? media.slice(0, 1) : media;
}

const typesWithoutLink: Type[] = [GUIDE, JOB, REAL_ESTATE, GIVE_TAKE, DEAL, RECOMMENDATION, entityTypes.LIST];

/** Whether the type shows what the text links to. */
export const isLinkShown = (type: Type) => !typesWithoutLink.includes(type);
