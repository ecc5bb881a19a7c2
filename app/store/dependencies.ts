import { apiCommands } from './requests/apiCommands';
import { apiQueries } from './requests/apiQueries';
import { servicesQueries } from './requests/servicesQueries';
import type { StoreDependencies } from './thunk';

/** The catalogues are read when the first request leaves, not when the app starts. */
export const createDependencies = (): StoreDependencies => ({
  now: () => Date.now(),
  get apiCommands() {
    return apiCommands;
  },
  get apiQueries() {
    return apiQueries;
  },
  get servicesQueries() {
    return servicesQueries;
  },
});
