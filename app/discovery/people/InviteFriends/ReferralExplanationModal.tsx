import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Text } from '@/components/kit/texts/Text';
import { formatAmount } from '@/components/shared/entity/texts/amounts';
import { DialogWindow } from '@/components/shared/modals/DialogWindow';
import { DialogCard } from '@/components/shared/modals/parts/DialogCard';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { CopyDownloadLink } from './CopyDownloadLink';
import { LEAST_REFERRALS } from '../referrals/referralRules';

type Props = Omit<ComponentProps<typeof CopyDownloadLink>, 'isDarkButton'> & {
  show: boolean;
  closeModal: () => void;
  sumPerUser?: number;
  currencyCode?: string;
};

/** How a member earns money by inviting, and gets it. */
export function ReferralExplanationModal({ show, closeModal, sumPerUser = 0, currencyCode, ...link }: Props) {
  const { t } = useTexts();
  return (
    <DialogWindow show={show} onBack={closeModal}>
      <DialogCard style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text bold center size={20} lineHeight={26} color={vardumColors.b30} role="heading" style={styles.title}>
            {t('people.referral_explanation.title')}
          </Text>
          <Text center size={16} lineHeight={22} color={vardumColors.b30}>
            {t('people.referral_explanation.description', {
              sumPerUser: formatAmount(sumPerUser, currencyCode),
              maxRedeem: formatAmount(LEAST_REFERRALS * sumPerUser, currencyCode),
            })}
          </Text>
          <CopyDownloadLink {...link} isDarkButton />
        </ScrollView>
        <IconButton
          isAwesomeIcon
          name="times"
          iconColor="b30"
          aria-label={t('common.buttons.close')}
          onPress={closeModal}
          style={styles.close}
          testID="closeReferralExplanation"
        />
      </DialogCard>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, marginVertical: 30, padding: 0 },
  content: { gap: 20, padding: 20 },
  title: { paddingHorizontal: 25 },
  close: { position: 'absolute', top: 10, right: 10 },
});
