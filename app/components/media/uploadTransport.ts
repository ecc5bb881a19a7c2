import { create, type AxiosProgressEvent, type AxiosResponse, type Method } from 'axios';

import { fetchTypes, type FetchType } from '@/core/vocabulary/media';

type Transfer = {
  fetchId: string;
  fetchType: FetchType;
  method: Method;
  url: string;
  headers?: Record<string, string>;
  body?: FormData;
  /** From 0 to 1. */
  onProgress?: (progress: number) => void;
};

// The app's headers are no business of a media host.
const client = create({ validateStatus: null });

const tasks = new Map<string, AbortController>();

/** Carries files from and to media hosts. Each transfer can be cancelled by its id. */
export const uploadTransport = {
  /** Fails with the response itself when its status isn't a success. */
  async fetch({ fetchId, fetchType, body, onProgress, ...request }: Transfer): Promise<AxiosResponse<unknown>> {
    const task = new AbortController();
    tasks.set(fetchId, task);
    const report = ({ progress }: AxiosProgressEvent) => {
      // The last report may come after the end.
      if (progress !== undefined && tasks.get(fetchId) === task) onProgress?.(progress);
    };
    const listener = fetchType === fetchTypes.UPLOAD ? { onUploadProgress: report } : { onDownloadProgress: report };
    try {
      const response = await client.request({ ...request, ...listener, data: body, signal: task.signal });
      if (response.status < 200 || response.status > 299) throw response;
      return response;
    } finally {
      tasks.delete(fetchId);
    }
  },

  cancel: (fetchId: string) => tasks.get(fetchId)?.abort(),
};
