import { jest } from '@jest/globals';

// A machine that checks much at once can starve a browser for seconds. Who sits before it sees every failure at once.
if (process.env.CI) jest.retryTimes(1);
