import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/Text';
import { TextButton } from '@/components/kit/TextButton';
import type { Country } from '@/core/countries/countries';

export type FoundCountry = Country & {
  /** The name under which the country was found or shown. */
  adjustedName?: string;
};

export type SearchCountryProps = {
  isOnboarding?: boolean;
  /** Given all countries, answers those to choose from. */
  customCountryMapping?: (countries: readonly Country[]) => readonly Country[];
  closeButtonPlaceholder?: string;
  onClose?: () => void;
  onSelectResult: (result: { country: FoundCountry }) => void;
};

/** Stands for the country search, which is still to be built, and says so. */
export function SearchCountry({ closeButtonPlaceholder, onClose }: SearchCountryProps) {
  return (
    <View style={styles.page}>
      <Text center>The country search is still to be built.</Text>
      <TextButton onPress={onClose}>{closeButtonPlaceholder}</TextButton>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 } });
