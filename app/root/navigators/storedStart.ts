import { misc, user } from '@/core/storage/storedItems';
import { i18n } from '@/i18n/i18n';

/** Where this device left off: with a member, in the midst of a sign-up, or as a visitor's. */
export async function readStoredStart() {
  const [member, device] = await Promise.all([user.get(), misc.get(), i18n.whenStarted()]);
  const isSigningUp = Boolean(member ? device?.isNewUser : device?.nationalityChoices);
  return { member, device, isSigningUp, isVisitor: !member && !isSigningUp };
}
