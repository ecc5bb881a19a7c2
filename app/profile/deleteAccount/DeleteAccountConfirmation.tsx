import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';

import { DeletionStep } from './DeletionStep';
import { TurnOffStep } from './TurnOffStep';

/** Either fewer messages, or the end of the account. */
export function DeleteAccountConfirmation({ route }: ScreenProps<'DeleteAccountConfirmation'>) {
  const { deleteAccount, turnOffFlags } = route.params;
  const choice = useNeededParam(deleteAccount ? 'delete' : turnOffFlags, route);
  if (choice === undefined) return null;
  return choice === 'delete' ? <DeletionStep /> : <TurnOffStep turnOffFlags={choice} />;
}
