import { apiCommands } from './requests/apiCommands';
import { apiQueries } from './requests/apiQueries';
import { servicesQueries } from './requests/servicesQueries';
import type { StoreDependencies } from './thunk';

export const createDependencies = (): StoreDependencies => ({
  now: () => Date.now(),
  apiCommands,
  apiQueries,
  servicesQueries,
});
