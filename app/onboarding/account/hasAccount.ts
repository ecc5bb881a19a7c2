import { apiQuery } from '@/store/requests/apiQuery';
import type { AppThunk } from '@/store/thunk';

/** Whether somebody has signed up with the address. */
export const hasAccount =
  (email: string): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const query = { domain: 'auth', key: 'isEmailAddressExists', params: { email } } as const;
    const { data } = await dispatch(apiQuery({ query }));
    return data.data.exists === true;
  };

/** Forms go on without an answer after this time, since the server looks again when the form is sent. */
export const LONGEST_CHECK = 2000;
