import { useState } from 'react';
import { View } from 'react-native';

import { SelectedCountryView } from '@/components/kit/inputs/SelectedCountryView';
import { CountryPicker } from '@/components/shared/CountryPicker';

import type { Examples } from '../examples';

function Targeting({ countries: initial = [] }: { countries?: number[] }) {
  const [countries, setCountries] = useState(initial);
  return (
    <CountryPicker
      contextCountryCode={countries}
      publishAs={{ roles: ['expert'] }}
      onChange={() => setCountries(countries.length ? [] : [376])}
      onPressChangeCountry={() => setCountries([276])}
    />
  );
}

export const examples: Examples = {
  Off: () => <Targeting />,
  On: () => <Targeting countries={[376]} />,
  SelectedCountryView: ({ title, word }) => (
    <View style={{ gap: 10 }}>
      <SelectedCountryView selectedLabel={title} canChangeCountry />
      <SelectedCountryView selectedLabel={word} isRtlText canChangeCountry />
    </View>
  ),
};
