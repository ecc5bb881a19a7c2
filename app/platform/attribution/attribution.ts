import type { Attribution, LinkParameters } from './types';
import { deviceStore } from '../deviceStore/deviceStore';
import { createStandIn, standInEvents } from '../standIn/standIn';

const STARTED_KEY = 'linkServiceStarted';

const standIn = createStandIn('attribution');

const getFirstReferringParams = async (): Promise<LinkParameters> =>
  standIn.isAvailable() ? standIn.ask('getFirstReferringParams') : {};

async function reportStart() {
  const isFirstSession = (await deviceStore.get(STARTED_KEY)) === null;
  await deviceStore.set(STARTED_KEY, 'true');
  const params = isFirstSession ? await getFirstReferringParams() : {};
  standInEvents.linkSession.emit({
    params: { '+clicked_branch_link': false, ...params, '+is_first_session': isFirstSession },
  });
}

export const attribution: Attribution = {
  init: ({ standInUrl }) => {
    standIn.connect(standInUrl);
    reportStart().catch(error => standInEvents.linkSession.emit({ error: String(error) }));
  },
  subscribe: listener => standInEvents.linkSession.listen(listener),
  getFirstReferringParams,
  openLink: url => {
    standIn.tell('openLink', url);
    standInEvents.linkSession.emit({ params: { '+clicked_branch_link': false, '+non_branch_link': url } });
  },
  logEvent: name => standIn.tell('logEvent', name),
};
