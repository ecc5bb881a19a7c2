import { isNil, isString, omitBy } from '@/core/collections';
import { isBoundlessEnabled } from '@/core/communityFeatures';
import { getDaysDifference } from '@/core/dates/calendar';
import { getDateInEnglish } from '@/core/dates/dateNames';
import type { TemplateData as SentTemplateData } from '@/core/records/post';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import type { NewPost, PostAnalyticsData } from '@/store/actions/postPageActions';
import type { CommandParams } from '@/store/requests/apiCommand';
import type { StoreState } from '@/store/state';

import type { PostEditorParams } from './editorParams';
import { getTextWithMentions } from './sentText';
import type { EditedPost, EditorMediaItem, PostEditorForm, PostToOption, Publisher, TemplateData } from '../contract';
import { getLinkChange } from '../linkChange';
import { getHosted, isMediaChanged, isPlaceChanged } from '../postChanges';
import { publisherKind } from '../postTo/postToValues';
import { isAdvert } from '../postTypeRules';
import { getShownDetails, getShownMedia } from '../types/shownFields';

/** All that is known of the post when the member sends it. */
export type WrittenPost = {
  params: PostEditorParams;
  form: PostEditorForm;
  postData: EditedPost;
  attachedMedia: readonly EditorMediaItem[];
  publishAs?: Publisher | null;
  postIn: PostToOption;
  contextCountryCode?: string[];
};

/** A deal's price may have a fraction; the others are whole, as the server keeps them. */
function readPrice(price: string, postType?: string) {
  const number = postType === postTypes.DEAL ? Number.parseFloat(price) : Number.parseInt(price, 10);
  return Number.isNaN(number) ? null : number;
}

const withPrice = (templateData: TemplateData, postType?: string): TemplateData =>
  isString(templateData.price) ? { ...templateData, price: readPrice(templateData.price, postType) } : templateData;

/** The answer to a question that the whole nationality group was asked goes to all of it. */
function getContext({ params, form, postIn }: WrittenPost, { auth }: StoreState) {
  if (params.postData?.activation?.isNational && !isAdvert(form.postType))
    return { contextType: entityTypes.NATIONALITY_GROUP, contextId: auth.user?.nationalityGroup?.id };
  const contextId = params.contextId ?? postIn.id;
  return {
    contextType: params.contextType ?? postIn.entityType,
    contextId: isNil(contextId) ? undefined : String(contextId),
  };
}

function getAnswered({ postData }: PostEditorParams) {
  if (!postData?.activation) return {};
  const { activationSubType, activationType } = postData.activation;
  return { activationId: postData.activationId, activationSubType, activationType };
}

export function buildNewPost(written: WrittenPost, state: StoreState): NewPost {
  const { params, form, publishAs } = written;
  const { postType, postSubType } = form;
  const media = getHosted(getShownMedia(written.attachedMedia, postType));
  const isDeal = postType === postTypes.DEAL;
  const isShare = postType === postTypes.SHARE;
  const scrapedUrlId = form.scrapedUrlId ?? state.urlScraping.data?.scrapedUrlId ?? null;
  const nationalityGroup = state.auth.user?.nationalityGroup;
  const countries = isBoundlessEnabled(nationalityGroup) ? written.contextCountryCode : undefined;
  return {
    ...getContext(written, state),
    text: getTextWithMentions(state, form),
    postType,
    mediaGallery: media.map(({ url, extraInfo }) => ({ mediaUrl: url, extraInfo })),
    title: form.title,
    isAddressGooglePlaceId: form.isAddressGooglePlaceId,
    locationId: form.location?.googlePlaceId ?? null,
    tags: form.tags,
    pageId: form.pageId,
    templateData: withPrice({ ...getShownDetails(form), ...params.templateData, ...getAnswered(params) }, postType),
    scrapedUrlId: media.length > 0 && postType !== postTypes.RECOMMENDATION ? null : scrapedUrlId,
    sharedEntityType: isShare ? params.sharedEntityType : null,
    sharedEntityId: isShare ? params.sharedEntity?.id : null,
    publisherId: publishAs?.id,
    publisherType: publisherKind(publishAs),
    scheduledDate: form.scheduledDate,
    contextCountryCode: isDeal ? [] : countries,
    ...(postSubType && { postSubType }),
    ...(isDeal && { nationalityGroupId: nationalityGroup?.id }),
  };
}

