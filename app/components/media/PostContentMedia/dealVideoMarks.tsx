import { StyleSheet } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { formatVideoTime } from '@/core/dates/formats';
import { vardumColors } from '@/core/tokens';

/** A deal's video is told by small signs in its lower corners. Beside the first one's duration stands its sign. */
export const dealVideoMarks = ({ duration, isFirst }: { duration?: number; isFirst: boolean }) => ({
  videoPlayerResizeMode: 'cover' as const,
  iconVideoComponent: (
    <AwesomeIcon
      name="video"
      weight="solid"
      size={14}
      color={vardumColors.white}
      style={[styles.mark, isFirst ? { right: duration ? 45 : 20 } : styles.left]}
    />
  ),
  durationComponent: (
    <Text bold size={11} lineHeight={13} color={vardumColors.white} style={[styles.mark, styles.right]}>
      {formatVideoTime(duration ?? 0)}
    </Text>
  ),
});

const styles = StyleSheet.create({
  mark: { position: 'absolute', bottom: 5 },
  left: { left: 7 },
  right: { right: 7 },
});
