import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Image } from '@/components/media/Image';
import { EntityAction } from '@/components/shared/entity/action/EntityAction';
import { convertOfferToTranslatedString } from '@/components/shared/entity/texts/dealTexts';
import { getCommunityCurrencyCode } from '@/core/communityFeatures';
import images from '@/core/images';
import type { PostRecord } from '@/core/records/post';
import { prefixWebsite } from '@/core/text/urls';
import { uiConstants, vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { describeDeal } from './describeDeal';
import { GetCouponCodeModal } from './GetCouponCodeModal';
import { getDaysLeft } from './getDaysLeft';

/** A sheet that opens while the keyboard closes would jump. */
const KEYBOARD_TIME = 500;

/** What a member does with a deal, at the bottom of its page: get its code, go to it, ask about it. */
export function DealPostPageCTA({ post: deal }: { post: PostRecord }) {
  const texts = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const member = useAppSelector(selectMember);
  const [isCodeShown, setIsCodeShown] = useState(false);
  const { pageId, page, templateData = {} } = deal.payload ?? {};
  const { offer, price, website, endTime } = templateData;
  const { couponCode, directLink } = offer ?? {};

  const link = directLink || website;
  const path = directLink ? 'to_the_deal' : website ? 'to_website' : 'to_page';
  const isOwn = page?.ownedByYou || page?.owners?.some(({ userId }) => userId === member?.id);
  const hasContact = Boolean(pageId && page?.owners?.length && !isOwn);
  const told = describeDeal(deal, member);

  const goToDeal = () => {
    if (link) navigationService.navigate(screenNames.WebView, { url: prefixWebsite(link) });
    else navigationService.navigate(screenNames.PageView, { entityId: pageId });
    analytics.actionEvents.clickedOnToTheDeal({ ...told, toWebsite: Boolean(link) }).dispatch();
  };
  const showCode = () => {
    keyboard.dismiss();
    setTimeout(() => setIsCodeShown(true), KEYBOARD_TIME);
    analytics.actionEvents.clickedOnGetCouponCode(told).dispatch();
  };

  // The server closes a deal; a page that was opened before shows it as open.
  if (getDaysLeft(endTime) === 0) return null;

  const colour = hasContact ? vardumColors.lightIndigo : vardumColors.white;
  return (
    <View style={[turnedRow(isRightToLeft), styles.bar]}>
      <Image source={images.common.gradientPaleGreyTwo} resizeMode="stretch" style={styles.fade} />
      {hasContact && (
        <View style={!couponCode && styles.half}>
          <EntityAction
            isPostPage
            isMessageActionOnly
            isMessageActionFixedWidth={Boolean(couponCode)}
            withOriginalPadding={false}
            data={deal}
            actor={page}
            contentType={postTypes.DEAL}
            entityType={entityTypes.POST}
            extraAnalyticsAction={() => analytics.actionEvents.clickedOnContactDeal(told).dispatch()}
          />
        </View>
      )}
      <NewTextButton
        iconName={couponCode || directLink ? 'tags' : website ? 'globe-americas' : 'globe'}
        iconWeight="solid"
        iconStyle={{ color: colour }}
        customColor={hasContact ? vardumColors.white : vardumColors.lightIndigo}
        onPress={couponCode ? showCode : goToDeal}
        style={[styles.half, styles.button]}
        textStyle={[styles.label, { color: colour }]}>
        {texts.t(`deals.deal_page_cta.${couponCode ? 'get_coupon_code' : path}`)}
      </NewTextButton>
      {isCodeShown && couponCode && (
        <GetCouponCodeModal
          couponCode={couponCode}
          dealText={convertOfferToTranslatedString(
            { price, offer, currencyCode: getCommunityCurrencyCode(member) },
            texts,
          )}
          pageName={page?.name}
          ctaTranslationPath={path}
          ctaIconName={directLink ? 'tags' : 'globe-americas'}
          navigateToDealAction={goToDeal}
          onClose={() => setIsCodeShown(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
    marginBottom: uiConstants.FOOTER_MARGIN_BOTTOM,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  fade: { position: 'absolute', top: -30, left: 0, right: 0, width: undefined, height: 30, pointerEvents: 'none' },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  button: { height: 50, borderRadius: 10, borderColor: vardumColors.lightIndigo },
  label: { fontSize: 16, fontWeight: 'bold' },
});
