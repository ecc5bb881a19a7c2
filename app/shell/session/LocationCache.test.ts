import { deviceLocation } from '@/platform/location/location';
import { permissions } from '@/platform/permissions/permissions';
import { Logger } from '@/telemetry/log/Logger';

import { LocationCache } from './LocationCache';

const getPosition = jest.spyOn(deviceLocation, 'getPosition');
const request = jest.spyOn(permissions, 'request');
const report = jest.spyOn(Logger, 'error').mockReturnValue(undefined);

it('keeps the last position that was found', async () => {
  request.mockResolvedValue('blocked');
  await LocationCache.setCachedLocation();
  expect(LocationCache.getCachedLocation()).toBeUndefined();
  expect(getPosition).not.toHaveBeenCalled();

  request.mockResolvedValue('granted');
  getPosition.mockResolvedValueOnce([34.78, 32.08]);
  await LocationCache.setCachedLocation();
  getPosition.mockRejectedValueOnce(new Error('No position'));
  await LocationCache.setCachedLocation();
  request.mockRejectedValueOnce(new Error('No screen'));
  await LocationCache.setCachedLocation();
  expect(LocationCache.getCachedLocation()).toEqual({ latitude: 32.08, longitude: 34.78 });
  expect(report).toHaveBeenCalledTimes(1);
});

it('probes less often each time', async () => {
  getPosition.mockReset().mockRejectedValue(new Error('No position'));
  const callback = jest.fn();
  const counts: number[] = [];
  for (let call = 0; call < 3; call += 1) {
    getPosition.mockClear();
    await LocationCache.isLocationAvailableIntervalIOS({ callback });
    counts.push(getPosition.mock.calls.length);
  }
  expect(counts).toEqual([3, 2, 1]);
  expect(callback.mock.calls).toEqual([[false], [false], [false]]);
});
