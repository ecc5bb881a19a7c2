import { joinArrayToString } from '@/core/text/serverValues';

/** One field of a request: what kind of value the caller gives under its name, and how that value travels. */
export type Field<Value> = {
  send: (value: Value | null | undefined) => unknown;
  /** How its text is written in an address. */
  escape: (text: string) => string;
};

/** The caller's values for named fields. Each may be left out, and null is sent as null. */
export type FieldValues<Fields> = {
  [Name in keyof Fields]?: Fields[Name] extends Field<infer Value> ? Value | null : never;
};

type Scalar = string | number | boolean;
type OneOrMany = Scalar | readonly Scalar[];

/** Lists, positions and dates keep their "," and ":"; no value can break out of its place in the address. */
const escapeCode = (text: string) => encodeURIComponent(text).replaceAll('%2C', ',').replaceAll('%3A', ':');

export const field = <Value>(send: Field<Value>['send'] = value => value, escape = escapeCode): Field<Value> => ({
  send,
  escape,
});

export const text = field<string>();
export const flag = field<boolean>();
/** A "no" that is said, since leaving it out may mean "yes". */
export const spokenFlag = field<boolean>(value => value?.toString());
/** Numbers, codes and dates come as numbers or as their texts. */
export const number = field<number | string>();
export const code = number;
export const date = number;
export const list = field<OneOrMany>();

/** A record, or a list of them, sent as it is. */
export const unchanged = <Value = object>(): Field<NoInfer<Value>> => field<Value>();

/** A list travels as one text, its elements joined by ",". */
export const joined = field<OneOrMany>(joinArrayToString);

/** What members type. In an address every reserved character of it is escaped, the commas of a list too. */
export const encoded = field<OneOrMany>(undefined, encodeURIComponent);

/** Sent when the caller gives no value; null is a value. */
export const withDefault = <Value>({ send, escape }: Field<Value>, fallback: NoInfer<Value>) =>
  field<Value>(value => send(value === undefined ? fallback : value), escape);

/** In a body: left out unless it holds something. */
export const whenPresent = <Value>({ send, escape }: Field<Value>) =>
  field<Value>(value => send(value) || undefined, escape);

/** The same in every request; callers can't give it. */
export const constant = (value: Scalar) => field<never>(() => value);
