import type { SocialNetwork } from './types';
import { chooseAccount } from '../standIn/chooseAccount';
import { createStandIn } from '../standIn/standIn';

type Account = { name: string; accessToken: string };

const standIn = createStandIn('socialNetwork');
let accessToken: string | null = null;

export const socialNetwork: SocialNetwork = {
  init: ({ standInUrl }) => standIn.connect(standInUrl),
  async logIn(permissions) {
    const accounts = await standIn.ask<Account[]>('logIn', permissions);
    const account = await chooseAccount('Log in with the social network', accounts);
    accessToken = account?.accessToken ?? null;
    return { isCancelled: account === null };
  },
  logOut: () => {
    accessToken = null;
  },
  getAccessToken: async () => accessToken,
  logEvent: (name, valueToSum, parameters) => standIn.tell('logEvent', name, valueToSum, parameters),
  canShareLink: async () => standIn.isAvailable(),
  async shareLink(url) {
    await standIn.ask('shareLink', url);
    return { isCancelled: false };
  },
};
