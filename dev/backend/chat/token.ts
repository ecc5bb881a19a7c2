import { Refusal } from '../route';

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

/** A chat token in the real form; the stand-in signs nothing. It serves for a day unless told otherwise. */
export const createChatToken = (userId: string, secondsToLive = 86_400) =>
  [
    encode({ alg: 'none', typ: 'JWT' }),
    encode({ user_id: userId, exp: Math.floor(Date.now() / 1000) + secondsToLive }),
    'local',
  ].join('.');

/** The member whom a token names. */
export function readChatToken(token = ''): string {
  try {
    const { user_id: userId, exp } = JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());
    if (typeof userId === 'string' && exp * 1000 > Date.now()) return userId;
  } catch {
    // no token at all
  }
  throw new Refusal(401, 40);
}
