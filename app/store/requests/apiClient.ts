import { AxiosError, create, isAxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { isNil, isObject, remove } from '@/core/collections';
import { appConfig } from '@/core/config/appConfig';
import { getDeviceType, getVersionBuildNumber, getVersionNumber } from '@/core/device';

import { getStore } from '../publishedStore';

let otherToken: string | undefined;

/** What the action sends at once goes out with this token, whoever is signed in. */
export function inNameOf<Result>(token: string | undefined, send: () => Result): Result {
  otherToken = token;
  try {
    return send();
  } finally {
    otherToken = undefined;
  }
}

/** The member is asked for when the request leaves, so the first one after sign-in carries the new token. */
function addHeaders(request: InternalAxiosRequestConfig) {
  const token = otherToken ?? getStore().getState().auth.user?.token;
  if (token) request.headers.set('Authorization', `Bearer ${token}`);
  request.headers.set({
    appBuildNumber: getVersionBuildNumber(),
    appVersion: getVersionNumber(),
    device: getDeviceType(),
  });
  return request;
}

/** A page of a proxy or a hotel's sign-in arrives with a success status too. */
function refuseOtherThanJson(response: AxiosResponse) {
  if (typeof response.data !== 'string' || !response.data) return response;
  const { config, request } = response;
  throw new AxiosError('The answer is not JSON', AxiosError.ERR_BAD_RESPONSE, config, request, response);
}

/**
 * The server says null for what is empty. Here that becomes absent, once for all, so that a reader's `tags = []` holds;
 * the field itself stays, and empties the one that was stored before.
 */
function takeNullsAway(node: unknown) {
  if (!isObject(node)) return;
  if (Array.isArray(node)) remove(node, isNil);
  for (const [field, value] of Object.entries(node)) {
    if (value === null) Object.assign(node, { [field]: undefined });
    else takeNullsAway(value);
  }
}

function readAnswer(response: AxiosResponse) {
  takeNullsAway(response.data);
  return refuseOtherThanJson(response);
}

/** Screens know a failure without an answer by the words "Network Error", whatever the system calls it. */
function nameNetworkError(error: unknown) {
  if (isAxiosError(error) && !error.response && !error.message.includes('Network Error')) {
    error.message = `Network Error: ${error.message}`;
  }
  throw error;
}

function createClient({ url, timeout }: { url: string; timeout: number }) {
  const client = create({ baseURL: url, timeout });
  client.interceptors.request.use(addHeaders, undefined, { synchronous: true });
  client.interceptors.response.use(readAnswer, nameNetworkError);
  return client;
}

export const apiClient = createClient(appConfig.api);
export const servicesClient = createClient(appConfig.services);
