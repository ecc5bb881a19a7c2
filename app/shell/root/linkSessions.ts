import { isObject, pickBy } from '@/core/collections';
import { isAndroid } from '@/core/device';
import { createQueue } from '@/core/queue';
import { misc } from '@/core/storage/storedItems';
import { i18n } from '@/i18n/i18n';
import type { LinkParameters, LinkSession } from '@/platform/attribution/types';
import { appendBranchDataToUser, extractBranchLinkData } from '@/shell/session/installReferrer';
import { addAnalyticsPushToken } from '@/shell/session/pushStatus';
import { getStore } from '@/store/publishedStore';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { handleUrl, openLinkRoute } from './openedLinks';
import { getRouteFromParams, isUniversalLink } from '../navigation/linkRoutes';

/** The service's own fields begin with a sign ("+clicked_branch_link", "~campaign"). Screens take texts. */
const readLinkParams = (params: LinkParameters) =>
  Object.fromEntries(
    Object.entries(pickBy(params, (value, name) => /^\w/.test(name) && value != null && !isObject(value))).map(
      ([name, value]) => [name, String(value)],
    ),
  );

const inTurn = createQueue();

/** In the first session after the install only, however many links open in it. */
const conditionallySendInstallEvent = (linkData: LinkParameters) =>
  inTurn(async () => {
    if (!(await misc.isFirstSession())) return;
    await misc.updateHasOpened();
    if (linkData.language) i18n.changeLocalization({ locale: String(linkData.language) });
    Logger.info({ event: 'Vardum Install', data: [linkData] });
    analytics.lifecycleEvents.appInstall(linkData).dispatch();
    if (isAndroid) void getStore().dispatch(addAnalyticsPushToken(true));
  });

/** The link service reports a session at each start, and for each of its links that is opened. */
export async function handleBranchSubscribe({ error, params = {} }: LinkSession) {
  const otherLink = params['+non_branch_link'];
  if (error) Logger.error(`The link was not handled: ${error}`);
  else if (params['+clicked_branch_link'] && !otherLink) openLinkRoute(getRouteFromParams(readLinkParams(params)));
  else if (typeof otherLink === 'string' && isUniversalLink(otherLink)) handleUrl(otherLink);

  const linkData = await extractBranchLinkData();
  getStore().dispatch(appendBranchDataToUser(linkData));
  // A device that can't tell whether this is its first session has reported it.
  await conditionallySendInstallEvent(linkData).catch(() => {});
}
