import type { ReactNode } from 'react';
import { StyleSheet, type Insets, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable, type TouchableProps } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { nameThankers } from './openThankers';

type CounterProps = Omit<TouchableProps, 'children'> & { iconName: string; color: string; children: ReactNode };

/** Small numbers with their icons, for the card of an activation. */
const CompactCounter = ({ iconName, color, children, style, ...touchable }: CounterProps) => (
  <Touchable hitSlop={hitSlop} {...touchable} style={[styles.counter, style]}>
    {children !== undefined && (
      <Text size={13} lineHeight={18} color={color}>
        {children}
      </Text>
    )}
    <AwesomeIcon name={iconName} weight="solid" size={13} color={color} />
  </Touchable>
);

type CommentsCounterProps = { comments?: number; onPress: () => void; style?: StyleProp<ViewStyle> };

export function CommentsCounter({ comments = 0, onPress, style }: CommentsCounterProps) {
  const { p } = useTexts();
  return (
    <CompactCounter
      iconName="comment-alt"
      color={comments ? vardumColors.azure : vardumColors.b70}
      aria-label={p(comments, 'posts.footer.comments')}
      onPress={onPress}
      style={style}
      testID="commentsCounter">
      {numberWithCommas(comments) || undefined}
    </CompactCounter>
  );
}

export function ThanksCounter({ likes = 0, onPress }: { likes?: number; onPress: () => void }) {
  const texts = useTexts();
  return (
    <CompactCounter
      iconName="heart"
      color={vardumColors.heart}
      aria-label={nameThankers(likes, texts)}
      disabled={likes === 0}
      onPress={onPress}
      testID="thanksCounter">
      {numberWithCommas(likes) || 0}
    </CompactCounter>
  );
}

export const ViewsCounter = ({ views }: { views?: number }) => (
  <CompactCounter iconName="eye" color={vardumColors.b70} disabled role="none">
    {numberWithCommas(views)}
  </CompactCounter>
);

const hitSlop: Insets = { top: 15, bottom: 15, left: 5, right: 5 };

const styles = StyleSheet.create({ counter: { flexDirection: 'row', alignItems: 'center', gap: 5 } });
