import { isError, isObject, isPlainObject, mapValues, pick } from '@/core/collections';

const MASK = '********';

const secretNames = 'password|token|authorization|secret';
const secretName = new RegExp(secretNames, 'i');
const mayHoldSecrets = new RegExp(`${secretNames}|bearer|\\bcode\\b`, 'i');

/** An authorisation code opens an account and is long; an error code is short and worth reading. */
const AUTHORISATION_CODE_LENGTH = 40;

const isSecret = (name: string, value: unknown) =>
  Boolean(value) &&
  (secretName.test(name) ||
    (name === 'code' && typeof value === 'string' && value.length >= AUTHORISATION_CODE_LENGTH));

const secretsInText = [
  // In the query of an address, which may itself stand encoded in another one.
  new RegExp(`((?:${secretNames})[\\w.-]*(?:=|%3D))(?:(?!%26)[^&#\\s"'<>])+`, 'gi'),
  new RegExp(`(\\bcode=)[^&#\\s"'<>]{${AUTHORISATION_CODE_LENGTH},}`, 'gi'),
  // In a piece of JSON text.
  new RegExp(`((?:${secretNames})[\\w.-]*\\\\*"\\s*:\\s*\\\\*")(?:[^"\\\\]|\\\\[^"])+`, 'gi'),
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
    : mapValues(fieldsOf(value), (field, name) => (isSecret(name, field) ? MASK : copy(field, copies)));
  copies.set(value, copied);
  return copied;
}

/** A copy that is safe to log: plain, without cycles, and with every password, token and authorisation masked. */
export const redact = (value: unknown): unknown => copy(value, new Map());
