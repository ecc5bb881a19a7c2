import { createReducer } from '../createReducer';

export type PostPageState = Record<string, unknown>;

export const postPageReducer = createReducer<PostPageState>({}, {});
