import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import type { UserTotals } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { apiQuery } from '@/store/requests/apiQuery';
import { selectMemberId } from '@/store/selectors/member';

import { Answers } from './Answers';
import { DeleteAccountConfirmationModal } from './DeleteAccountConfirmationModal';
import { LeavingPage } from './LeavingPage';
import { PALE_RED } from './looks';
import { SettingsBox } from './SettingsBox';

const losses: [key: string, total: keyof UserTotals][] = [
  ['friends', 'friends'],
  ['posts', 'posts'],
  ['groups', 'groups'],
  ['pages', 'pages'],
  ['events', 'events'],
  ['Saves', 'saves'],
];

/** Tells what will be gone, and asks once more. */
export function DeletionStep() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectMemberId) ?? '';
  const [totals, setTotals] = useState<UserTotals>();
  const [isAsked, setIsAsked] = useState(false);
  const word = (key: string) => t(`profile.settings.delete_account.delete_permanently.${key}`);

  useEffect(() => {
    // Without them the member can go all the same; the request reports its failure.
    dispatch(apiQuery({ query: { domain: 'users', key: 'getUserTotals', params: { userId } } })).then(
      ({ data }) => setTotals(data.data),
      () => {},
    );
  }, [dispatch, userId]);

  return (
    <LeavingPage title={word('title')} text={word('info')}>
      {losses.map(([key, total]) => (
        <SettingsBox
          key={total}
          title={word(`deleted_entities.${key}`)}
          titleColor={vardumColors.red}
          boxColor={PALE_RED}
          rightComponent={
            <View style={styles.badge}>
              {totals ? (
                <Text bold center size={14} lineHeight={20} color={vardumColors.white}>
                  {totals[total]}
                </Text>
              ) : (
                <ActivityIndicator size="small" color={vardumColors.white} />
              )}
            </View>
          }
        />
      ))}
      <Answers
        confirmText={word('confirm')}
        cancelText={word('cancel')}
        confirmColor={vardumColors.red}
        onConfirm={() => setIsAsked(true)}
        onCancel={() => navigationService.goBack()}
        testID="deletePermanetlyAccountBtn"
      />
      <DeleteAccountConfirmationModal isModalVisible={isAsked} onCancelAction={() => setIsAsked(false)} />
    </LeavingPage>
  );
}

const styles = StyleSheet.create({
  badge: {
    justifyContent: 'center',
    minWidth: 32,
    height: 26,
    paddingHorizontal: 8,
    borderRadius: 13,
    backgroundColor: vardumColors.red,
  },
});
