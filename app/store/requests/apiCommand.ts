import { isAxiosError } from 'axios';

import { ErrorsLogger } from '@/telemetry/log/ErrorsLogger';

import { SignedOutError, watchMember } from '../session';
import type { AppThunk } from '../thunk';
import type { CommandAnswers } from './answers';
import type { ApiCommands } from './apiCommands';
import { tellRefusal } from './refusals';
import { sendRequest } from './requestTable';
import type { ApiResponse } from './response';

/** Domain and method, as in "posts.like". */
export type CommandName = {
  [Domain in keyof ApiCommands]: `${Domain}.${keyof ApiCommands[Domain] & string}`;
}[keyof ApiCommands];

type OperationOf<Name> = Name extends `${infer Domain extends keyof ApiCommands}.${infer Method}`
  ? ApiCommands[Domain][Method & keyof ApiCommands[Domain]]
  : never;

export type CommandParams<Name extends CommandName> =
  OperationOf<Name> extends (params: infer Params) => unknown ? Params : never;

export type CommandAnswer<Name> = Name extends keyof CommandAnswers ? CommandAnswers[Name] : unknown;

/** A write of the main API. Resolves with the HTTP response, or fails with the request's error. */
export const apiCommand =
  <Name extends CommandName>(
    command: Name,
    ...[params, signal]: object extends CommandParams<Name>
      ? [params?: CommandParams<Name>, signal?: AbortSignal]
      : [params: CommandParams<Name>, signal?: AbortSignal]
  ): AppThunk<Promise<ApiResponse<CommandAnswer<Name>>>> =>
  async (dispatch, getState, { apiCommands }) => {
    const [domain = '', method = ''] = command.split('.');
    const hasSignedOut = watchMember(getState);
    dispatch({ type: 'API_COMMAND_REQUEST', payload: { command, params } });
    try {
      const res = await sendRequest(apiCommands, domain, method, params, signal);
      if (hasSignedOut()) throw new SignedOutError();
      dispatch({ type: 'API_COMMAND_SUCCESS', payload: { command, res } });
      return res;
    } catch (err) {
      if (hasSignedOut()) throw new SignedOutError();
      dispatch({ type: 'API_COMMAND_FAILURE', payload: { command, err } });
      tellRefusal(err);
      if (!signal?.aborted) {
        ErrorsLogger.apiCommandError({ command, params }, String(err), isAxiosError(err) ? err.response : undefined);
      }
      throw err;
    }
  };
