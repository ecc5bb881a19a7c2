import { isEmpty, isString } from '@/core/collections';
import type { Properties } from '@/platform/productAnalytics/types';

import type { EventDefinition, Receivers } from './events/defineEvents';
import { Logger } from './log/Logger';

export type AnyEvent = { name: string; definition: EventDefinition<unknown>; params: object | string | undefined };

function propertiesOf({ definition: { fields = {}, adds }, params = {} }: AnyEvent): Properties {
  if (isString(params) || isString(fields)) return {};
  const properties: Properties = {};
  for (const [field, value] of Object.entries(params)) {
    const property = Object.hasOwn(fields, field) ? fields[field] : field;
    if (property) properties[property] = value;
  }
  return { ...properties, ...adds?.(params) };
}

function tellProductAnalytics(service: Receivers['productAnalytics'], event: AnyEvent) {
  const { definition, params = {} } = event;
  const properties = propertiesOf(event);
  if (definition.event) service.track(definition.event, isEmpty(properties) ? undefined : properties);
  for (const [counter, by] of Object.entries(definition.counts ?? {})) service.incrementPeople(counter, by);
  if (definition.lastTime) service.setPeople({ [definition.lastTime]: new Date().toISOString() });
  definition.productAnalytics?.(service, params, properties);
}

/** Tells every receiver in turn. One that fails costs neither the others the event nor the caller anything. */
export function deliver(receivers: Receivers, event: AnyEvent) {
  const { name, definition, params = {} } = event;
  const deliveries = {
    productAnalytics: () => tellProductAnalytics(receivers.productAnalytics, event),
    socialNetwork: () => definition.socialNetwork?.(receivers.socialNetwork, params, propertiesOf(event)),
    attribution: () => definition.attribution?.(receivers.attribution),
    stats: () => definition.stats?.(receivers.stats, params),
  };
  for (const [receiver, tell] of Object.entries(deliveries)) {
    try {
      tell();
    } catch (err) {
      Logger.error({ errType: 'analyticsError', message: `"${name}" did not reach ${receiver}`, err });
    }
  }
}
