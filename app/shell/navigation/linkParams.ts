import { isPlainObject, isString, isUndefined, mapValues, omit, omitBy, startCase } from '@/core/collections';
import { safeJsonParse } from '@/core/values';
import { i18n } from '@/i18n/i18n';

import type { LinkRoute } from './linkRoutes';
import type { ParamName } from './routeParams';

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
  // Praise for what the member has just done.
  'showGroupCreatedModal',
  'isPageCreatedModalVisible',
  'isThanked',
] as const satisfies (ParamName | 'cityName' | 'hoodNames')[];

/** What every object has: as an id it would name that, and not what the server knows. */
const isInherited = (text: string) => text === 'prototype' || text in Object.prototype;

/** An id, a number, a date, or a choice, whose name is two words long at most. */
const isChoice = (text: string) => /^[!-~]+( [!-~]+)?$/.test(text) && !isInherited(text);

/** Screens call tags and kinds that are new to them by these names, and so "type_your_password" would be a title. */
const namingParams: ReadonlySet<string | undefined> = new Set([
  'tags',
  'chosenFilter',
  'theme',
  'selectedTheme',
  'tagName',
  'subTag',
  'postType',
  'entityType',
] satisfies ParamName[]);

const isKnown = (name: string) => {
  const others = ['search.filters', 'post_editor.job.categories'].map(scope => ({ scope: `${scope}.${name}` }));
  return i18n.t(`shared.tags.${name}`, { defaults: others, defaultValue: '' }) !== '';
};
const isName = (name: string) => isKnown(name) || (isChoice(name) && startCase(name).split(' ').length <= 2);

function readText(text: string, param?: string) {
  if (namingParams.has(param)) return text.split(',').filter(isName).join() || undefined;
  return param === 'url' || isChoice(text) ? text : undefined;
}

function withoutWords(value: unknown, name?: string): unknown {
  if (Array.isArray(value)) return value.map(each => withoutWords(each, name)).filter(each => each !== undefined);
  if (isPlainObject(value)) {
    const params = mapValues(omit(Object(value), shownParams), (each, key) => withoutWords(each, key));
    return omitBy(params, isUndefined);
  }
  return isString(value) ? readText(value, name) : value;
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
