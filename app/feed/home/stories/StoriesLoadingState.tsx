import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { vardumColors } from '@/core/tokens';

import { StoryCardView } from './StoryCardView';

const bar = { height: 12, marginRight: 0, borderRadius: 6, backgroundColor: vardumColors.b90 };

/** Stands for the stories while they load. */
export function StoriesLoadingState() {
  const isRightToLeft = useIsRightToLeft();
  return (
    <View style={turnedRow(isRightToLeft)}>
      {[1, 2, 3, 4, 5].map(card => (
        <StoryCardView
          key={card}
          preTextComponent={<PlaceholderRectangle {...bar} width={135} marginBottom={7} />}
          textComponent={<PlaceholderRectangle {...bar} width={100} />}
          style={styles.card}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: vardumColors.b97 },
});
