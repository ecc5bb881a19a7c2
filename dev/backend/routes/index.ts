import type { Route } from '../route';

export const routes: Route[] = [
  ['GET', '/health', () => ({ status: 'ok' })],
  // The stats host only counts what the address tells it.
  ['GET', '/stats/:entityType/:event/:data', () => ({})],
];
