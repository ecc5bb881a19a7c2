import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { castShadow, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { closeFriendRequestLimitModal } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { DialogWindow } from './DialogWindow';

/** Tells a member who has asked too many others to be friends. */
export function FriendRequestLimitModal() {
  const { t } = useTexts();
  const show = useAppSelector(({ general }) => general.showFriendRequestLimitModal);
  const dispatch = useAppDispatch();
  return (
    <DialogWindow show={show}>
      <View style={styles.card}>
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
        <NewTextButton
          size={NewTextButton.sizes.big60Wrapper}
          customColor={vardumColors.green}
          onPress={() => dispatch(closeFriendRequestLimitModal())}
          style={styles.button}
          textStyle={styles.buttonText}>
          {t('friend_request_limit.approve')}
        </NewTextButton>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 20,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
    ...castShadow(vardumColors.modalShadow, 10, 20),
  },
  icon: { alignSelf: 'center', marginBottom: 5 },
  outline: { position: 'absolute', top: 0, left: 0 },
  button: { height: 50, marginTop: 10, borderRadius: 10 },
  buttonText: { fontWeight: 'bold', color: vardumColors.white },
});
