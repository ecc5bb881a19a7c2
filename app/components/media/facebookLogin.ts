import { socialNetwork } from '@/platform/socialNetwork/socialNetwork';
import type { LoginPermission } from '@/platform/socialNetwork/types';

/** What the app reads of a member of the social network. */
const profilePermissions: LoginPermission[] = [
  'public_profile',
  'email',
  'user_friends',
  'user_hometown',
  'user_location',
  'user_gender',
];

/** Lets the member choose the account, also after an earlier login. `socialNetwork` has the token afterwards. */
export function facebookLogin(permissions = profilePermissions) {
  socialNetwork.logOut();
  return socialNetwork.logIn(permissions);
}
