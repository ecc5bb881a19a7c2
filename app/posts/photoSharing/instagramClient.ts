import { create } from 'axios';

import { appConfig } from '@/core/config/appConfig';
import type { MediaRecord } from '@/core/records/common';
import { medias } from '@/core/storage/storedItems';
import { getQueriesFromUrl } from '@/core/text/urls';
import { mediaTypes, videoStatus } from '@/core/vocabulary/media';
import { screenNames } from '@/core/vocabulary/routes';
import { getDigest } from '@/platform/digest/digest';
import { navigationService } from '@/shell/navigation/navigationService';
import { hidePost, updatePostMediaGallery } from '@/store/actions/postActions';
import { deleteInstagramToken, setInstagramToken } from '@/store/actions/profileActions';
import { SignedOutError, watchMember } from '@/store/session';
import type { AppThunk } from '@/store/thunk';
import { analytics } from '@/telemetry/analytics';

const { clientId, basicUrl, graphUrl, redirectUrl, scope } = appConfig.providers.instagram;

/** The service mustn't be sent the member's session, nor logs the access tokens in its addresses. */
export const photoService = create({ baseURL: graphUrl, timeout: 15000 });

const createState = () => Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte.toString(16)).join('');

const getHost = (address: string) => /^https?:\/\/([^/:?#@]+)/i.exec(address)?.[1] ?? '';

/** The service's pages lie on several hosts of one domain. */
const isOfService = (address: string) => {
  const domain = getHost(basicUrl).split('.').slice(-2).join('.');
  return `.${getHost(address)}`.endsWith(`.${domain}`);
};

/** The service says that the member agrees by an address which holds our return address and, in that, a code. */
function readCode(address: string, state: string) {
  const returnAddress = isOfService(address) ? getQueriesFromUrl(address).u : undefined;
  if (!returnAddress?.startsWith(redirectUrl)) return undefined;
  const answer = getQueriesFromUrl(returnAddress);
  // Another one's page could hand over a code that connects the member with a stranger's account.
  return answer.state === state ? answer.code : undefined;
}

/** Opens the page on which the member lets the app see the pictures of an account. */
export const connect = (): AppThunk => dispatch => {
  const state = createState();
  const address =
    `${basicUrl}/oauth/authorize/?client_id=${clientId}&scope=${scope.join()}` +
    `&redirect_uri=${redirectUrl}&response_type=code&state=${state}`;
  let isAnswered = false;
  const onUrlChange = (visited: string) => {
    const code = isAnswered ? undefined : readCode(visited, state);
    if (!code) return;
    isAnswered = true;
    navigationService.goBack();
    // A refusal has been reported; the invitation to connect stays.
    dispatch(setInstagramToken({ code })).catch(() => {});
    analytics.actionEvents.connectToInstagram().dispatch();
  };
  navigationService.navigate(screenNames.WebView, { url: address, isPrivate: true, onUrlChange });
};

export const disconnect =
  (token: string): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(deleteInstagramToken());
    await medias.removeInstagramGalleryFromCache(await getDigest(token));
  };

type SentMedia = { id: string; media_type: string; media_url: string; thumbnail_url?: string };

const fields = ['id', 'media_type', 'media_url', 'owner', 'timestamp', 'thumbnail_url'].join();

/** Albums are left out: they have no picture of their own. */
const toMedia = ({ id, media_type, media_url: url, thumbnail_url: thumbnail }: SentMedia): MediaRecord[] => {
  const type = media_type.toLowerCase();
  if (type === mediaTypes.IMAGE) return [{ id, url, type, thumbnail }];
  if (type === mediaTypes.VIDEO) return [{ id, url, type, thumbnail, videoStatus: videoStatus.ENCODING_COMPLETED }];
  return [];
};

const fetchGallery =
  (token: string): AppThunk<Promise<MediaRecord[]>> =>
  async (_dispatch, getState) => {
    const hasSignedOut = watchMember(getState);
    const key = await getDigest(token);
    const cached = (await medias.getInstagramGalleries())[key];
    if (cached && !(await medias.shouldRevokeGallery(key))) return cached.gallery;

    const answer = await photoService.get<{ data: SentMedia[] }>('/me/media', {
      params: { fields, access_token: token },
    });
    if (hasSignedOut()) throw new SignedOutError();
    const sent = answer.data.data;
    const gallery = sent.flatMap(toMedia);
    if (sent.length > 0) void medias.addInstagramGalleryToCache({ key, gallery });
    return gallery;
  };

/** Whose account it is, as the service tells. */
export type AccountRecord = { id: string; username?: string };

/** Gives an empty list after a failure: a gallery is worth seeing without its owner's name. */
export const getUserInfo = async (token: string): Promise<AccountRecord | never[]> => {
  try {
    const answer = await photoService.get<{ data: AccountRecord }>('/me', { params: { access_token: token } });
    return answer.data.data;
  } catch {
    return [];
  }
};

export type AccountGallery = { gallery: MediaRecord[]; user?: AccountRecord | never[] };

type GalleryRequest = {
  token: string;
  /** The post that tells of the account takes its gallery, and goes when there is none to see. */
  postId?: string;
  withUserInfo?: boolean;
  onLoading?: () => void;
  onSuccess?: (shown: AccountGallery) => void;
  onError?: (error: unknown) => void;
};

/** Loads the pictures and videos of an account. A failure comes to `onError` alone. */
export const getGallery =
  ({ token, postId, withUserInfo, onLoading, onSuccess, onError }: GalleryRequest): AppThunk<Promise<void>> =>
  dispatch => {
    const answers = Promise.all([dispatch(fetchGallery(token)), withUserInfo ? getUserInfo(token) : undefined]);
    onLoading?.();
    return answers.then(
      ([gallery, user]) => {
        if (postId) dispatch(updatePostMediaGallery({ postId, mediaGallery: gallery }));
        if (postId && !gallery.length) dispatch(hidePost(postId));
        onSuccess?.({ gallery, user });
      },
      (error: unknown) => {
        if (postId && !(error instanceof SignedOutError)) dispatch(hidePost(postId));
        onError?.(error);
      },
    );
  };
