import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { SuggestionItem } from '@/components/shared/entity/pages/SuggestionItem';
import { isRTL } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { DealsSelectionField } from '@/posts/deals/DealsSelectionField';
import { analytics } from '@/telemetry/analytics';

import { changePage } from './changePage';
import { readDeal, type DealEditorProps } from './dealSteps';

const { lightIndigo } = vardumColors;

/** Who offers the deal, and where it is redeemed. */
export function RedeemStep({ form, updateForm, updateTemplateData }: DealEditorProps) {
  const { t } = useTexts();
  const { page } = form;
  const question = t('post_editor.deal.redeem.promotion_by');
  const isRightToLeft = isRTL(question);
  const choosePage = () => {
    analytics.actionEvents.selectOfferBy().dispatch();
    changePage({ updateForm });
  };
  return (
    <>
      <Heading>{question}</Heading>
      <SuggestionItem
        isSecondaryStyle
        withArrow={false}
        showLocation={Boolean(page)}
        themeColor={lightIndigo}
        item={{
          title: page?.name ?? t('post_editor.deal.redeem.select_publisher_cta'),
          mediaUrl: page?.media?.url,
          location: page?.address?.fullAddress ?? undefined,
        }}
        onPressItem={choosePage}
        testID="dealPage"
      />
      <Touchable
        hitSlop={uiConstants.BTN_HITSLOP_15}
        onPress={choosePage}
        style={[turnedRow(isRightToLeft), styles.change, isRightToLeft && styles.changeOnLeft]}>
        <AwesomeIcon name="exchange-alt" weight="solid" size={12} color={lightIndigo} />
        <Text size={13} color={lightIndigo}>
          {t('post_editor.deal.redeem.change_page')}
        </Text>
      </Touchable>
      <Heading>{t('post_editor.deal.redeem.redeem_type')}</Heading>
      <View style={styles.types}>
        <DealsSelectionField
          type="redeem"
          field={{ type: readDeal(form).redeemType }}
          onChange={({ type }) => updateTemplateData({ redeemType: type })}
        />
      </View>
    </>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text bold alignLocale size={16} lineHeight={20} color={vardumColors.b30} role="heading" style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  heading: { marginHorizontal: 15, marginBottom: 15 },
  change: { alignSelf: 'flex-end', gap: 5, marginHorizontal: 15, marginBottom: 25 },
  changeOnLeft: { alignSelf: 'flex-start' },
  types: { paddingHorizontal: 15 },
});
