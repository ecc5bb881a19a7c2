import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { getCountryByCode } from '@/core/countries/countries';
import type { NationalityGroupRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { describePeopleThere, getTranslatedOriginNativesName } from '@/i18n/communityNames';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';

type Props = {
  data: readonly NationalityGroupRecord[];
  selectedId?: string;
  onSelectedSuggested: (group: NationalityGroupRecord) => void;
};

/** The groups that a newcomer without a community of their own may join instead; one can be chosen. */
export function SuggestedNationalitiesList({ data, selectedId, onSelectedSuggested }: Props) {
  const texts = useTexts();
  const renderGroup = (group: NationalityGroupRecord) => {
    const { id, originNativesName = '', defaultLanguage } = group;
    const originCountry = getCountryByCode(group.originNumericCountryCodes?.[0]);
    const destinationCountry = getCountryByCode(group.destinationNumericCountryCode);
    if (!originCountry || !destinationCountry) return null;

    const isSelected = id === selectedId;
    const destination = i18n.getTranslatedCountryName(destinationCountry);
    return (
      <Touchable
        key={id}
        role="radio"
        aria-checked={isSelected}
        activeOpacity={1}
        onPress={() => onSelectedSuggested(group)}
        style={[styles.row, isSelected && styles.selected]}
        testID={`suggestedNationality-${originCountry.name.toLowerCase()}`}>
        <Text
          center
          size={18}
          lineHeight={22}
          numberOfLines={1}
          color={isSelected ? vardumColors.white : vardumColors.b30}>
          {describePeopleThere(texts, {
            origin: getTranslatedOriginNativesName({ originNativesName, language: defaultLanguage }),
            destination,
          })}
        </Text>
      </Touchable>
    );
  };

  return (
    <View role="radiogroup" style={styles.rows}>
      {data.map(renderGroup)}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 15, paddingTop: 5, paddingBottom: 15 },
  row: {
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b30,
  },
  selected: { borderColor: vardumColors.green, backgroundColor: vardumColors.green },
});
