import type { ActivationRecord } from '@/core/records/post';

import { createReducer } from '../createReducer';

export type ActivationsState = { byId: Record<string, ActivationRecord> };

export const activationsReducer = createReducer<ActivationsState>(
  { byId: {} },
  {
    ACTIVATION_LOADED: ({ byId }, { activation }) => {
      byId[activation.id] = activation;
    },
  },
);
