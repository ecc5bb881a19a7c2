import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { mirrored, turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { formatAmount } from '@/components/shared/entity/texts/amounts';
import { animationAssets } from '@/core/animationAssets';
import { startCase } from '@/core/collections';
import images from '@/core/images';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { Animation } from '@/platform/animation/animation';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = {
  /** Bringing friends is rewarded. */
  isReferralProgramActive: boolean;
  /** As much as the member can earn. */
  maxRedeem: number;
  currencyCode?: string;
};

/** Asks the member to bring friends, and tells what that earns where it is rewarded. */
export function InviteBanner({ isReferralProgramActive: isRewarded, maxRedeem, currencyCode }: Props) {
  const { t } = useTexts();
  const entityId = useUser()?.id;
  const wording = `people.invite_banner.${isRewarded ? 'referal_program' : 'invite_friends'}`;

  const invite = () =>
    navigationService.navigate(screenNames.InviteFriends, {
      entityId,
      inviteOrigin: startCase(componentNamesForAnalytics.PEOPLE_TAB),
    });
  const title = t(`${wording}.title`);
  const isRightToLeft = isRTL(title);
  // One line in most languages.
  const line = { numberOfLines: 2, color: vardumColors.white, center: !isRewarded, alignLocale: isRewarded };
  return (
    <Touchable accessible={false} role="group" activeOpacity={1} onPress={invite} testID="inviteBanner">
      <View style={[turnedRow(isRightToLeft), styles.banner]}>
        <Image
          withInitialDimensions={false}
          source={images.people.invite_banner_bg}
          style={[StyleSheet.absoluteFill, mirrored(isRightToLeft)]}
        />
        {isRewarded && (
          <Animation
            autoPlay
            source={animationAssets.banners.invite_banner}
            style={[styles.animation, isRightToLeft ? styles.animationAtLeft : styles.animationAtRight]}
          />
        )}
        <View style={styles.texts}>
          <Text
            {...line}
            bold
            // The Hebrew text begins with the mark that stands at its left end.
            forceLTR={title.startsWith('!')}
            size={20}
            lineHeight={26}
            style={isRewarded && isRightToLeft && styles.right}>
            {title}
          </Text>
          <Text {...line} size={16} lineHeight={22}>
            {t(`${wording}.subtitle`)}
          </Text>
          <TextButton
            size="large"
            secondary
            fitToSize={!isRewarded}
            onPress={invite}
            style={isRewarded && (isRightToLeft ? styles.atRight : styles.atLeft)}
            testID="inviteFriendsBtn">
            {t(`${wording}.button`, { sum: formatAmount(maxRedeem, currencyCode) })}
          </TextButton>
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { padding: 15 },
  texts: { flex: 1, gap: 8 },
  right: { textAlign: 'right' },
  atLeft: { alignSelf: 'flex-start' },
  atRight: { alignSelf: 'flex-end' },
  // The texts may reach into it on a narrow phone.
  animation: { position: 'absolute', width: 100, height: 100 },
  animationAtLeft: { left: 15 },
  animationAtRight: { right: 15 },
});
