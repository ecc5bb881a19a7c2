import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { isNumber } from '@/core/collections';
import images from '@/core/images';
import { getCurrencySign } from '@/core/text/numbers';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

/** Tells that the money for the brought friends is on its way. */
export function ReferralRedeemed({ route }: Pick<ScreenProps<'ReferralRedeemed'>, 'route'>) {
  const { t } = useTexts();
  const currencyCode = useAppSelector(selectCurrencyCode);
  const { userEmail, prevNavigationKey } = route.params;
  // A link must not promise money.
  const redeemSum = useNeededParam(isNumber(route.params.redeemSum) ? route.params.redeemSum : undefined, route);
  const unit = t(`common.price_units.${currencyCode}.sign`, {
    defaultValue: currencyCode ? getCurrencySign(currencyCode) : '',
  });
  const width = (useWindowDimensions().width - 60) * 0.97;
  const text = { center: true, color: vardumColors.white };
  if (redeemSum === undefined) return null;
  return (
    <View style={styles.screen}>
      <HeaderStatusBar barStyle="light-content" />
      <Image withInitialDimensions={false} source={images.common.gradientGreen} style={StyleSheet.absoluteFill} />
      <View style={styles.middle}>
        <Image
          source={images.people.referral_redeemed_people}
          style={{ width, height: Math.round(0.488 * width), marginLeft: 0.03 * width }}
        />
        <Text {...text} bold size={42} lineHeight={50} role="heading">
          {t('referral_redeemed.title')}
        </Text>
        <Text {...text} size={18} lineHeight={25}>
          {t('referral_redeemed.text', { redeemSum, unit })}
        </Text>
      </View>
      <Touchable
        aria-label={t('common.buttons.close')}
        activeOpacity={0.7}
        // The list of friends closes as well.
        onPress={() => navigationService.goBack({ key: prevNavigationKey ?? route.key })}
        style={styles.close}
        testID="closeRedeemed">
        <AwesomeIcon name="times" size={22} color={vardumColors.white} />
      </Touchable>
      <Text {...text} size={14} lineHeight={18}>
        {t('referral_redeemed.action_summary', { email: userEmail })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    gap: 15,
    paddingHorizontal: 30,
    paddingBottom: 30 + uiConstants.FOOTER_MARGIN_BOTTOM,
    backgroundColor: vardumColors.green,
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderWidth: 1,
    borderRadius: 25,
    borderColor: vardumColors.white,
  },
});
