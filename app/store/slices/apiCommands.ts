import { createReducer } from '../createReducer';

export type CommandStatus = 'processing' | 'succeed' | 'failed';

/** How the last call of each command went, by its name. */
export type ApiCommandsState = Record<string, CommandStatus>;

type Payload = { command: string };

export const apiCommandsReducer = createReducer<ApiCommandsState>(
  {},
  {
    API_COMMAND_REQUEST: (state, { command }: Payload) => {
      state[command] = 'processing';
    },
    API_COMMAND_SUCCESS: (state, { command }: Payload) => {
      state[command] = 'succeed';
    },
    API_COMMAND_FAILURE: (state, { command }: Payload) => {
      state[command] = 'failed';
    },
  },
);
