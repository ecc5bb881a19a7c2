import { isArraysContainsTheSameElements, isEqual, isNumber, isString, mapValues, pickBy } from '@/core/collections';
import type { UrlScrapingState } from '@/store/slices/urlScraping';

import type { EditedPost, EditorMediaItem, PostEditorForm } from './contract';
import { getLinkChange } from './linkChange';

/** Only what has reached the media host can be sent. */
export const getHosted = (media: readonly EditorMediaItem[]) => media.filter(({ url, err }) => url && !err);

/** What is there already, and what is still on its way. */
export const getAttached = (media: readonly EditorMediaItem[]) => media.filter(({ err }) => !err);

const joinAddresses = (media: readonly { url?: string; localUri?: string }[] = []) =>
  media.map(({ url, localUri }) => url ?? localUri).join('');

/** The order counts too. */
export const isMediaChanged = (media: readonly EditorMediaItem[], before: EditedPost) =>
  joinAddresses(getAttached(media)) !== joinAddresses(before.mediaGallery);

export const isPlaceChanged = ({ googlePlaceId, location }: PostEditorForm, before: EditedPost) =>
  (googlePlaceId ?? location?.googlePlaceId) !== (before.googlePlaceId ?? undefined) || !location !== !before.location;

/** An empty field, one that was never filled and a switch that is off say the same; fields hold numbers as texts. */
const readField = (value: unknown) => (isNumber(value) ? String(value) : value || undefined);

const readFields = (fields: object = {}) => pickBy(mapValues(fields, readField), value => value !== undefined);

/**
 * Whether a new post holds anything that its writer would miss. What a type begins with doesn't count, nor what a deal
 * has taken over from its page.
 */
export function isPostBegun({ page, ...form }: PostEditorForm, opened: PostEditorForm) {
  const given: Record<string, unknown> = {
    ...opened.templateData,
    ...(page && { phones: page.phones, website: page.website }),
  };
  const isNew = (now: unknown, before: unknown) =>
    Boolean(isString(now) ? now.trim() : now) && !isEqual(readField(now), readField(before));
  return (
    isNew(form.title, opened.title) ||
    isNew(form.text, opened.text) ||
    isNew(form.scheduledDate, opened.scheduledDate) ||
    isNew(form.location?.value, page?.address?.fullAddress ?? opened.location?.value) ||
    Object.entries(form.templateData).some(([name, value]) => isNew(value, given[name]))
  );
}

type Written = {
  form: PostEditorForm;
  postData: EditedPost;
  attachedMedia: readonly EditorMediaItem[];
  contextCountryCode?: readonly string[];
};

/** Whether anything of an edited post is no longer as it was. */
export function isPostChanged({ form, postData, ...written }: Written, urlScraping: UrlScrapingState) {
  const isFieldChanged = (['text', 'title', 'postType', 'postSubType', 'scheduledDate', 'rank'] as const).some(
    name => readField(form[name]) !== readField(postData[name]),
  );
  const isListChanged = (now?: readonly string[] | null, before?: readonly string[] | null) =>
    !isArraysContainsTheSameElements(now ?? [], before ?? []);
  return (
    isFieldChanged ||
    form.active !== (postData.active ?? true) ||
    isListChanged(form.tags, postData.tags) ||
    isListChanged(written.contextCountryCode, postData.contextCountryCode) ||
    !isEqual(readFields(form.templateData), readFields(postData.templateData)) ||
    isPlaceChanged(form, postData) ||
    isMediaChanged(written.attachedMedia, postData) ||
    getLinkChange(postData.link, urlScraping, getAttached(written.attachedMedia).length > 0) !== undefined
  );
}
