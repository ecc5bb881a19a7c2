import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { SlidingSheet } from '@/components/kit/sheets/SlidingSheet';
import { Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { sharing } from '@/platform/sharing/sharing';

type Props = {
  couponCode: string;
  /** What the deal offers, with inline tags. */
  dealText: string;
  pageName?: string;
  /** Where the lower button leads: a key of "deals.deal_page_cta". */
  ctaTranslationPath: 'to_the_deal' | 'to_website' | 'to_page';
  ctaIconName: string;
  navigateToDealAction: () => void;
  onClose: () => void;
};

/** A deal's coupon code. Once it is copied, the way to the deal is open. */
export function GetCouponCodeModal({ couponCode, dealText, pageName, onClose, ...cta }: Props) {
  const { t } = useTexts();
  const [isCopied, setIsCopied] = useState(false);
  const { submit: copy } = useSubmit(() => sharing.copy(couponCode).then(() => setIsCopied(true)));

  const goToDeal = () => {
    onClose();
    cta.navigateToDealAction();
  };
  const copyColor = isCopied ? vardumColors.lightIndigo : vardumColors.white;
  const heading = { bold: true, size: 22, lineHeight: 28 };
  return (
    <SlidingSheet onClose={onClose} style={styles.sheet}>
      {() => (
        <>
          <TranslatedText {...heading} color={vardumColors.lightIndigo} style={styles.centred}>
            {dealText}
          </TranslatedText>
          <Text {...heading} center>
            {pageName}
          </Text>
          <Text center size={16} lineHeight={22} style={styles.description}>
            {t('deals.get_coupon_modal.description')}
          </Text>
          <View style={styles.coupon}>
            <Text selectable numberOfLines={1} size={16} lineHeight={22} color={vardumColors.b30} style={styles.code}>
              {couponCode}
            </Text>
            <NewTextButton
              autoWidth
              customColor={isCopied ? vardumColors.lightIndigo10 : vardumColors.lightIndigo}
              iconName={isCopied ? 'check' : 'copy'}
              iconWeight="solid"
              iconStyle={{ color: copyColor }}
              onPress={() => void copy()}
              style={styles.copy}
              textStyle={[styles.bold, { color: copyColor }]}>
              {t(`deals.get_coupon_modal.${isCopied ? 'copied' : 'copy'}`)}
            </NewTextButton>
          </View>
          <NewTextButton
            size="big50"
            customColor={vardumColors.lightIndigo}
            disabled={!isCopied}
            iconName={cta.ctaIconName}
            iconWeight="solid"
            iconStyle={styles.white}
            onPress={goToDeal}
            style={[styles.toDeal, !isCopied && styles.closed]}
            textStyle={[styles.bold, styles.white]}>
            {t(`deals.deal_page_cta.${cta.ctaTranslationPath}`)}
          </NewTextButton>
        </>
      )}
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 20, paddingTop: 35, paddingBottom: 35 + uiConstants.FOOTER_MARGIN_BOTTOM },
  centred: { textAlign: 'center' },
  description: { marginTop: 10 },
  coupon: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    height: 50,
    marginTop: 20,
    paddingLeft: 15,
    paddingRight: 4,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
  },
  code: { flexShrink: 1 },
  copy: { borderRadius: 10, paddingHorizontal: 15 },
  bold: { fontSize: 16, fontWeight: 'bold' },
  white: { color: vardumColors.white },
  toDeal: { marginTop: 20, borderRadius: 10 },
  closed: { opacity: 0.3 },
});
