import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { formatAmount } from '@/components/shared/entity/texts/amounts';
import { animationAssets } from '@/core/animationAssets';
import { startCase } from '@/core/collections';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { Animation } from '@/platform/animation/animation';
import { navigationService } from '@/shell/navigation/navigationService';

import { useReferralProgram } from '../useReferralProgram';

/** Asks the member to bring friends, and tells what that earns where it is rewarded. */
export function InviteBanner() {
  const { t } = useTexts();
  const entityId = useUser()?.id;
  const { isShown: isRewarded, maxUsers = 10, sumPerUser = 5, currencyCode } = useReferralProgram();
  const wording = `people.invite_banner.${isRewarded ? 'referal_program' : 'invite_friends'}`;

  const invite = () =>
    navigationService.navigate(screenNames.InviteFriends, {
      entityId,
      inviteOrigin: startCase(componentNamesForAnalytics.PEOPLE_TAB),
    });
  const line = { size: 16, lineHeight: 22, numberOfLines: 1, color: vardumColors.white, center: !isRewarded };
  return (
    <Touchable accessible={false} role="group" activeOpacity={1} onPress={invite} testID="inviteBanner">
      <View style={styles.banner}>
        <Image withInitialDimensions={false} source={images.people.invite_banner_bg} style={StyleSheet.absoluteFill} />
        <View style={isRewarded ? styles.besidePicture : styles.whole}>
          <Text {...line} bold size={20} lineHeight={26} alignLocale={isRewarded}>
            {t(`${wording}.title`)}
          </Text>
          <Text {...line} alignLocale={isRewarded}>
            {t(`${wording}.subtitle`)}
          </Text>
          <TextButton
            size="large"
            secondary
            onPress={invite}
            style={isRewarded ? styles.ownWidth : undefined}
            testID="inviteFriendsBtn">
            {t(`${wording}.button`, { sum: formatAmount(maxUsers * sumPerUser, currencyCode) })}
          </TextButton>
        </View>
        {isRewarded && <Animation autoPlay source={animationAssets.banners.invite_banner} style={styles.animation} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 },
  whole: { flex: 1, gap: 8 },
  besidePicture: { flex: 1, gap: 8, alignItems: 'flex-start' },
  ownWidth: { alignSelf: 'flex-start' },
  animation: { width: 100, height: 100 },
});
