import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { UserRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { IconButton } from '../../buttons/IconButton';
import { Touchable } from '../../buttons/Touchable';
import { Avatar } from '../../pictures/Avatar';
import { Text } from '../../texts/Text';

type Props = { user?: UserRecord | null; onPressProfile: () => void; onPressClose: () => void };

/** The signed-in member, whose profile opens by a press, and the way out of the menu. */
export function AppMenuHeader({ user, onPressProfile, onPressClose }: Props) {
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  return (
    <View style={styles.header}>
      <Touchable onPress={onPressProfile} testID="viewProfileBtn" style={styles.profile}>
        <Avatar
          linkable={false}
          size="extraBig"
          entityId={user?.id}
          name={user?.name}
          themeColor={user?.themeColor}
          thumbnail={user?.media?.thumbnail}
          imageStyle={styles.avatar}
        />
        <Text
          bold
          size={24}
          lineHeight={24}
          numberOfLines={1}
          color={vardumColors.gunmetal}
          style={[styles.name, { maxWidth: width - 155 }]}>
          {user?.name}
        </Text>
        <Text bold size={16} lineHeight={19} color={vardumColors.aquaMarineTwo}>
          {t('appMenu.profile')}
        </Text>
      </Touchable>
      <IconButton
        isAwesomeIcon
        name="times"
        iconSize={22}
        iconColor="b30"
        aria-label={t('common.buttons.close')}
        onPress={onPressClose}
        style={styles.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    marginHorizontal: 15,
    paddingTop: 15,
    paddingBottom: 18,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.veryLightPink,
  },
  profile: { alignItems: 'center' },
  avatar: { borderRadius: 15, borderWidth: 0 },
  // The line is too low for a "g", which the cut of a long name would take the foot off.
  name: { marginTop: 20, marginBottom: 3, paddingBottom: 5 },
  close: { position: 'absolute', top: 15, right: 0 },
});
