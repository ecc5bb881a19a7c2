import { StyleSheet } from 'react-native';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { DialogWindow } from '@/components/shared/modals/DialogWindow';
import { DialogCard } from '@/components/shared/modals/parts/DialogCard';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { logout } from '@/shell/session/signOut';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { selectMemberId } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { Answers } from './Answers';

type Props = { isModalVisible: boolean; onCancelAction: () => void };

/** The last question before the account is gone. */
export function DeleteAccountConfirmationModal({ isModalVisible, onCancelAction }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectMemberId) ?? '';
  const word = (key: string) => t(`profile.settings.delete_account.delete_permanently.confirmation_modal.${key}`);

  const { submit: deleteAccount, isBusy } = useSubmit(async () => {
    await dispatch(apiCommand('users.delete', { userId }));
    analytics.actionEvents.deleteAccount().dispatch();
    await dispatch(logout());
  });
  return (
    <DialogWindow show={isModalVisible}>
      <DialogCard style={styles.card} testID="deleteAccountConfirmationModal">
        <AwesomeIcon name="exclamation-circle" weight="solid" size={40} color={vardumColors.red} />
        <Text bold center size={20} lineHeight={26} color={vardumColors.b30} role="heading">
          {word('title')}
        </Text>
        <Text center size={15} lineHeight={21} color={vardumColors.b60}>
          {word('info')}
        </Text>
        <Answers
          isRow
          isBusy={isBusy}
          confirmText={word('confirm')}
          cancelText={word('cancel')}
          confirmColor={vardumColors.red}
          onConfirm={() => void deleteAccount()}
          onCancel={onCancelAction}
          testID="deleteAccountConfirmationBtn"
        />
      </DialogCard>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({ card: { alignItems: 'center', gap: 15 } });
