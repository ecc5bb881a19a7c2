import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

import { Image } from '@/components/media/Image';
import { getCountryImageByCode } from '@/core/countries/countries';
import { vardumColors } from '@/core/tokens';

type Props = {
  /** ISO 3166-1 numeric. */
  countryCode?: number;
  size?: number;
  style?: StyleProp<ImageStyle>;
};

/** The round flag of a country. */
export function CountryIcon({ countryCode, size = 40, style }: Props) {
  const uri = getCountryImageByCode(countryCode) ?? undefined;
  return (
    <Image
      source={{ uri }}
      style={[uri !== undefined && styles.edge, { width: size, height: size, borderRadius: size }, style]}
    />
  );
}

// Many flags have white edges.
const styles = StyleSheet.create({ edge: { borderWidth: 1, borderColor: vardumColors.b80 } });
