import { delayInMilliseconds } from '@/core/values';
import { mediaSourceTypes, mediaTypes, type MediaSourceType, type MediaType } from '@/core/vocabulary/media';
import { i18n } from '@/i18n/i18n';
import { mediaPicker } from '@/platform/mediaPicker/mediaPicker';
import { mediaPickerErrors } from '@/platform/mediaPicker/types';
import { socialNetwork } from '@/platform/socialNetwork/socialNetwork';
import { openActionSheet, showOutsourceMediaPickerModal } from '@/store/actions/generalActions';
import { ErrorModal } from '@/store/ErrorModal';
import type { StockPhoto } from '@/store/overlays';
import { getStore } from '@/store/publishedStore';
import { apiQuery } from '@/store/requests/apiQuery';
import type { StoreState } from '@/store/state';
import { analytics } from '@/telemetry/analytics';

import { facebookLogin } from './facebookLogin';
import { getActionSheetDefinitions } from './mediaSourceSheet';
import { getFileName, toPickedMedia, type PickedMedia } from './pickedMedia';

/** Nothing when the member cancels or hasn't let the app in. A list when several files may be chosen. */
export type Pick = PickedMedia | PickedMedia[] | undefined;

type Source = {
  mediaType: MediaType;
  /** Who asks, for the statistics. */
  entityType?: string;
};

type GalleryOptions = { multiple?: boolean; maxFiles?: number };

type Request = Source & {
  /** For the gallery alone. */
  options?: GalleryOptions;
  withFacebook?: boolean;
  withUnsplash?: boolean;
  postType?: string;
  /** Adds a row that removes the present picture. */
  onDelete?: () => void;
};

const DEFAULT_MAX_FILES = 5;

/** The system shows one thing at a time: the sheet must have gone before the device's own screen comes. */
const SHEET_CLOSING = 1000;

/** Larger ones would take long to send, and nobody sees more. */
const limits = { maxWidth: 2048, maxHeight: 2048, quality: 0.8 };

const kinds = { [mediaTypes.IMAGE]: 'photo', [mediaTypes.VIDEO]: 'video' } as const;

const tellPicked = (source: MediaSourceType, { mediaType, entityType }: Source, imageUrl?: string) =>
  analytics.actionEvents.uploadMedia({ type: mediaType, source, imageUrl, componentName: entityType }).dispatch();

/** The texts that say what the app may not use. To take a picture, older Android phones want the library too. */
const refusals = new Map<string | undefined, string>([
  [mediaPickerErrors.NO_CAMERA, 'camera_body'],
  [mediaPickerErrors.NO_LIBRARY, 'body'],
]);

function settleEndings(error: { code?: string }): undefined {
  if (error.code === mediaPickerErrors.CANCELLED) return;
  const explanation = refusals.get(error.code);
  if (!explanation) throw error;
  const [title, body, button] = ['header', explanation, 'button'].map(part =>
    i18n.t(`image_picker.permission_error.${part}`),
  );
  ErrorModal.showAlert(title, body, button);
}

async function openPicker({
  mediaType,
  options = {},
  entityType,
}: Source & { options?: GalleryOptions }): Promise<Pick> {
  const { maxFiles = DEFAULT_MAX_FILES, multiple = (options.maxFiles ?? 1) > 1 } = options;
  const files = await mediaPicker
    .openGallery({
      kind: kinds[mediaType],
      maxFiles: multiple ? maxFiles : 1,
      ...limits,
      albums: ['RecentlyAdded', 'Favorites', 'UserLibrary'],
    })
    .catch(settleEndings);
  const [first, ...others] = files?.map(file => toPickedMedia(file, mediaType)) ?? [];
  if (!first || !multiple) return first;
  tellPicked(mediaSourceTypes.GALLERY, { mediaType, entityType });
  return [first, ...others];
}

async function openCamera({ mediaType, entityType }: Source): Promise<PickedMedia | undefined> {
  const file = await mediaPicker
    .openCamera({ kind: kinds[mediaType], width: 300, height: 400, ...limits })
    .catch(settleEndings);
  if (!file) return undefined;
  tellPicked(mediaSourceTypes.CAMERA, { mediaType, entityType });
  return toPickedMedia(file, mediaType);
}

/** The member's profile picture there. */
async function getFacebookImage({ mediaType, entityType }: Source): Promise<PickedMedia | undefined> {
  const { isCancelled } = await facebookLogin();
  if (isCancelled) return undefined;
  const accessToken = await socialNetwork.getAccessToken();
  const { data } = await getStore().dispatch(
    apiQuery({ query: { domain: 'auth', key: 'getFacebookProfileImage', params: { accessToken } } }),
  );
  const { url } = data.data;
  tellPicked(mediaSourceTypes.FACEBOOK, { mediaType, entityType }, url);
  return { remoteUri: url, fileName: getFileName(url), mediaType };
}

/** Resolves as soon as the state is no longer so: closed by its own controls, by the back button, or by a sign-out. */
const waitWhile = (holds: (state: StoreState) => boolean) =>
  new Promise<void>(resolve => {
    const { getState, subscribe } = getStore();
    const stop = subscribe(() => {
      if (holds(getState())) return;
      stop();
      resolve();
    });
  });

/** Lets the member choose in the app's own window of stock photos. */
async function getOutsourceMediaImage({
  source,
  entityType,
}: {
  source: string;
  entityType?: string;
}): Promise<PickedMedia | undefined> {
  let picked: PickedMedia | undefined;
  const onMediaSelect = ({ thumbnailUri, mediaUrl, extraInfo }: StockPhoto) => {
    picked = { thumbnailUri, remoteUri: mediaUrl, mediaType: mediaTypes.IMAGE, extraInfo };
  };
  getStore().dispatch(showOutsourceMediaPickerModal({ source, entityType, onMediaSelect }));
  await waitWhile(({ general }) => general.mediaModal?.onMediaSelect === onMediaSelect);
  return picked;
}

/** Asks for the source first. Settles once, however the member leaves. */
async function show({ options, ...request }: Request): Promise<Pick> {
  const { mediaType, entityType } = request;
  const source = { mediaType, entityType };
  let open: (() => Promise<Pick>) | undefined;
  const choose = (openSource: () => Promise<Pick>) => () => {
    open = openSource;
  };
  const afterSheet = (openSource: () => Promise<Pick>) =>
    choose(async () => {
      await delayInMilliseconds(SHEET_CLOSING);
      return openSource();
    });

  const sheet = getActionSheetDefinitions({
    ...request,
    onPickerChosen: afterSheet(() => openPicker({ ...source, options })),
    onCameraChosen: afterSheet(() => openCamera(source)),
    onFacebookChosen: afterSheet(() => getFacebookImage(source)),
    onUnsplashChosen: choose(() => getOutsourceMediaImage({ source: mediaSourceTypes.UNSPLASH, entityType })),
  });
  getStore().dispatch(openActionSheet(sheet));
  await waitWhile(({ general }) => general.actionSheet === sheet);
  return open?.();
}

/** Where every picture and video of a member comes from: the gallery, the camera, or online. */
export const NativeMediaPicker = {
  show,
  getActionSheetDefinitions,
  openPicker,
  openCamera,
  getFacebookImage,
  getOutsourceMediaImage,
};
