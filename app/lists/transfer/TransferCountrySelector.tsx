import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { CountryIcon } from '@/components/shared/CountryIcon';
import { useSlideUpModal } from '@/components/shared/useSlideUpModal';
import { getCountryByCode } from '@/core/countries/countries';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { translateCountry } from '@/search/countrySearch';
import { SearchCountry } from '@/search/SearchCountry';

import { INPUT_HEIGHT, modalContentStyles } from './formStyles';

type Props = {
  /** ISO 3166-1 numeric. */
  value?: number;
  onSelect: (countryCode: number) => void;
};

/** The country that the money goes to. */
export function TransferCountrySelector({ value, onSelect }: Props) {
  const { t, locale } = useTexts();
  const { showModal, hideModal } = useSlideUpModal();
  const country = getCountryByCode(value);
  const text = country ? translateCountry(country, locale) : t('list.forms.country_selector_placeholder');

  const open = () =>
    showModal({
      content: (
        <View style={modalContentStyles}>
          <SearchCountry
            withActiveCheckbox
            isOnboarding={false}
            mainColor={vardumColors.lightIndigo}
            selectedCountry={country}
            onClose={hideModal}
            onSelectResult={chosen => {
              onSelect(chosen.country.countryCode);
              hideModal();
            }}
          />
        </View>
      ),
    });
  return (
    <Touchable
      activeOpacity={0.8}
      hitSlop={0}
      onPress={open}
      style={[turnedRow(isRTL(text)), styles.field]}
      testID="transferCountry">
      {country ? (
        <CountryIcon countryCode={country.countryCode} size={30} />
      ) : (
        <AwesomeIcon name="search" weight="solid" size={20} color={vardumColors.b30} />
      )}
      <Text size={16} numberOfLines={1} color={vardumColors.b30} style={styles.name}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: {
    gap: 15,
    height: INPUT_HEIGHT,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.transparent,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
  name: { flexShrink: 1 },
});
