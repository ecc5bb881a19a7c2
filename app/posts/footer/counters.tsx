import { StyleSheet, View } from 'react-native';

import { Touchable, type TouchableProps } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { nameThankers } from './openThankers';

type CounterProps = Omit<TouchableProps, 'children' | 'style'> & { count?: number; iconName: string; color?: string };

/** A number with its icon; nothing for none. Without `onPress` it only tells. */
export function Counter({ count, iconName, color = vardumColors.b60, onPress, ...touchable }: CounterProps) {
  const row = turnedRow(useIsRightToLeft());
  if (!count) return null;
  const content = (
    <>
      <Text size={13} lineHeight={18} color={color}>
        {numberWithCommas(count)}
      </Text>
      <AwesomeIcon name={iconName} weight="solid" size={13} color={color} />
    </>
  );
  return onPress ? (
    <Touchable {...touchable} onPress={onPress} style={[row, styles.counter]}>
      {content}
    </Touchable>
  ) : (
    <View testID={touchable.testID} style={[row, styles.counter]}>
      {content}
    </View>
  );
}

type ReactionCounterProps = { count: number; onPress: () => void };

/** How many have thanked, or the wish that somebody may. */
export function ReactionCounter({ count, onPress }: ReactionCounterProps) {
  const texts = useTexts();
  const row = turnedRow(useIsRightToLeft());
  const isEmpty = count === 0;
  return (
    <Touchable
      aria-label={isEmpty ? undefined : nameThankers(count, texts)}
      activeOpacity={isEmpty ? 1 : undefined}
      disabled={isEmpty}
      onPress={onPress}
      style={[row, styles.reactions]}
      testID="reactionCounter">
      <View style={[styles.disc, isEmpty && styles.emptyDisc]}>
        <AwesomeIcon name="heart" weight="solid" size={10} color={isEmpty ? vardumColors.b70 : vardumColors.heart} />
      </View>
      <Text size={13} lineHeight={18} numberOfLines={1} color={isEmpty ? vardumColors.b60 : vardumColors.b30}>
        {isEmpty ? texts.t('posts.footer.empty_state') : numberWithCommas(count)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  counter: { gap: 5 },
  reactions: { flex: 1, gap: 6 },
  disc: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: vardumColors.heart10,
  },
  emptyDisc: { backgroundColor: vardumColors.b95 },
});
