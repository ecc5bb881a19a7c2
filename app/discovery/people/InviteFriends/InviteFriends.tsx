import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { mirrored, TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { getTranslatedName } from '@/core/countries/countries';
import images from '@/core/images';
import { isRTL } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { downloadLinks } from '@/core/vocabulary/links';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

import { CopyDownloadLink } from './CopyDownloadLink';
import { enrichUrl } from './enrichUrl';
import { InvitationCards } from './InvitationCards';
import { ReferralExplanationModal } from './ReferralExplanationModal';
import { ReferralProgramAnnotation } from './ReferralProgramAnnotation';
import { useReferralProgram } from '../useReferralProgram';

const openReferrals = () => navigationService.navigate(screenNames.ReferralProgramStatus);

/** All ways to bring a friend, each with a link that tells who has invited. */
export function InviteFriends({ route }: Pick<ScreenProps<'InviteFriends'>, 'route'>) {
  const { t, locale } = useTexts();
  const user = useUser();
  const program = useReferralProgram();
  const [isExplained, setIsExplained] = useState(false);
  const isSmall = useWindowDimensions().height <= uiConstants.NORMAL_DEVICE_HEIGHT;

  const { inviteOrigin: origin } = route.params;
  // A link may name somebody else, who would then be paid for the friends.
  const entityId = user?.id ?? route.params.entityId ?? '';
  const { active, sumPerUser, maxUsers = 0, currencyCode } = program;
  const links = {
    enrichUrl: (link: string) => enrichUrl(link, { entityId, active, sumPerUser }),
    analyticsData: { userId: entityId, origin },
  };
  const countryName = user?.nationalityGroup?.destinationCountryName;
  const statusText = t('people.referral_status_button');
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.content, isSmall && styles.tight]}>
      {program.isShown ? (
        <ReferralProgramAnnotation
          isWithExplanationLink
          onShowExplanationPress={() => setIsExplained(true)}
          maxToRedeem={maxUsers * (sumPerUser ?? 0)}
          currencyCode={currencyCode}
        />
      ) : (
        <>
          <Image withInitialDimensions={false} source={images.people.invite_banner_friends_bg} style={styles.picture} />
          <Text
            bold
            center
            role="heading"
            size={isSmall ? 18 : 22}
            lineHeight={isSmall ? 25 : 35}
            color={vardumColors.b30}
            style={styles.inset}>
            {t('people.invite_banner.invite_friends.title')}
          </Text>
          <Text center size={16} lineHeight={22} color={vardumColors.b30} style={styles.inset}>
            {t('people.invite_banner.invite_friends.subtitle')}
          </Text>
        </>
      )}
      <InvitationCards
        {...links}
        destinationCountry={getTranslatedName({ countryName, language: locale }) || countryName}
      />
      <CopyDownloadLink {...links} downloadLink={downloadLinks.download} />
      {program.isShown && (
        <Touchable activeOpacity={0.6} onPress={openReferrals} testID="referralStatusBtn">
          <TurningRow text={statusText} style={styles.status}>
            <Text bold size={16} lineHeight={22} color={vardumColors.green}>
              {statusText}
            </Text>
            <AwesomeIcon
              name="arrow-circle-right"
              weight="solid"
              size={16}
              color={vardumColors.green}
              style={mirrored(isRTL(statusText))}
            />
          </TurningRow>
        </Touchable>
      )}
      <ReferralExplanationModal
        {...links}
        show={isExplained}
        closeModal={() => setIsExplained(false)}
        downloadLink={downloadLinks.download}
        sumPerUser={sumPerUser}
        currencyCode={currencyCode}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  content: { gap: 20, paddingHorizontal: 15, paddingBottom: 40 },
  tight: { gap: 12 },
  picture: { height: 204, marginHorizontal: -15 },
  inset: { paddingHorizontal: 15 },
  status: { justifyContent: 'center', gap: 8 },
});
