import type { AxiosResponse } from 'axios';

/** The JSON body of every answer. */
export type ResponseEnvelope<Data = unknown> = {
  data: Data;
  /** Some commands tell so whether they have done what was asked. */
  success?: boolean;
  /** Lists: how many records the whole list holds. */
  totalCount?: number;
  hasMore?: boolean;
  /** Feeds: the cursor to send with the next page's request. */
  v?: string;
  /** Of whom the member has brought into the app: how many have been paid for. */
  totalRedeemed?: number;
  /** Sign-in, sign-up and impersonation: the session's token, beside the member. */
  token?: string;
  /** Of a failure; a refused friend request may come with a success status. */
  error?: { code?: number; message?: string };
};

export type ApiResponse<Data = unknown> = AxiosResponse<ResponseEnvelope<Data>>;
