import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { clamp } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { zerolessToFixed } from '@/core/values';

import { FilledIcon } from './FilledIcon';
import { pressWithSpace } from '../buttons/pressWithSpace';

type Props = {
  rating?: number;
  size?: number;
  gap?: number;
  onChange?: (rating: number) => void;
  style?: StyleProp<ViewStyle>;
};

const stars = [1, 2, 3, 4, 5];

/** At its sides each star would reach into the next one. */
const aboveAndBelow = { top: 14, bottom: 14 };

/** Up to five stars, in fractions; with `onChange` a tap gives a rating. */
export function RatingStars({ rating = 0, size = 16, gap = 1, onChange, style }: Props) {
  const choice = (star: number) => {
    if (!onChange) return undefined;
    const choose = () => onChange(star);
    return { ...pressWithSpace(choose), role: 'radio', 'aria-checked': star === rating, onPress: choose } as const;
  };
  return (
    <View
      role={onChange ? 'radiogroup' : 'img'}
      aria-label={onChange ? undefined : String(zerolessToFixed(rating, 2) ?? 0)}
      style={[styles.row, { gap }, style]}>
      {stars.map(star => (
        <FilledIcon
          key={star}
          name="star"
          size={size}
          color={vardumColors.supernova}
          fillPercentage={clamp(100 * (rating - star + 1), 0, 100)}
          aria-label={String(star)}
          hitSlop={aboveAndBelow}
          {...choice(star)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
