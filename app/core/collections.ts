import isEqual from 'lodash/isEqual';
import isObject from 'lodash/isObject';
import isPlainObject from 'lodash/isPlainObject';
import xor from 'lodash/xor';

/** The collection functions of the whole app, each from its own module: the library as one is ten times as large. */
export { default as camelCase } from 'lodash/camelCase';
export { default as capitalize } from 'lodash/capitalize';
export { default as chunk } from 'lodash/chunk';
export { default as clamp } from 'lodash/clamp';
export { default as clone } from 'lodash/clone';
export { default as cloneDeep } from 'lodash/cloneDeep';
export { default as compact } from 'lodash/compact';
export { default as countBy } from 'lodash/countBy';
export { default as debounce } from 'lodash/debounce';
export { default as escape } from 'lodash/escape';
export { default as escapeRegExp } from 'lodash/escapeRegExp';
export { default as get } from 'lodash/get';
export { default as has } from 'lodash/has';
export { default as head } from 'lodash/head';
export { default as identity } from 'lodash/identity';
export { default as intersection } from 'lodash/intersection';
export { default as invert } from 'lodash/invert';
export { default as isBoolean } from 'lodash/isBoolean';
export { default as isEmpty } from 'lodash/isEmpty';
export { default as isEqual } from 'lodash/isEqual';
export { default as isEqualWith } from 'lodash/isEqualWith';
export { default as isError } from 'lodash/isError';
export { default as isMatch } from 'lodash/isMatch';
export { default as isNil } from 'lodash/isNil';
export { default as isNumber } from 'lodash/isNumber';
export { default as isObject } from 'lodash/isObject';
export { default as isPlainObject } from 'lodash/isPlainObject';
export { default as isString } from 'lodash/isString';
export { default as isUndefined } from 'lodash/isUndefined';
export { default as keyBy } from 'lodash/keyBy';
export { default as mapValues } from 'lodash/mapValues';
export { default as memoize } from 'lodash/memoize';
export { default as merge } from 'lodash/merge';
export { default as omit } from 'lodash/omit';
export { default as omitBy } from 'lodash/omitBy';
export { default as once } from 'lodash/once';
export { default as orderBy } from 'lodash/orderBy';
export { default as pick } from 'lodash/pick';
export { default as pickBy } from 'lodash/pickBy';
export { default as pull } from 'lodash/pull';
export { default as random } from 'lodash/random';
export { default as remove } from 'lodash/remove';
export { default as sample } from 'lodash/sample';
export { default as set } from 'lodash/set';
export { default as shuffle } from 'lodash/shuffle';
export { default as sortBy } from 'lodash/sortBy';
export { default as startCase } from 'lodash/startCase';
export { default as sumBy } from 'lodash/sumBy';
export { default as throttle } from 'lodash/throttle';
export { default as trimEnd } from 'lodash/trimEnd';
export { default as unescape } from 'lodash/unescape';
export { default as uniq } from 'lodash/uniq';
export { default as uniqBy } from 'lodash/uniqBy';
export { default as uniqueId } from 'lodash/uniqueId';
export { default as uniqWith } from 'lodash/uniqWith';
export { default as without } from 'lodash/without';
export { default as xor } from 'lodash/xor';

type Keyed = { entityId?: unknown; id?: unknown };

/** What makes an element of a paged list the same one on two pages. */
export const keyOf = (element: unknown): unknown => {
  if (!isObject(element)) return element;
  const { entityId, id }: Keyed = element;
  return entityId || id || element;
};

type List<Element> = Element[] | null | undefined;

/** Appends the next page of a list to the loaded ones, without repeating what has moved onto it meanwhile. */
export function intersectList<Element>(loaded: List<Element>, next: List<Element>): Element[] {
  if (!loaded?.length) return next ?? [];
  if (!next?.length) return loaded;
  const known = new Set(loaded.map(keyOf));
  return [...loaded, ...next.filter(element => !known.has(keyOf(element)))];
}

/** Whether two lists hold the same values, whatever their order and repetitions. */
export const isArraysContainsTheSameElements = (a: readonly unknown[], b: readonly unknown[]) => xor(a, b).length === 0;

export const getKeyByValue = (object: object, value: unknown): string | undefined =>
  Object.entries(object).find(([, candidate]) => candidate === value)?.[0];

export const arrayToStringByKey = <Key extends string>({
  array,
  key,
}: {
  array: readonly { [field in Key]?: unknown }[];
  key: Key;
}) => array.map(element => element[key]).join('');

type Fields = Record<string, unknown>;

const isNested = (value: unknown): value is Fields => Array.isArray(value) || isPlainObject(value);

/** The fields of `a` that differ in `b`, each with the value that `a` has; what only `b` has is not told. */
export function differenceObject(a: object, b: object): Fields {
  const before: Fields = { ...b };
  const changed = Object.entries(a).filter(([field, value]) => !isEqual(value, before[field]));
  const difference: Fields = Array.isArray(a) ? Object.assign([]) : {};
  for (const [field, value] of changed) {
    const old = before[field];
    difference[field] = isNested(value) && isNested(old) ? differenceObject(value, old) : value;
  }
  return difference;
}
