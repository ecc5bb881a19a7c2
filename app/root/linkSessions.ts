import { isObject, pickBy } from '@/core/collections';
import { isAndroid } from '@/core/device';
import { createQueue } from '@/core/queue';
import { misc } from '@/core/storage/storedItems';
import { i18n } from '@/i18n/i18n';
import type { LinkParameters, LinkSession } from '@/platform/attribution/types';
import { getRouteFromParams, isUniversalLink } from '@/shell/navigation/linkRoutes';
import { appendBranchDataToUser, extractBranchLinkData } from '@/shell/session/installReferrer';
import { addAnalyticsPushToken } from '@/shell/session/pushStatus';
import { getStore } from '@/store/publishedStore';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { handleUrlOnce, openLinkRoute } from './openedLinks';

/** The service's own fields begin with a sign ("+clicked_branch_link", "~campaign"). Screens take texts. */
const readLinkParams = (params: LinkParameters) =>
  Object.fromEntries(
    Object.entries(pickBy(params, (value, name) => /^\w/.test(name) && value != null && !isObject(value))).map(
      ([name, value]) => [name, String(value)],
    ),
  );

let lastClick: unknown;

/** A return to the app may report the last link once more; each click has a time of its own. */
function followClick(params: LinkParameters) {
  const click = params['+click_timestamp'];
  if (click !== undefined && click === lastClick) return;
  lastClick = click;
  openLinkRoute(getRouteFromParams(readLinkParams(params)));
}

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
  else if (params['+clicked_branch_link'] && !otherLink) followClick(params);
  else if (typeof otherLink === 'string' && isUniversalLink(otherLink)) handleUrlOnce(otherLink);

  const linkData = await extractBranchLinkData();
  getStore().dispatch(appendBranchDataToUser(linkData));
  // A device that can't tell whether this is its first session has reported it.
  await conditionallySendInstallEvent(linkData).catch(() => {});
}
