import type { Attribution } from './types';

// The package starts its native half while loading, so it loads when first used.
const load = () => import('react-native-branch');

export const attribution: Attribution = {
  init: ({ sessionTtl }) => void load().then(({ default: branch }) => (branch.initSessionTtl = sessionTtl)),
  subscribe: listener => {
    let isWanted = true;
    let stop = () => {};
    void load().then(({ default: branch }) => {
      if (isWanted) stop = branch.subscribe(listener);
    });
    return () => {
      isWanted = false;
      stop();
    };
  },
  getFirstReferringParams: async () => ({ ...(await (await load()).default.getFirstReferringParams()) }),
  openLink: url => void load().then(({ default: branch }) => branch.openURL(url)),
  logEvent: name =>
    void load()
      .then(({ BranchEvent }) => new BranchEvent(name).logEvent())
      .catch(() => {}),
};
