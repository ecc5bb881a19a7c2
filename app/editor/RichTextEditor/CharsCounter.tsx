import { StyleSheet } from 'react-native';

import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { count: number; minCharsCount: number; maxCharsCount: number; isTooShort: boolean };

/** How much is written of what may be, and that it isn't enough. */
export function CharsCounter({ count, minCharsCount, maxCharsCount, isTooShort }: Props) {
  const { t } = useTexts();
  const hint = t('common.form.min_range', { minLength: minCharsCount });
  return (
    <TurningRow text={hint} style={styles.row}>
      <Text forceLTR color={isTooShort ? vardumColors.red : vardumColors.green}>
        {`${count}/${maxCharsCount}`}
      </Text>
      {isTooShort && <Text color={vardumColors.red}>{hint}</Text>}
    </TurningRow>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', gap: 10, paddingHorizontal: 15, paddingTop: 10 },
});
