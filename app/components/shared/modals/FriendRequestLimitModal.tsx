import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { closeFriendRequestLimitModal } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { DialogWindow } from './DialogWindow';
import { DialogButton, DialogCard } from './parts/DialogCard';

/** Tells a member who has asked too many others to be friends. */
export function FriendRequestLimitModal() {
  const { t } = useTexts();
  const show = useAppSelector(({ general }) => general.showFriendRequestLimitModal);
  const dispatch = useAppDispatch();
  return (
    <DialogWindow show={show}>
      <DialogCard>
        <View style={styles.icon}>
          <AwesomeIcon name="user-lock" weight="solid" size={44} color={vardumColors.veryLightBlueTwo} />
          <AwesomeIcon name="user-lock" size={44} color={vardumColors.b30} style={styles.outline} />
        </View>
        <Text bold center size={18} color={vardumColors.b30} role="heading">
          {t('friend_request_limit.title')}
        </Text>
        <Text center lineHeight={22} color={vardumColors.b30}>
          {t('friend_request_limit.description')}
        </Text>
        <DialogButton onPress={() => dispatch(closeFriendRequestLimitModal())}>
          {t('friend_request_limit.approve')}
        </DialogButton>
      </DialogCard>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginBottom: 5 },
  outline: { position: 'absolute', top: 0, left: 0 },
});
