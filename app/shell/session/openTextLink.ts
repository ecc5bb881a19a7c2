import { appConfig } from '@/core/config/appConfig';
import { prefixWebsite } from '@/core/text/urls';
import { screenNames, screenNamesByEntityType } from '@/core/vocabulary/routes';
import { attribution } from '@/platform/attribution/attribution';
import { systemLinks } from '@/platform/systemLinks/systemLinks';
import { Logger } from '@/telemetry/log/Logger';

import { followedLinks } from './followedLinks';
import { call, isIosAndItunesLink, mailto } from './linkUtils';
import { toScreenParams } from '../navigation/linkParams';
import { getRouteFromUniversalLink } from '../navigation/linkRoutes';
import { navigationService } from '../navigation/navigationService';

/** "https://site.example/x", and "site.example/x" as members write it. */
const webAddress = /^(https?:\/\/|[\w-]+(\.[\w-]+)+([:/?#]|$))/i;

const readUrl = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

/** Whether a link leads to a page below an address of ours, at its host or at one below that. */
function isBelow(link: string, address: string) {
  const [target, own] = [webAddress.test(link) ? readUrl(prefixWebsite(link)) : undefined, readUrl(address)];
  if (!target || !own) return false;
  return `.${target.host}`.endsWith(`.${own.host}`) && target.pathname.startsWith(own.pathname);
}

/** A page of our web site opens in the app; any that the app lacks is home. */
function openOwnPage(link: string) {
  const { screenName, params } = getRouteFromUniversalLink(prefixWebsite(link)) ?? home;
  navigationService.openAnyRoute(
    screenName,
    toScreenParams(params),
    screenName === home.screenName ? { noPush: true } : {},
  );
}

/** The link service tells of it in a moment; each press counts. */
function openInvitation(link: string) {
  followedLinks.delete(link);
  attribution.openLink(link);
}

const home = { screenName: screenNames.HomeTab, params: {} };

/** Follows a link that stands in a text: an address, or an entity as "type:id". */
export function openTextLink(link: string): void {
  const [scheme = '', target = ''] = link.split(/[:?]/);
  if (isIosAndItunesLink(link)) void systemLinks.open(link);
  else if (isBelow(link, appConfig.invitationUrl)) openInvitation(link);
  else if (scheme === 'mailto') void mailto(target);
  else if (isBelow(link, appConfig.web.url)) openOwnPage(link);
  else if (scheme === 'tel') void call(target);
  else if (webAddress.test(link)) navigationService.navigate(screenNames.WebView, { url: prefixWebsite(link) });
  else if (screenNamesByEntityType[scheme] && target) {
    navigationService.navigateToEntity({ entityType: scheme, params: toScreenParams({ entityId: target }) });
  } else Logger.info({ message: 'A link in a text leads nowhere', link });
}
