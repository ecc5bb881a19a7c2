import { StyleSheet, View } from 'react-native';

import { countries } from '@/core/countries/countries';
import { vardumColors } from '@/core/tokens';
import { SearchCountry, type SearchCountryProps } from '@/search/SearchCountry';

import type { Examples } from '../examples';

const suggested = countries.filter(({ alpha2 }) => ['il', 'in', 'fr'].includes(alpha2));
const few = () => countries.filter(({ alpha2 }) => ['us', 'va', 'vc'].includes(alpha2));

const Picker = (props: Partial<SearchCountryProps>) => (
  <View style={styles.sheet}>
    <SearchCountry onSelectResult={() => {}} onClose={() => {}} {...props} />
  </View>
);

export const examples: Examples = {
  'With suggestions': () => <Picker suggestedCountries={suggested} searchPlaceholder="Where are you from?" />,
  'With a note and a choice': () => (
    <Picker
      customCountryMapping={few}
      shouldRenderNote={() => true}
      withActiveCheckbox
      selectedCountry={{ countryCode: 336 }}
      mainColor={vardumColors.lightIndigo}
      isOnboarding={false}
    />
  ),
};

const styles = StyleSheet.create({
  sheet: { height: 560, paddingTop: 15, borderWidth: 1, borderColor: vardumColors.b90, borderRadius: 30 },
});
