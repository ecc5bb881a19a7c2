import { Animated, StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import type { JourneyCountry } from '@/core/records/member';

import { CountryIcon } from './CountryIcon';

type Props = {
  originCountry?: JourneyCountry;
  destinationCountry?: JourneyCountry;
  size: number;
  /** The first flag lies over the second. */
  isOverlap?: boolean;
  /** May hold an animated opacity. */
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  iconStyle?: StyleProp<ImageStyle>;
  originCountryIconStyle?: StyleProp<ImageStyle>;
  destinationCountryIconStyle?: StyleProp<ImageStyle>;
};

/** A member's way, from one country to another. */
export function CountriesIcons({
  originCountry,
  destinationCountry,
  size,
  isOverlap = true,
  style,
  iconStyle,
  originCountryIconStyle,
  destinationCountryIconStyle,
}: Props) {
  return (
    <Animated.View style={[styles.row, style]}>
      <CountryIcon
        countryCode={originCountry?.countryCode}
        size={size}
        style={[styles.above, iconStyle, originCountryIconStyle]}
      />
      <CountryIcon
        countryCode={destinationCountry?.countryCode}
        size={size}
        style={[{ marginLeft: isOverlap ? -size / 3.25 : 5 }, iconStyle, destinationCountryIconStyle]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, above: { zIndex: 1 } });
