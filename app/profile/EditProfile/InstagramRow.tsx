import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { connect, disconnect } from '@/posts/photoSharing/instagramClient';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Connects the member's gallery at the photo-sharing service, or lets it go, at once. */
export function InstagramRow({ userId }: { userId: string }) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const token = useAppSelector(({ profile }) => profile[userId]?.data?.user.instagramV2Token);
  const { submit: toggle, isBusy } = useSubmit(() => dispatch(token ? disconnect(token) : connect()));
  const title = t('profile.edit.instagram.title');
  const direction = turnedRow(isRTL(t('profile.edit.instagram.connect_btn')));
  return (
    <View style={[direction, styles.row]}>
      <View style={[direction, styles.title]}>
        <AwesomeIcon name="instagram" weight="brands" size={20} color={vardumColors.b30} />
        <Text size={16} lineHeight={22} color={vardumColors.b30}>
          {title}
        </Text>
      </View>
      <Touchable disabled={isBusy} onPress={() => void toggle()} testID="instagramToggle">
        <Text size={16} lineHeight={22} color={token ? vardumColors.red : vardumColors.azure}>
          {t(`profile.edit.instagram.${token ? 'disconnect_btn' : 'connect_btn'}`)}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'space-between',
    gap: 15,
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b90,
  },
  title: { flexShrink: 1, gap: 10 },
});
