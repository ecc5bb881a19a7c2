import type { ActivationRecord } from '@/core/records/post';

import { apiQuery } from '../requests/apiQuery';
import type { AppThunk } from '../thunk';

/** Loads the activation that a post answers. */
export const getActivation =
  ({ activationId }: { activationId: string }): AppThunk<Promise<ActivationRecord>> =>
  async dispatch => {
    const query = { domain: 'activations', key: 'getActivation', params: { activationId } } as const;
    const { data } = await dispatch(apiQuery({ query }));
    const activation = data.data;
    dispatch({ type: 'ACTIVATION_LOADED', payload: { activation } });
    return activation;
  };
