import { isArraysContainsTheSameElements, isEqual, isNumber, mapValues, pickBy } from '@/core/collections';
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
    getLinkChange(postData.link, urlScraping) !== undefined
  );
}
