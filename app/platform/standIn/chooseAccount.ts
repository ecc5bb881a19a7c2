import { showWebDialog } from '../dialogs/webDialog';

/** Stands for the page where an outside service asks which account to use; null when it is closed. */
export const chooseAccount = <Account extends { name: string }>(title: string, accounts: Account[]) =>
  new Promise<Account | null>(resolve => {
    const cancel = () => resolve(null);
    showWebDialog({
      title,
      buttons: [
        ...accounts.map(account => ({ text: `Continue as ${account.name}`, onPress: () => resolve(account) })),
        { text: 'Cancel', style: 'cancel' as const, onPress: cancel },
      ],
      cancelable: true,
      onCancel: cancel,
    });
  });
