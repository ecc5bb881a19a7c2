import { appConfig } from '@/core/config/appConfig';
import { apiClient } from '@/store/requests/apiClient';

import { startBackend } from './server';

/** For tests that run the app's own code in Node: a backend that it reaches. One serves a whole file. */
export async function startForTests() {
  const backend = await startBackend();
  const address = `http://localhost:${backend.port}`;
  appConfig.standInUrl = address;
  apiClient.defaults.baseURL = `${address}/v1`;
  const { elasticSearch, googlePlacesAPI, unsplash } = appConfig.providers;
  for (const service of [elasticSearch, googlePlacesAPI]) service.url = address + new URL(service.url).pathname;
  unsplash.api = address + new URL(unsplash.api).pathname;
  return backend;
}
