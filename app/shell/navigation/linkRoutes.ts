import { singular } from 'pluralize';

import { appConfig } from '@/core/config/appConfig';
import { getQueriesFromUrl } from '@/core/text/urls';
import { postTypes } from '@/core/vocabulary/content';
import {
  entityTypeBySlug,
  postTypeBySlug,
  screenNamesAliases,
  screenNamesAliasesParams,
  screenNamesByUniversalLinks,
  webDomainRoutes,
} from '@/core/vocabulary/links';
import { screenNames, screenNamesTabByEntityType } from '@/core/vocabulary/routes';

/** Where a link leads. Its params are texts, whoever wrote the link. */
export type LinkRoute = { screenName: string; params: Record<string, unknown> };

const ownLink = /^(?:vardum:)?\/\/|^(?!\w+:)/i;

const universalLinkHosts = new Set(appConfig.linkHosts.map(host => host.toLowerCase()));

export function isUniversalLink(url = ''): boolean {
  const host = /^https?:\/\/([^/?#]*)/i.exec(url)?.[1];
  return host !== undefined && universalLinkHosts.has(host.toLowerCase());
}

const decodeTolerantly = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const readPair = (pair: string) => {
  const [name = ''] = pair.split('=', 1);
  return [name, decodeTolerantly(pair.slice(name.length + 1))];
};

/** A route by its name or its alias. The param `screenName` wins over the link's path. */
export function getRouteFromParams(params: Record<string, unknown>, path = ''): LinkRoute {
  const name = String(params.screenName || path);
  return { screenName: screenNamesAliases[name] ?? name, params: { ...params, ...screenNamesAliasesParams[name] } };
}

/** "vardum://Page?entityId=5", or "vardum://?screenName=Page&entityId=5". */
export function getRouteFromCustomUrl(url: string): LinkRoute {
  const [path = ''] = url.replace(/^(\w+:)?\/\//, '').split('?', 1);
  const query = url.includes('?') ? url.slice(url.indexOf('?') + 1) : '';
  return getRouteFromParams(Object.fromEntries(query.split('&').filter(Boolean).map(readPair)), path);
}

/** Where all entities of a kind are; home for those that have no such place. */
function getLobby(slug: string, postType?: string) {
  if (postType === postTypes.GUIDE) return screenNames.PostListsView;
  if (slug === webDomainRoutes.PAGES) return screenNames.Pages;
  if (slug === webDomainRoutes.CHAT) return screenNames.ChatLobby;
  return screenNamesTabByEntityType[entityTypeBySlug[slug] ?? singular(slug)] ?? screenNames.HomeTab;
}

/** A page of our web site: "https://site/community/groups/name-of-the-group-ID" is one entity, ".../groups" all. */
export function getRouteFromUniversalLink(url: string): LinkRoute | undefined {
  const [, ...segments] = url
    .replace(/^https?:\/\//i, '')
    .replace(/[?#].*/s, '')
    .split('/');
  const index = segments.findIndex(segment => screenNamesByUniversalLinks[segment.toLowerCase()]);
  const slug = segments[index]?.toLowerCase() ?? '';
  const screenName = screenNamesByUniversalLinks[slug];
  if (!screenName) return undefined;

  const params = getQueriesFromUrl(url.replace(/#.*/s, ''));
  const item = segments[index + 1] ?? '';
  const entityId = slug === webDomainRoutes.CHAT ? item : item.split('-').at(-1);
  if (entityId) return { screenName, params: { ...params, entityId } };

  const postType = postTypeBySlug[slug];
  return { screenName: getLobby(slug, postType), params: { ...params, ...(postType && { postType }) } };
}

/** Undefined for the links of other apps and sites. */
export function getRouteFromUrl(url: string): LinkRoute | undefined {
  const isUniversal = isUniversalLink(url);
  const route = isUniversal ? getRouteFromUniversalLink(url) : undefined;
  return route ?? (isUniversal || ownLink.test(url) ? getRouteFromCustomUrl(url) : undefined);
}
