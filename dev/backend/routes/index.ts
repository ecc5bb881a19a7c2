import type { Route } from '../route';

export const routes: Route[] = [['GET', '/health', () => ({ status: 'ok' })]];