function describeDeal({ title, templateData, scheduledDate, page }: PostEditorForm): PostAnalyticsData['dealPostData'] {
  const deal: SentTemplateData = templateData;
  const { redeemType, offer, price, startTime, endTime, isVardumExclusive } = deal;
  return {
    title: title ?? undefined,
    redeemType,
    directLink: offer?.directLink,
    isVardumExclusive,
    startTime: getDateInEnglish(startTime, dateAndTimeFormats.dayMonthYear),
    endTime: getDateInEnglish(endTime, dateAndTimeFormats.dayMonthYear),
    duration: startTime && endTime ? getDaysDifference(startTime, endTime) : undefined,
    offerType: offer?.type,
    oldPrice: price,
    price: offer?.value,
    couponCode: Boolean(offer?.couponCode),
    scheduledDate,
    page: page ?? undefined,
  };
}

/** What statistics learn of a new post beside the post itself. */
export function describeNewPost(written: WrittenPost, state: StoreState): PostAnalyticsData {
  const { params, form, publishAs, postIn } = written;
  const { activation, headerText } = params.postData ?? {};
  return {
    postCreatorId: params.actorId ?? publishAs?.id,
    postCreatorName: params.actorName ?? publishAs?.name,
    contextName: params.contextName ?? postIn.name ?? publishAs?.name,
    numberOfChars: form.text?.length ?? 0,
    mentions: state.mentions.mentionsList,
    tags: form.tags ?? undefined,
    ...(form.postType === postTypes.DEAL && { dealPostData: describeDeal(form) }),
    ...(activation && {
      activationPostData: { question: headerText, answer: getTextWithMentions(state, form) ?? undefined },
      isPassive: true,
      activationType: activation.activationType,
      activationSubType: activation.activationSubType,
    }),
  };
}

/** What has changed, and the few fields that the server wants every time. A field that isn't named stays as it was. */
export function buildPostEdit(written: WrittenPost, state: StoreState): CommandParams<'posts.edit'> {
  const { form, postData: before, contextCountryCode, attachedMedia } = written;
  const isSameType = form.postType === before.postType;
  const isSameKind = isSameType && form.postSubType === before.postSubType;
  const media = getHosted(isSameType ? attachedMedia : getShownMedia(attachedMedia, form.postType));
  const text = getTextWithMentions(state, form);
  const hadMedia = Boolean(before.mediaGallery?.length);
  const hasMedia = media.length > 0;
  const isLinkReplaced = (hadMedia || hasMedia) && Boolean(form.scrapedUrlId || before.link);
  const placeId = form.googlePlaceId ?? form.location?.googlePlaceId;
  const isDeal = form.postType === postTypes.DEAL;
  const isPictureElsewhere = Boolean(form.scrapedUrlId || form.pageId || form.googlePlaceId);
  const changes: Omit<CommandParams<'posts.edit'>, 'postId'> = {
    mediaGallery: isMediaChanged(media, before)
      ? media.map(({ url, id, extraInfo }) => ({ mediaUrl: url, id, extraInfo }))
      : isPictureElsewhere && !hadMedia
        ? null
        : undefined,
    title: form.title === before.title ? undefined : form.title,
    text: text === before.text ? undefined : text,
    scrapedUrlId: isLinkReplaced
      ? null
      : (form.scrapedUrlId ?? getLinkChange(before.link, state.urlScraping, hasMedia)),
    postSubType: form.postSubType === before.postSubType ? undefined : (form.postSubType ?? null),
    locationId: isPlaceChanged(form, before) ? (placeId ?? null) : undefined,
    tags: form.tags === before.tags ? undefined : form.tags,
    pageId: form.pageId,
    templateData: withPrice(getShownDetails(form, isSameKind ? before.templateData : undefined), form.postType),
    scheduledDate: form.scheduledDate,
    active: form.active,
    translatedLanguage: before.translatedLanguage ?? null,
    contextCountryCode: isDeal ? [] : contextCountryCode === before.contextCountryCode ? undefined : contextCountryCode,
  };
  return {
    postId: before.id ?? '',
    postType: form.postType,
    isScheduled: Boolean(before.scheduledDate),
    ...omitBy(changes, value => value === undefined),
  };
}
