import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { compact } from '@/core/collections';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { impersonate } from '@/shell/session/impersonation';
import { getConnectedAcounts } from '@/shell/session/memberDetails';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsAppAdmin } from '@/store/selectors/member';

import { ImpersonationModal } from './ImpersonationModal';

/** Lets administrators act as one of the accounts that are theirs to use, whatever the route was opened with. */
export function ConnectedUsersList({ route }: ScreenProps<'ConnectedUsersList'>) {
  const { params } = route;
  const given = useNeededParam(params.connectedAccounts, route);
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const isAdmin = useAppSelector(selectIsAppAdmin);
  const own = useAppSelector(({ auth }) => auth.user?.connectedAccounts?.data) ?? [];
  const [userToSpoof, setUserToSpoof] = useState<MemberRecord>();
  const [showModal, setShowModal] = useState(false);
  const { submit: spoof, isBusy } = useSubmit(() => {
    setShowModal(false);
    return userToSpoof && dispatch(impersonate({ userId: userToSpoof.id }));
  });
  const begin = (account: MemberRecord) => {
    setUserToSpoof(account);
    setShowModal(true);
  };

  useEffect(() => {
    // Without its answer the list stays empty; the request reports the failure.
    if (isAdmin) dispatch(getConnectedAcounts()).catch(() => {});
  }, [dispatch, isAdmin]);

  if (!isAdmin || !given) return null;
  const accounts = given.filter(({ id }) => own.some(account => account.id === id));
  return (
    <View style={styles.screen}>
      <ScrollView>
        {accounts.map(account => (
          <View key={account.id} style={styles.row}>
            <Avatar
              size="small"
              linkable={false}
              entityType={entityTypes.USER}
              themeColor={account.themeColor}
              thumbnail={account.media?.thumbnail}
              name={account.name}
            />
            <View style={styles.texts}>
              <Text medium size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30}>
                {account.name}
              </Text>
              <Text size={13} lineHeight={17} numberOfLines={2} color={vardumColors.b60}>
                {compact([account.journey?.originCountry?.name, account.contextData?.community?.city]).join(' -> ')}
              </Text>
            </View>
            <TextButton secondary size="medium" disabled={isBusy} onPress={() => begin(account)} testID="spoofBtn">
              {t('profile.settings.connected_accounts.spoof')}
            </TextButton>
          </View>
        ))}
      </ScrollView>
      <ImpersonationModal
        show={showModal}
        isSoundEnabled={params.isSoundEnabled === true}
        onReady={() => void spoof()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  texts: { flex: 1 },
});
