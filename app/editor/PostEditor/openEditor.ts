import {
  enrichInputTextWithMentionsList,
  enrichTextWithQuillMentions,
} from '@/components/shared/mentions/mentionUtils';
import { compact, isNumber } from '@/core/collections';
import { isBoundlessEnabled } from '@/core/communityFeatures';
import type { Mention } from '@/core/records/search';
import { keepTyped } from '@/core/text/richTextTags';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { editModes, type EditMode } from '@/core/vocabulary/interface';
import type { StoreState } from '@/store/state';
import type { AppThunk } from '@/store/thunk';

import { attachOnline } from './attachOnline';
import { readStart, type PostEditorParams } from './editorParams';
import type { EditedPost, EditorMediaItem, PostEditorForm, PostToOption, Publisher } from '../contract';
import { communityPostIn, defaultPostIn, nationalityPostIn } from '../postTo/postToValues';
import { isForEveryCountry, selectWithRichText } from '../postTypeRules';

/** With what the editor opens. */
export type OpenedEditor = {
  mode: EditMode;
  form: PostEditorForm;
  /** What an edit is compared with. */
  postData: EditedPost;
  attachedMedia: EditorMediaItem[];
  publishAs?: Publisher;
  postIn: PostToOption;
  contextCountryCode?: string[];
  /** Of the text, when it is a plain one. */
  mentions: Mention[];
  isPickerHidden: boolean;
  /** The post has more pictures than came with it. */
  isGalleryPartial: boolean;
};

/** The signed-in member as who publishes. */
export function ownHookedEntity({ auth }: StoreState): Publisher {
  const { id, name, media, themeColor, roles, community } = auth.user ?? {};
  return {
    id,
    name,
    media,
    themeColor,
    roles,
    community: community ?? undefined,
    entityType: entityTypes.USER,
  };
}

/** Where the caller wants the post to go. Friends and followers are nobody's context. */
function readContext(params: PostEditorParams): PostToOption {
  const entityType = params.contextType ?? params.contextEntityType;
  if (!entityType || entityType === entityTypes.USER) return {};
  const id = params.contextId ?? params.contextEntityId;
  return { id, name: params.contextName ?? params.contextEntityName, entityType };
}

function readAudience({ postData, mode }: PostEditorParams, { auth }: StoreState): PostToOption {
  if (!postData?.isStory) return {};
  const { community, nationalityGroup } = auth.user ?? {};
  const { communityId } = postData;
  if (mode !== editModes.EDIT || !communityId) return nationalityPostIn(nationalityGroup);
  // Another community's story stays there.
  return communityPostIn({ id: communityId, name: communityId === community?.id ? community.name : undefined });
}

/** Who sees a post that nobody has limited: those from the member's own country. */
function readCountries(params: PostEditorParams, { auth }: StoreState): string[] | undefined {
  if (!isBoundlessEnabled(auth.user?.nationalityGroup)) return undefined;
  if (isForEveryCountry(params.postType)) return [];
  const own = auth.user?.journey?.originCountry?.countryCode;
  const codes = params.contextCountryCode ?? params.postData?.contextCountryCode ?? compact([own]);
  return codes.map(String);
}

function readMedia(params: PostEditorParams) {
  const single = readStart(params, 'media');
  return attachOnline(compact(readStart(params, 'mediaGallery') ?? [single].flat()));
}

/** A stored text as its field shows it. */
function readText(params: PostEditorParams, state: StoreState, postType?: string) {
  const text = readStart(params, 'text') ?? readStart(params, 'description');
  const mentions = readStart(params, 'mentions');
  if (params.mode !== editModes.EDIT || !text) return { text, mentionsList: [] };
  return selectWithRichText(state, postType)
    ? { text: enrichTextWithQuillMentions({ text: keepTyped(text), mentions }), mentionsList: [] }
    : enrichInputTextWithMentionsList({ text, mentions: mentions ?? [] });
}

function readLocation(params: PostEditorParams) {
  const location = readStart(params, 'location');
  return location && { value: location.fullAddress, googlePlaceId: readStart(params, 'googlePlaceId') ?? undefined };
}

const asText = (value: unknown) => (isNumber(value) ? String(value) : value);

/** Fields hold texts. */
function readTemplateData(params: PostEditorParams, isList: boolean) {
  if (isList) return { collaborative: params.postData?.collaborative };
  const templateData = { ...readStart(params, 'templateData') };
  if ('price' in templateData) templateData.price = asText(templateData.price);
  return templateData;
}

function readOpening(given: PostEditorParams, state: StoreState): OpenedEditor {
  // Only what has an id can be edited.
  const mode = given.mode === editModes.EDIT && given.postData?.id ? editModes.EDIT : editModes.CREATE;
  const params = { ...given, mode };
  const isEdited = mode === editModes.EDIT;
  const isList = isEdited && params.type === entityTypes.LIST && !params.postData?.isStory;
  const postType = isList ? entityTypes.LIST : readStart(params, 'postType');

  const attachedMedia = readMedia(params);
  const { text, mentionsList } = readText(params, state, postType);
  const tags = readStart(params, 'tags');
  const rank = readStart(params, 'rank');
  const { payload, ...post } = params.postData ?? {};
  const contextCountryCode = readCountries(params, state);
  const form: PostEditorForm = {
    postType,
    postSubType: readStart(params, 'postSubType'),
    title: readStart(params, 'title') ?? readStart(params, 'name'),
    text,
    location: readLocation(params),
    tags: typeof tags === 'string' ? [tags] : tags,
    templateData: readTemplateData(params, isList),
    mediaUrl: readStart(params, 'mediaUrl') ?? attachedMedia[0]?.url,
    scheduledDate: readStart(params, 'scheduledDate'),
    active: params.payload?.active ?? payload?.active ?? true,
    viewType: readStart(params, 'viewType'),
    rank: isNumber(rank) ? String(rank) : (rank ?? undefined),
    pageId: readStart(params, 'pageId'),
  };

  const chosen =
    readStart(params, 'publishAs') ?? (isEdited ? (params.postData?.actor ?? params.postData?.creator) : undefined);
  const publishAs = chosen?.id || isEdited || postType === postTypes.DEAL ? chosen : ownHookedEntity(state);
  const context = readContext(params);
  const postIn = context.id ? context : readAudience(params, state);
  const nationalityGroupId = state.auth.user?.nationalityGroup?.id;

  return {
    mode,
    form,
    postData: {
      ...post,
      ...payload,
      text: form.text,
      mentions: readStart(params, 'mentions'),
      tags: form.tags ?? undefined,
      scheduledDate: form.scheduledDate,
      contextCountryCode,
    },
    attachedMedia,
    publishAs,
    postIn: postIn.id ? postIn : defaultPostIn({ ...publishAs, nationalityGroupId }),
    contextCountryCode,
    mentions: mentionsList,
    isPickerHidden: Boolean(postType || params.isPickerHidden || isEdited || readStart(params, 'activation')),
    isGalleryPartial: isEdited && (readStart(params, 'totalMediaItems') ?? 0) > attachedMedia.length,
  };
}

/** Takes from the route and the signed-in member all that the editor begins with. */
export const openEditor =
  (params: PostEditorParams): AppThunk<OpenedEditor> =>
  (_, getState) =>
    readOpening(params, getState());
