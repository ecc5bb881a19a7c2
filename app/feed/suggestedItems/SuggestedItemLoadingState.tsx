import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { mirrored } from '@/components/kit/layout/TurningRow';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { commonStyles, vardumColors } from '@/core/tokens';

import { carouselMeasures, carouselSizes, type CarouselSize } from './carouselSizes';

type Props = { size?: CarouselSize; style?: StyleProp<ViewStyle>; placeholderStyle?: StyleProp<ViewStyle> };

const { MEDIUM, SMALL_ACTIONLESS, BIG_ACTIONLESS } = carouselSizes;

const cards = new Map<CarouselSize, { width: number; height: number; picture: number }>([
  [SMALL_ACTIONLESS, { width: 140, height: 170, picture: 90 }],
  [BIG_ACTIONLESS, { ...carouselMeasures[BIG_ACTIONLESS], picture: 135 }],
]);

const anyCard = { ...carouselMeasures[MEDIUM], picture: 160 };

const drawWidth = () => 40 + 50 * Math.random();

/** Stands for the cards of a carousel while they load. */
export function SuggestedItemLoadingState({ size = MEDIUM, style, placeholderStyle }: Props) {
  const [lines] = useState(() => Array.from({ length: 4 }, () => [drawWidth(), drawWidth()]));
  const turn = mirrored(useIsRightToLeft());
  const { width, height, picture } = cards.get(size) ?? anyCard;
  return (
    <View style={[styles.row, turn, style]} testID="suggestedItemsLoading">
      {lines.map((widths, index) => (
        <View key={index} style={[styles.card, { width, height }, placeholderStyle]}>
          <View style={[styles.picture, { height: picture }]} />
          <View style={styles.lines}>
            {widths.map((lineWidth, line) => (
              <PlaceholderRectangle key={line} height={8} width={`${lineWidth}%`} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15, paddingLeft: 15, overflow: 'hidden' },
  card: { borderRadius: 10, backgroundColor: vardumColors.white, ...commonStyles.smallShadow },
  picture: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: vardumColors.fillGrey },
  lines: { flex: 1, paddingTop: 15, paddingHorizontal: 10, borderTopWidth: 1, borderTopColor: vardumColors.b90 },
});
