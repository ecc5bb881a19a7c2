import { singular } from 'pluralize';

import { appConfig } from '@/core/config/appConfig';
import { getQueriesFromUrl, prefixWebsite } from '@/core/text/urls';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import {
  entityTypeBySlug,
  postTypeBySlug,
  screenNames,
  screenNamesByEntityType,
  screenNamesTabByEntityType,
  webDomainRoutes,
} from '@/core/vocabulary/routes';
import { attribution } from '@/platform/attribution/attribution';
import { systemLinks } from '@/platform/systemLinks/systemLinks';
import { Logger } from '@/telemetry/log/Logger';

import { call, isIosAndItunesLink, mailto } from './linkUtils';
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

function findPage(slug: string, entityId?: string) {
  const entityType = entityTypeBySlug[slug] ?? singular(slug);
  if (entityId) return { screenName: screenNamesByEntityType[entityType] };
  const postType = postTypeBySlug[slug];
  const isGuides = entityType === entityTypes.POST && postType === postTypes.GUIDE;
  return { screenName: isGuides ? screenNames.PostListsView : screenNamesTabByEntityType[entityType], postType };
}

/** A page of our web site: ".../groups/name-of-the-group-ID" is one entity, ".../groups/" all of them. */
function openOwnPage(link: string) {
  const [slug = '', name = ''] = link
    .replace(/[?#].*/s, '')
    .split('/')
    .slice(-2);
  const { postSubType, tags } = getQueriesFromUrl(link);
  const entityId = name.split('-').at(-1) || undefined;
  const { screenName, ...params } = slug === webDomainRoutes.FEED ? {} : findPage(slug, entityId);
  navigationService.navigate(
    screenName ?? screenNames.HomeTab,
    { postSubType, tags, entityId, ...params },
    screenName ? {} : { noPush: true },
  );
}

/** Follows a link that stands in a text: an address, or an entity as "type:id". */
export function openTextLink(link: string): void {
  const [scheme = '', target = ''] = link.split(/[:?]/);
  if (isIosAndItunesLink(link)) void systemLinks.open(link);
  else if (isBelow(link, appConfig.invitationUrl)) attribution.openLink(link);
  else if (scheme === 'mailto') void mailto(target);
  else if (isBelow(link, appConfig.web.url)) openOwnPage(link);
  else if (scheme === 'tel') void call(target);
  else if (webAddress.test(link)) navigationService.navigate(screenNames.WebView, { url: prefixWebsite(link) });
  else if (screenNamesByEntityType[scheme] && target) {
    navigationService.navigateToEntity({ entityType: scheme, params: { entityId: target } });
  } else Logger.info({ message: 'A link in a text leads nowhere', link });
}
