import { StyleSheet, View } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Spinner } from '@/components/kit/states/Spinner';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { getDeliveryText } from './deliveryText';
import type { ShownQuote } from './useQuote';

/** What arrives of the member's money, what it costs, and when it is there. */
export function QuoteRows({ quote }: { quote: ShownQuote }) {
  const texts = useTexts();
  const { t } = texts;
  const { targetAmount, targetCurrencyCode, fee, sourceCurrencyCode, deliveryEstimateMinutes } = quote;
  if (quote.isLoading) return <Spinner size="small" color={vardumColors.lightIndigo} style={styles.spinner} />;
  if (!targetAmount && !deliveryEstimateMinutes) return null;

  const hasFee = fee !== undefined && fee !== null;
  return (
    <View style={styles.rows}>
      {Boolean(targetAmount) && (
        <QuoteRow
          icon="sack"
          iconColor={vardumColors.lightIndigo}
          text={t('list.item.view.offer.recieve', { targetAmount: numberWithCommas(targetAmount), targetCurrencyCode })}
        />
      )}
      {Boolean(targetAmount) && hasFee && (
        <QuoteRow
          icon="coin"
          text={t('list.item.view.offer.fees', { fee: numberWithCommas(fee) || '0', sourceCurrencyCode })}
        />
      )}
      {Boolean(deliveryEstimateMinutes) && (
        <QuoteRow
          icon="clock"
          text={t('list.item.view.offer.transfer_in', {
            deliveryEstimate: getDeliveryText(deliveryEstimateMinutes ?? 0, texts),
          })}
        />
      )}
    </View>
  );
}

type RowProps = { icon: string; iconColor?: string; text: string };

const QuoteRow = ({ icon, iconColor = vardumColors.b70, text }: RowProps) => (
  <TurningRow text={text} style={styles.row}>
    <View style={styles.icon}>
      <AwesomeIcon name={icon} weight="light" size={13} color={iconColor} />
    </View>
    <TranslatedText size={13} lineHeight={22} style={styles.text}>
      {text}
    </TranslatedText>
  </TurningRow>
);

const styles = StyleSheet.create({
  rows: { marginTop: 10, marginHorizontal: 15 },
  spinner: { margin: 10 },
  row: { gap: 6 },
  icon: { alignItems: 'center', width: 16 },
  text: { flexShrink: 1 },
});
