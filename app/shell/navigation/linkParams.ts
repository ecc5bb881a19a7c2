import { isPlainObject, isString, isUndefined, mapValues, omit, omitBy } from '@/core/collections';
import { safeJsonParse } from '@/core/values';

import type { LinkRoute } from './linkRoutes';
import type { RouteName, RouteParams } from './routeParams';

type ParamName = { [Name in RouteName]: keyof RouteParams[Name] }[RouteName];

/** What screens show as the app's own words and pictures. */
const shownParams = [
  'title',
  'subTitle',
  'headerTitle',
  'header',
  'subHeader',
  'name',
  'cityName',
  'hoodNames',
  'pageName',
  'userName',
  'userEmail',
  'participantName',
  'participantAvatar',
  'actorName',
  'actorThumbnail',
  'contextName',
  'contextEntityName',
  'entityName',
  'creatorName',
  'text',
  'description',
  'rules',
  'placeholder',
  'placeholderText',
  'connectionQuestion',
  'phoneNumber',
  'email',
  'mediaUri',
  'mediaUrl',
  'remoteUri',
  'localUri',
] as const satisfies (ParamName | 'cityName' | 'hoodNames')[];

/** An id, a number, a date, or a choice, whose name is two words long at most. */
const choice = /^[!-~]*( [!-~]+)?$/;

function withoutWords(value: unknown, name?: string): unknown {
  if (Array.isArray(value)) return value.map(each => withoutWords(each)).filter(each => each !== undefined);
  if (isPlainObject(value)) {
    const params = mapValues(omit(Object(value), shownParams), (each, key) => withoutWords(each, key));
    return omitBy(params, isUndefined);
  }
  return isString(value) && name !== 'url' && !choice.test(value) ? undefined : value;
}

/** Filters come as JSON text; what isn't a record of filters is left out. */
function readFilters({ initialFilters, ...params }: LinkRoute['params']): LinkRoute['params'] {
  if (initialFilters === undefined) return params;
  const filters = safeJsonParse(String(initialFilters));
  return isPlainObject(filters) ? { ...params, initialFilters: filters } : params;
}

/**
 * What a link tells a screen. Anybody may have written it, so it brings ids and choices, and never words that would
 * stand there as the app's own: the screens know what the ids name.
 */
export const toScreenParams = (params: LinkRoute['params']) => Object(withoutWords(readFilters(params)));
