import type { ImageStyle, StyleProp } from 'react-native';

import { Picture } from '@/components/kit/Picture';
import { getCountryImageByCode } from '@/core/countries/countries';

type Props = {
  /** ISO 3166-1 numeric. */
  countryCode?: number;
  size?: number;
  style?: StyleProp<ImageStyle>;
};

/** The round flag of a country. */
export function CountryIcon({ countryCode, size = 40, style }: Props) {
  const uri = getCountryImageByCode(countryCode) ?? undefined;
  return <Picture source={{ uri }} style={[{ width: size, height: size, borderRadius: size }, style]} />;
}
