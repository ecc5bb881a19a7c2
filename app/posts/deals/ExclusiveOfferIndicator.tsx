import { StyleSheet, View } from 'react-native';

import { VardumIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  /** One word, without the app's symbol. */
  isExclusiveOnly?: boolean;
};

/** Tells that a deal is for the app's members alone. */
export function ExclusiveOfferIndicator({ isExclusiveOnly = false }: Props) {
  const { t } = useTexts();
  return (
    <View style={styles.row}>
      {!isExclusiveOnly && (
        <VardumIcon name="vardum-symbol" size={20} color={vardumColors.green} style={styles.symbol} />
      )}
      <Text bold size={13} color={vardumColors.green}>
        {t(`common.indicators.${isExclusiveOnly ? 'exclusive_only' : 'exclusive_offer'}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 3 },
  symbol: { marginLeft: -2 },
});
