import { isEmpty, omit } from '@/core/collections';
import { appConfig } from '@/core/config/appConfig';
import { isAndroid } from '@/core/device';
import type { Referrer } from '@/core/records/member';
import { downloadLinks } from '@/core/vocabulary/links';
import { attribution } from '@/platform/attribution/attribution';
import type { LinkParameters, LinkSession } from '@/platform/attribution/types';
import type { StoreAction } from '@/store/actionTypes';
import type { AppThunk } from '@/store/thunk';
import { Logger } from '@/telemetry/log/Logger';

// What led to the install, and the links that the link service opens.

const SESSION_TTL = 20_000;
const ANSWER_TIMEOUT = 6_000;

let subscription: Promise<void> | undefined;
let hasReported = false;
let firstSessionParams: LinkParameters | undefined;

/**
 * Settles with the first report of a session. There is one subscription, so only the first caller's callback hears of
 * sessions: the root view's.
 */
export function branchSubscribePromise(callback?: (session: LinkSession) => void): Promise<void> {
  subscription ??= new Promise(resolve => {
    attribution.init({ sessionTtl: SESSION_TTL, standInUrl: appConfig.standInUrl });
    attribution.subscribe(({ error, params }) => {
      if (!error) hasReported = true;
      callback?.({ error, params });
      if (params?.['+is_first_session']) firstSessionParams ??= params;
      resolve();
    });
  });
  return subscription;
}

async function readFirstReferringParams(): Promise<LinkParameters> {
  if (!hasReported) await branchSubscribePromise();
  const params = await attribution.getFirstReferringParams();
  // On Android the service forgets them now and then.
  return isAndroid && isEmpty(params) && firstSessionParams ? firstSessionParams : params;
}

/** The service may never answer; a failure ends as the time-out does. */
export const getFirstReferringParams = () =>
  new Promise<LinkParameters>(resolve => {
    const timer = setTimeout(() => {
      Logger.debug('Branch getFirstReferringParams timed out');
      resolve({ error: 'timeout' });
    }, ANSWER_TIMEOUT);
    readFirstReferringParams().then(
      params => {
        clearTimeout(timer);
        resolve(params);
      },
      () => {},
    );
  });

/** The link's own data stands in a record of its own; it wins. */
const flatten = (params: LinkParameters): LinkParameters => ({
  ...omit(params, 'data_parsed'),
  ...Object(params.data_parsed),
});

/** The campaign of the link that brought the install, for sign-up and analytics. */
export async function extractBranchLinkData(): Promise<LinkParameters> {
  try {
    const params = await getFirstReferringParams();
    return {
      campaign: params['~campaign'] || 'Organic',
      channel: params['~channel'],
      tags: params['~tags'],
      linkId: params['~id'],
      thirdParty: params.$3p,
      ...flatten(params),
    };
  } catch (err) {
    Logger.error({ message: 'failed to extract branch link data', err });
    return {};
  }
}

const text = (value: unknown) => (value ? String(value) : undefined);

/** Who invited the member, and through which of the app's invitations. */
export function getReferrerInfoFromBranchData(params?: LinkParameters): Referrer | undefined {
  const id = text(params?.rid);
  if (!params || !id) return undefined;
  const referringLink = text(params['~referring_link']) ?? '';
  const linkType = Object.entries(downloadLinks).findLast(([, link]) => referringLink.includes(link))?.[0] ?? 'Unknown';
  return { id, linkType, ...(Boolean(params.refData) && { refData: params.refData }) };
}

export const getReferrerInfo = async () => getReferrerInfoFromBranchData(flatten(await getFirstReferringParams()));

export const getRefferer = (): AppThunk<Promise<void>> => async dispatch => {
  const referrer = await getReferrerInfo();
  if (referrer) dispatch({ type: 'UPDATE_REFERRER', payload: { referrer } });
};

export const appendBranchDataToUser = (linkData: LinkParameters): StoreAction => ({
  type: 'ADD_BRANCH_REFERER_DATA',
  payload: linkData,
});
