import { isError, isObject, isPlainObject, mapValues, pick } from '@/core/collections';

const MASK = '********';

// A claim of a page holds what proves it: phone numbers, addresses.
const secretNames = 'password|token|authorization|secret|claimerText';
const secretName = new RegExp(secretNames, 'i');
const mayHoldSecrets = new RegExp(`${secretNames}|bearer|code`, 'i');

/** What an error has for a code is a number or stands in capitals; any other code opens an account. */
const errorCode = /^[A-Z\d_]{1,40}$/;

const isSecret = (name: string, value: unknown, owner: object) =>
  (secretName.test(name) && Boolean(value) && typeof value !== 'boolean') ||
  (name === 'code' && typeof value === 'string' && !errorCode.test(value) && !isError(owner));

const secretsInText = [
  // In the query of an address, which may itself stand encoded in another one.
  new RegExp(`((?:${secretNames})[\\w.-]{0,30}(?:=|%3D))(?:(?!%26)[^&#\\s"'<>])+`, 'gi'),
  /((?:\b|%3F|%26)code(?:=|%3D))(?![A-Z\d_]{1,40}(?![\w%.~-]))(?:(?!%26)[^&#\s"'<>])+/g,
  // In a piece of JSON text.
  new RegExp(`((?:${secretNames})[\\w.-]{0,30}\\\\*"\\s*:\\s*\\\\*")(?:[^"\\\\]|\\\\[^"])+`, 'gi'),
  /(\bbearer\s+)[\w.~+/=-]+/gi,
];

/** Masks the secrets inside addresses, JSON texts and what else a text may quote. */
export function redactText(text: string): string {
  if (!mayHoldSecrets.test(text)) return text;
  const jsonStart = text.search(/[{[]/);
  if (jsonStart >= 0) {
    try {
      const json = JSON.stringify(redact(JSON.parse(text.slice(jsonStart))));
      return redactText(text.slice(0, jsonStart)) + json;
    } catch {
      // Not JSON to its end: read as any other text.
    }
  }
  return secretsInText.reduce((result, secret) => result.replace(secret, `$1${MASK}`), text);
}

const requestFields = ['method', 'baseURL', 'url', 'params', 'headers', 'data'];

/** The fields worth a place in a log. Live objects, such as an open request or a component, have none. */
function fieldsOf(value: object): object | undefined {
  if (isError(value)) return { ...value, name: value.name, message: value.message, stack: value.stack };
  if ('toJSON' in value && typeof value.toJSON === 'function') return { ...value.toJSON() };
  if (!isPlainObject(value)) return undefined;
  if ('config' in value && 'status' in value) return pick(value, ['status', 'data', 'config']);
  if ('transformRequest' in value) return pick(value, requestFields);
  return value;
}

function copy(value: unknown, copies: Map<unknown, unknown>): unknown {
  if (typeof value === 'string') return redactText(value);
  if (typeof value === 'bigint') return String(value);
  if (typeof value === 'function') return undefined;
  if (!isObject(value) || value instanceof Date) return value;
  if (copies.has(value)) return copies.get(value);
  copies.set(value, '[circular]');
  const copied = Array.isArray(value)
    ? value.map(element => copy(element, copies))
    : mapValues(fieldsOf(value), (field, name) => (isSecret(name, field, value) ? MASK : copy(field, copies)));
  copies.set(value, copied);
  return copied;
}

/** A copy that is safe to log: plain, without cycles, and with every password, token and authorisation masked. */
export const redact = (value: unknown): unknown => copy(value, new Map());
