import {
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import type { SavedThemeTotal } from '@/core/records/member';

import { ThemeCard, type ThemePress } from './ThemeCard';
import { GAP_BETWEEN_THEMES } from './themeLooks';

type Props = {
  themes: readonly SavedThemeTotal[];
  selectedThemes?: readonly string[];
  withSelection?: boolean;
  onThemePress?: ThemePress;
  /** What the grid leaves free of the screen's width, both sides together. */
  horizontalMargins: number;
  neighborhoodImage?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
};

const IN_A_ROW = 3;

/** Collections as cards, three in a row. */
export function ThemeCardsView({ themes, selectedThemes, horizontalMargins, style, ...card }: Props) {
  const { width: screenWidth } = useWindowDimensions();
  const width = (screenWidth - horizontalMargins - (IN_A_ROW - 1) * GAP_BETWEEN_THEMES) / IN_A_ROW;
  return (
    <View style={[styles.grid, style]}>
      {themes.map(({ tag, total }, index) => (
        <ThemeCard
          {...card}
          key={tag}
          theme={tag}
          count={total}
          isSelected={selectedThemes?.includes(tag)}
          style={{ width, marginRight: (index + 1) % IN_A_ROW === 0 ? 0 : GAP_BETWEEN_THEMES }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
