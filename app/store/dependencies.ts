import { apiCommands } from './requests/apiCommands';
import { apiQueries } from './requests/apiQueries';
import { servicesQueries } from './requests/servicesQueries';

/** What every asynchronous action receives besides dispatch and getState. */
export const createDependencies = () => ({
  now: () => Date.now(),
  apiCommands,
  apiQueries,
  servicesQueries,
});

export type StoreDependencies = ReturnType<typeof createDependencies>;
