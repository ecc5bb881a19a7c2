import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { rightToLeft, Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { CountriesIcons } from '@/components/shared/CountriesIcons';
import { getTranslatedName } from '@/core/countries/countries';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { INPUT_HEIGHT } from './formStyles';
import { getSourceCountry } from './transferCountries';
import type { TransferFormValues } from './TransferMoney';

type Props = Omit<TransferFormValues, 'sourceCountryCode'> & { onPress: () => void };

/** For what the offers below were asked. A press leads back to the form. */
export function ListTransferMoneyHeader({
  targetCountryCode,
  sourceAmount,
  sourceCurrencyCode,
  targetCurrencyCode,
  onPress,
}: Props) {
  const { t, locale } = useTexts();
  const sourceCountryCode = getSourceCountry(useUser());
  // The names and codes within are Latin in every language.
  const isRightToLeft = useIsRightToLeft();
  const box = [turnedRow(isRightToLeft), styles.box];
  const aligned = isRightToLeft && rightToLeft;
  const say = (name: string, values?: object) => t(`list.view.transfer_money.${name}`, { ...values });
  return (
    <View style={styles.header}>
      <Touchable hitSlop={0} onPress={onPress} style={box} testID="transferCountries">
        <View style={styles.texts}>
          <Text size={12} lineHeight={15} color={vardumColors.b60} style={aligned}>
            {say('countries.title')}
          </Text>
          <TranslatedText size={15} lineHeight={20} numberOfLines={1} style={aligned}>
            {say('countries.text', {
              sourceCountryName: getTranslatedName({ countryCode: sourceCountryCode, language: locale }),
              targetCountryName: getTranslatedName({ countryCode: targetCountryCode, language: locale }),
            })}
          </TranslatedText>
        </View>
        <CountriesIcons
          size={25}
          isOverlap={false}
          originCountry={{ countryCode: sourceCountryCode }}
          destinationCountry={{ countryCode: targetCountryCode }}
        />
      </Touchable>
      <Touchable hitSlop={0} onPress={onPress} style={box} testID="transferAmounts">
        <View style={styles.texts}>
          <Text size={12} lineHeight={15} color={vardumColors.b60} style={aligned}>
            {say('amount.title')}
          </Text>
          <TranslatedText size={15} lineHeight={20} numberOfLines={1} style={aligned}>
            {say('amount.text', { sourceAmount: `${sourceAmount} ${sourceCurrencyCode}`, targetCurrencyCode })}
          </TranslatedText>
        </View>
      </Touchable>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text bold size={12} lineHeight={16} color={vardumColors.b60} style={styles.heading}>
          {say('items_title').toUpperCase()}
        </Text>
        <View style={styles.line} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 10, marginTop: uiConstants.NAVBAR_HEIGHT + 20, marginHorizontal: 15 },
  box: {
    gap: 10,
    height: INPUT_HEIGHT,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  texts: { flex: 1 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 10 },
  line: { flex: 1, height: 1, backgroundColor: vardumColors.b90 },
  heading: { flexShrink: 1, textAlign: 'center' },
});
