import { createReducer } from '../createReducer';

export type CommandStatus = 'processing' | 'succeed' | 'failed';

/** How the last call of each command went, by its name. */
export type ApiCommandsState = Record<string, CommandStatus>;

export const apiCommandsReducer = createReducer<ApiCommandsState>(
  {},
  {
    API_COMMAND_REQUEST: (state, { command }) => {
      state[command] = 'processing';
    },
    API_COMMAND_SUCCESS: (state, { command }) => {
      state[command] = 'succeed';
    },
    API_COMMAND_FAILURE: (state, { command }) => {
      state[command] = 'failed';
    },
  },
);
