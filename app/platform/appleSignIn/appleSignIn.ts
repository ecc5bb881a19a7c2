import type { AppleAccount, AppleSignIn } from './types';
import { chooseAccount } from '../standIn/chooseAccount';
import { createStandIn } from '../standIn/standIn';

const standIn = createStandIn('appleSignIn');

export const appleSignIn: AppleSignIn = {
  init: ({ standInUrl }) => standIn.connect(standInUrl),
  isSupported: () => standIn.isAvailable(),
  async logIn() {
    const accounts = await standIn.ask<(AppleAccount & { name: string })[]>('logIn');
    const account = await chooseAccount('Sign in with Apple', accounts);
    if (!account) throw new Error('The sign-in was cancelled');
    return account;
  },
};
