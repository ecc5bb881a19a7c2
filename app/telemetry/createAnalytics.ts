import { isString, mapValues, omit, pick } from '@/core/collections';

import { deliver } from './deliver';
import { actionEvents } from './events/actionEvents';
import type { EventDefinition, Params, Receivers } from './events/defineEvents';
import { lifecycleEvents } from './events/lifecycleEvents';
import { viewEvents } from './events/viewEvents';
import { redact } from './log/redact';

/** Made by a builder; nobody hears of it before `dispatch`. */
export type AnalyticsEvent = {
  name: string;
  params: object | string | undefined;
  dispatch(): void;
};

type Builder<Definition> =
  Definition extends EventDefinition<infer Names>
    ? unknown extends Names
      ? () => AnalyticsEvent
      : object extends Names
        ? (given?: object) => AnalyticsEvent
        : (given: Params<Names>) => AnalyticsEvent
    : never;

type EventTable = Record<string, EventDefinition<unknown>>;

type Builders<Table extends EventTable> = { [Name in keyof Table]: Builder<Table[Name]> };

/** What the caller gives, without the secrets that links and payloads may hold. */
function paramsOf({ fields, carriesOthers, completes }: EventDefinition<unknown>, given: object | string | undefined) {
  if (!fields) return undefined;
  if (isString(given)) return given;
  const names = Object.keys(fields);
  const listed = mapValues(pick(given, names), redact);
  const others = carriesOthers && redact(omit(given, names));
  return Object.assign({}, others, listed, completes?.(listed));
}

function makeBuilders<Table extends EventTable>(receivers: Receivers, table: Table): Builders<Table>;
function makeBuilders(receivers: Receivers, table: EventTable): object {
  return mapValues(table, (definition, name) => (given?: object | string): AnalyticsEvent => {
    const params = paramsOf(definition, given);
    return { name, params, dispatch: () => deliver(receivers, { name, definition, params }) };
  });
}

export const createAnalytics = (receivers: Receivers) => ({
  lifecycleEvents: makeBuilders(receivers, lifecycleEvents),
  actionEvents: makeBuilders(receivers, actionEvents),
  viewEvents: makeBuilders(receivers, viewEvents),
});
