import type { Attribution } from '@/platform/attribution/types';
import type { ProductAnalytics, Properties } from '@/platform/productAnalytics/types';
import type { SocialNetwork } from '@/platform/socialNetwork/types';

import type { FieldTypes } from './fieldTypes';
import type { Stats } from '../receivers/stats';

/** Who hears of events, in this order. */
export type Receivers = {
  productAnalytics: Omit<ProductAnalytics, 'init'>;
  socialNetwork: Pick<SocialNetwork, 'logEvent'>;
  attribution: Pick<Attribution, 'logEvent'>;
  stats: Stats;
};

/** Each field with the property that carries it; null: none carries it as it stands. "text": a text instead of fields. */
type FieldNames = Record<string, string | null> | 'text';

type FieldType<Name> = Name extends keyof FieldTypes ? FieldTypes[Name] : string;

/** What the caller gives. Records of the server lack many a field, so any may be missing. */
export type Params<Names> = Names extends 'text' ? string : { [Name in keyof Names]?: FieldType<Name> | null };

/** The whole story of one event: what it is given, and what each receiver hears of it. */
export type EventDefinition<Names> = {
  /** Its name at product analytics; without one, only the member's profile changes there. */
  event?: string;
  fields?: Names & FieldNames;
  /** Fields that aren't listed are carried too, under their own names. */
  carriesOthers?: true;
  /** Fields that are filled or reworded before anyone hears of them. */
  completes?(given: Params<Names>): Partial<Params<Names>>;
  /** Properties beside those that carry a field; they win over these. */
  adds?(params: Params<Names>): Properties;
  /** Counters of the member's profile at product analytics. */
  counts?: Record<string, 1 | -1>;
  /** The date on that profile that tells when this last happened. */
  lastTime?: string;
  /** What else product analytics is to do, after all that. */
  productAnalytics?(service: Receivers['productAnalytics'], params: Params<Names>, properties: Properties): void;
  socialNetwork?(service: Receivers['socialNetwork'], params: Params<Names>, properties: Properties): void;
  attribution?(service: Receivers['attribution']): void;
  stats?(service: Receivers['stats'], params: Params<Names>): void;
};

/** Checks a table of events: each event's functions know its fields. */
export const defineEvents = <Table extends Record<string, unknown>>(definitions: {
  [Name in keyof Table]: EventDefinition<Table[Name]>;
}) => definitions;
