import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { GenericEmptyState } from '@/components/kit/states/emptyStates/GenericEmptyState';
import { Spinner } from '@/components/kit/states/Spinner';
import { Text } from '@/components/kit/texts/Text';
import { formatAmount } from '@/components/shared/entity/texts/amounts';
import { FailedLoading } from '@/components/shared/FailedLoading';
import { GenericConfirmationModal } from '@/components/shared/modals/GenericConfirmationModal';
import { get } from '@/core/collections';
import type { MemberRecord } from '@/core/records/member';
import { isRegionalOrNationalManager } from '@/core/roles';
import { uiConstants, vardumColors } from '@/core/tokens';
import { referrerStatus } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import { apiCommand } from '@/store/requests/apiCommand';
import { apiQuery } from '@/store/requests/apiQuery';
import { slotPath } from '@/store/slots/paths';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import { getRedeemStatus, getRedeemSum, getReferrers } from './referralRules';
import { ReferrerRow } from './ReferrerRow';
import { TitleBetweenLines } from '../TitleBetweenLines';
import { useReferralProgram } from '../useReferralProgram';

const { ELIGIBLE, REDEEM_IN_PROGRESS, REDEEMED } = referrerStatus;

/** The server's code for a member whose e-mail address isn't verified. */
const NOT_VERIFIED = 18;

type Referred = { referrers: readonly MemberRecord[]; totalRedeemed?: number };

/** Loads whom the member has brought into the app: nothing until it is known. After a failure it can be tried again. */
function useReferred() {
  const dispatch = useAppDispatch();
  const [referred, setReferred] = useState<Referred>();
  const [hasFailed, setHasFailed] = useState(false);
  const load = () =>
    dispatch(
      apiQuery({ reducerStatePath: slotPath('users', 'referrers'), query: { domain: 'users', key: 'getReferrers' } }),
    ).then(
      ({ data }) => setReferred({ referrers: data.data, totalRedeemed: data.totalRedeemed }),
      () => setHasFailed(true),
    );
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  const retry = () => {
    setHasFailed(false);
    void load();
  };
  return { referred, setReferred, retry: hasFailed ? retry : undefined };
}

/** The friends who have come by the member's invitations, and the money that they are worth. */
export function ReferralProgramStatus({ navigation, route }: ScreenProps<'ReferralProgramStatus'>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const program = useReferralProgram();
  const { referred, setReferred, retry } = useReferred();
  const [isUnverified, setIsUnverified] = useState(false);
  const { referrers, totalRedeemed } = referred ?? { referrers: [] };

  const earnings = { referrers, totalRedeemed, program, isInsider: isRegionalOrNationalManager(user) };
  const sum = getRedeemSum(earnings);
  const { isRedeemable, message } = getRedeemStatus(earnings);
  const eligible = getReferrers(referrers, ELIGIBLE);
  const others = getReferrers(referrers, REDEEM_IN_PROGRESS, REDEEMED);

  const redeem = async () => {
    const userEmail = user?.email ?? '';
    await dispatch(
      apiCommand('refProgram.redeem', { requesterEmail: userEmail, userIdsToRedeem: eligible.map(({ id }) => id) }),
    );
    setReferred({
      totalRedeemed,
      referrers: referrers.map(each =>
        eligible.includes(each) ? { ...each, contextData: { refStatus: REDEEM_IN_PROGRESS } } : each,
      ),
    });
    analytics.actionEvents.redeemClicked({ amount: sum, numOfRedeems: eligible.length }).dispatch();
    // The member may have gone on meanwhile.
    if (!navigation.isFocused()) return;
    navigationService.navigate(screenNames.ReferralRedeemed, {
      redeemSum: sum,
      userEmail,
      prevNavigationKey: route.key,
    });
  };
  const { submit, isBusy } = useSubmit(redeem, err => {
    const errCode = get(err, 'response.data.error.code');
    if (errCode === NOT_VERIFIED) {
      setIsUnverified(true);
      return;
    }
    Logger.error({ errType: 'redeemReferrals', errCode, err });
    ErrorModal.showAlert();
  });

  if (retry) return <FailedLoading onRetry={retry} />;
  if (!referred) return <Spinner center />;
  if (referrers.length === 0) {
    return (
      <GenericEmptyState
        iconName="child"
        headerText={t('referral_program_status.empty_state.title')}
        bodyText={t('referral_program_status.empty_state.body')}
      />
    );
  }
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.list}>
        {eligible.map((each, index) => (
          <ReferrerRow key={each.id} user={each} hasBottomBorder={index < eligible.length - 1} />
        ))}
        {others.length > 0 && (
          <View style={styles.title}>
            <TitleBetweenLines>{t('referral_program_status.redeemed_users_title')}</TitleBetweenLines>
          </View>
        )}
        {others.map((each, index) => (
          <ReferrerRow key={each.id} user={each} hasBottomBorder={index < others.length - 1} />
        ))}
      </ScrollView>
      <View style={styles.redeem}>
        <NewTextButton
          size="big50"
          customColor={isRedeemable ? vardumColors.green : vardumColors.b80}
          disabled={!isRedeemable}
          busy={isBusy}
          onPress={() => void submit()}
          textStyle={styles.label}
          testID="redeemBtn">
          {t('referral_program_status.redeem_button', { sum: formatAmount(sum, program.currencyCode) })}
        </NewTextButton>
        {message && (
          <Text center size={13} lineHeight={16} color={vardumColors.b60}>
            {t(`referral_program_status.redeem_button_disabled_messages.${message}`)}
          </Text>
        )}
      </View>
      <VerifyEmailModal show={isUnverified} close={() => setIsUnverified(false)} />
    </View>
  );
}

function VerifyEmailModal({ show, close }: { show: boolean; close: () => void }) {
  const { t } = useTexts();
  const openSettings = () => {
    navigationService.navigate(screenNames.Settings);
    close();
  };
  return (
    <GenericConfirmationModal
      show={show}
      headerText={t('referral_program_status.unverified_mail_modal.title')}
      confirmText={t('referral_program_status.unverified_mail_modal.confirm_button')}
      cancelText={t('referral_program_status.unverified_mail_modal.cancel_button')}
      confirmTextColor={vardumColors.green}
      onConfirm={openSettings}
      onCancel={close}>
      <Text center size={16} lineHeight={22} color={vardumColors.b30}>
        {t('referral_program_status.unverified_mail_modal.text')}
      </Text>
    </GenericConfirmationModal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  // Leaves room for the button.
  list: { paddingHorizontal: 15, paddingBottom: 105 + uiConstants.FOOTER_MARGIN_BOTTOM },
  title: { paddingVertical: 15 },
  redeem: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    gap: 8,
    padding: 15,
    paddingBottom: 15 + uiConstants.FOOTER_MARGIN_BOTTOM,
    backgroundColor: vardumColors.white,
  },
  label: { fontWeight: 'bold', color: vardumColors.white },
});
