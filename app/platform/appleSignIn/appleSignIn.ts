import type { AppleAccount, AppleSignIn } from './types';
import { chooseAccount } from '../standIn/chooseAccount';
import { createStandIn } from '../standIn/standIn';

const standIn = createStandIn('appleSignIn');

export const appleSignIn: AppleSignIn = {
  init: ({ standInUrl }) => standIn.connect(standInUrl),
  isSupported: () => standIn.isAvailable(),
  async logIn() {
    const accounts = await standIn.ask<(AppleAccount & { name: string })[]>('logIn');
    return chooseAccount('Sign in with Apple', accounts);
  },
};
