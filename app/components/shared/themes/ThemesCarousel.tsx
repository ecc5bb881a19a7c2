import { ScrollView, StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

import { sideways } from '@/components/kit/layout/sideways';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import type { SavedThemeTotal } from '@/core/records/member';
import { commonStyles, vardumColors } from '@/core/tokens';

import { ThemeCard, type ThemePress } from './ThemeCard';
import { GAP_BETWEEN_THEMES } from './themeLooks';

type Props = {
  /** Absent while they load. */
  themes?: readonly SavedThemeTotal[];
  onThemePress?: ThemePress;
  /** Before the first card and after the last one. */
  themesAreaMargin?: number;
  gapBetweenThemes?: number;
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  neighborhoodImage?: ImageSourcePropType;
  isWithShadow?: boolean;
};

/** Some collections in a row, as cards. */
export function ThemesCarousel({
  themes,
  onThemePress,
  themesAreaMargin = 15,
  gapBetweenThemes = GAP_BETWEEN_THEMES,
  style,
  cardStyle,
  neighborhoodImage,
  isWithShadow = true,
}: Props) {
  if (!themes) {
    return (
      <View style={[styles.loading, style]}>
        {[1, 2, 3, 4].map(card => (
          <PlaceholderRectangle
            key={card}
            width={90}
            height={110}
            borderRadius={15}
            marginRight={8}
            backgroundColor={vardumColors.b90}
            style={cardStyle}
          />
        ))}
      </View>
    );
  }
  const last = themes.length - 1;
  return (
    <ScrollView {...sideways} style={style}>
      {themes.map(({ tag, total }, index) => (
        <ThemeCard
          key={tag}
          theme={tag}
          count={total}
          onThemePress={onThemePress}
          neighborhoodImage={neighborhoodImage}
          style={[
            isWithShadow && { boxShadow: commonStyles.shadow.boxShadow },
            styles.card,
            {
              marginLeft: index === 0 ? themesAreaMargin : 0,
              marginRight: index === last ? themesAreaMargin : gapBetweenThemes,
            },
            cardStyle,
          ]}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  loading: { flexDirection: 'row', overflow: 'hidden', marginHorizontal: 15 },
  card: { marginBottom: 15 },
});
