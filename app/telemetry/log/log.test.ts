import { AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';

import type * as DeviceModule from '@/core/device';
import { user } from '@/core/storage/storedItems';
import { deviceStore } from '@/platform/deviceStore/deviceStore';
import { logCollection } from '@/platform/logCollection/logCollection';
import { uncaughtErrors } from '@/platform/uncaughtErrors/uncaughtErrors';

import { ErrorsLogger } from './ErrorsLogger';
import { Logger } from './Logger';
import type * as StartLogging from './startLogging';

const MASK = '********';

const send = jest.spyOn(logCollection, 'send').mockImplementation();

/** The messages handed over once all reads of the stored member are done. */
async function sentMessages() {
  await new Promise(setImmediate);
  return send.mock.calls.map(([record]) => record.message);
}

beforeEach(() => send.mockClear());
afterEach(() => user.remove());

test('a record tells the member who is stored when it is made', async () => {
  Logger.info('before');
  await user.set({ id: 'u1', name: 'דנה', token: 't' });
  Logger.warn({ domain: 'push' });
  await sentMessages();
  const device = { deviceBrand: 'Web', deviceModel: 'Browser', deviceOS: 'Android', deviceOsVersion: '15' };
  const version = { app: expect.any(String), build: '6248' };
  expect(send.mock.calls).toEqual([
    [{ level: 'info', version, user: {}, deviceInfo: device, message: 'before' }],
    [{ level: 'warn', version, user: { id: 'u1', name: 'דנה' }, deviceInfo: device, message: { domain: 'push' } }],
  ]);
});

test('the stored member is read once for many records', async () => {
  await user.set({ id: 'u1', name: 'דנה', token: 't' });
  const read = jest.spyOn(deviceStore, 'get');
  for (const message of ['one', 'two', 'three']) Logger.info(message);
  expect(await sentMessages()).toHaveLength(3);
  Logger.info('four');
  expect(await sentMessages()).toHaveLength(4);
  expect(read).toHaveBeenCalledTimes(1);
  read.mockRestore();
});

test('a device store that keeps failing causes no further records', async () => {
  const failing = jest.spyOn(deviceStore, 'get').mockRejectedValue(new Error('locked'));
  Logger.error('once');
  expect(await sentMessages()).toEqual(['once']);
  failing.mockRestore();
});

test('logging never fails its caller', async () => {
  send.mockImplementationOnce(() => {
    throw new Error('offline');
  });
  await expect(Logger.log({ level: 'error', msg: 'x' })).resolves.toBeUndefined();
});

test('a failed command is reported with its request, and without its secrets', async () => {
  const config: InternalAxiosRequestConfig = {
    method: 'put',
    url: '/users/changePassword',
    data: '{"oldPassword":"a","newPassword":"b"}',
    headers: new AxiosHeaders({ Authorization: 'Bearer t' }),
    transformRequest: [],
  };
  const response = {
    status: 400,
    statusText: '',
    data: { error: { code: 3 } },
    headers: {},
    config,
    request: { socket: 1 },
  };
  const params = { oldPassword: 'a', newPassword: '' };
  const command = { command: 'auth.changePassword', params };

  ErrorsLogger.apiCommandError(command, 'Error: 400', response);
  ErrorsLogger.apiQueryError({ domain: 'posts', key: 'get' }, 'Network Error');
  Logger.error({ errType: 'optimisticRendering', err: new AxiosError('x', 'ERR', config, {}, response) });

  const request = {
    method: 'put',
    url: '/users/changePassword',
    data: `{"oldPassword":"${MASK}","newPassword":"${MASK}"}`,
    headers: { Authorization: MASK },
  };
  const responseObject = { status: 400, data: { error: { code: 3 } }, config: request };
  expect(await sentMessages()).toEqual([
    {
      errType: 'apiCommandError',
      err: {
        command: { command: 'auth.changePassword', params: { oldPassword: MASK, newPassword: '' } },
        responseMessage: 'Error: 400',
        responseObject,
      },
    },
    {
      errType: 'apiQueryError',
      err: { query: { domain: 'posts', key: 'get' }, responseMessage: 'Network Error' },
    },
    {
      errType: 'optimisticRendering',
      err: expect.objectContaining({ name: 'AxiosError', message: 'x', config: request, response: responseObject }),
    },
  ]);
  expect(params.oldPassword).toBe('a');
});

const errorWithStack = (stack?: string) => Object.assign(new Error('broken'), { stack });

test('a boundary names the functions that failed, or none', async () => {
  const stack = 'Error: broken\n    at Row (app.js:1:2)\n    at List (app.js:3:4)\n    at Screen (app.js:5)';
  ErrorsLogger.boundaryError('feed', errorWithStack(stack));
  ErrorsLogger.boundaryError('feed', errorWithStack(''));
  ErrorsLogger.boundaryError('feed', 'thrown text');
  expect(await sentMessages()).toEqual([
    expect.objectContaining({ errType: 'boundaryError', boundaryName: 'feed', errSource: 'Row - List - Screen' }),
    expect.objectContaining({ errSource: '' }),
    expect.objectContaining({ errSource: '', error: 'thrown text' }),
  ]);
});

test.each([
  ['iOS', true, 0],
  ['Android', false, 5000],
])('an uncaught error is logged and reaches the earlier handler, on %s', async (_system, isIOS, delay) => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const earlier = jest.fn();
  uncaughtErrors.setHandler(earlier);
  jest.isolateModules(() => {
    const actual = jest.requireActual<typeof DeviceModule>('@/core/device');
    jest.doMock('@/core/device', () => ({ ...actual, isIOS }));
    jest.doMock('@/platform/uncaughtErrors/uncaughtErrors', () => ({ uncaughtErrors }));
    jest.doMock('@/platform/logCollection/logCollection', () => ({ logCollection }));
    jest.requireActual<typeof StartLogging>('./startLogging').startLogging();
  });
  const error = errorWithStack('Error: broken\n    at Row (app.js:7)\n    at List (app.js:3:4)');
  uncaughtErrors.getHandler()?.(error, true);

  expect(await sentMessages()).toEqual([
    {
      domain: 'infra',
      message: 'broken',
      stackTrace: [
        expect.objectContaining({ functionName: 'Row', fileName: 'app.js:7:0' }),
        expect.objectContaining({ functionName: 'List', fileName: 'app.js:3:4' }),
      ],
    },
  ]);
  if (delay) {
    jest.advanceTimersByTime(delay - 1);
    expect(earlier).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
  }
  expect(earlier).toHaveBeenCalledWith(error, true);
  jest.useRealTimers();
});
