import { downloadLinks } from '@/core/vocabulary/links';
import { attribution } from '@/platform/attribution/attribution';
import type { LinkSession } from '@/platform/attribution/types';
import { Logger } from '@/telemetry/log/Logger';

import { branchSubscribePromise, extractBranchLinkData, getReferrerInfo } from './installReferrer';

let reportSession: (session: LinkSession) => void = () => {};
jest.spyOn(attribution, 'init').mockReturnValue(undefined);
jest.spyOn(attribution, 'subscribe').mockImplementation(listener => {
  reportSession = listener;
  return () => {};
});
const readParams = jest.spyOn(attribution, 'getFirstReferringParams');
jest.spyOn(Logger, 'debug').mockReturnValue(undefined);

// One start of the app, from before the service has said anything.

it('goes on without a service that never answers', async () => {
  jest.useFakeTimers();
  const asked = Promise.all([extractBranchLinkData(), getReferrerInfo()]);
  jest.advanceTimersByTime(6000);
  expect(await asked).toEqual([expect.objectContaining({ campaign: 'Organic', error: 'timeout' }), undefined]);
  jest.useRealTimers();
});

it('tells who invited the member, and through which invitation', async () => {
  const link = {
    '~referring_link': `${downloadLinks.whatsapp}?x=1`,
    '~campaign': 'spring',
    data_parsed: { rid: 'm7' },
  };
  void branchSubscribePromise();
  reportSession({ params: { ...link, '+is_first_session': true } });
  readParams.mockResolvedValue(link);
  expect(await getReferrerInfo()).toEqual({ id: 'm7', linkType: 'whatsapp' });
  expect(await extractBranchLinkData()).toMatchObject({ campaign: 'spring', rid: 'm7' });

  // Android phones forget it.
  readParams.mockResolvedValue({});
  expect(await getReferrerInfo()).toEqual({ id: 'm7', linkType: 'whatsapp' });
});
