import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { InteractionIcon } from '@/components/shared/entity/conversations/InteractionIcon';
import { commonStyles, vardumColors } from '@/core/tokens';
import { chatInteractionDefinitions } from '@/core/vocabulary/chat';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import { PostPicture, PostSummary } from '../PostSummary';

type Props = {
  type: string;
  /** Whom it is proposed to. */
  firstName: string;
  /** What a message about a post is about. */
  post: ComponentProps<typeof PostSummary>['post'];
};

/** Reminds the member above the field of what they propose. */
export function InteractionBox({ type, firstName, post }: Props) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const definition = chatInteractionDefinitions[type];
  if (!definition) return null;
  if (definition.isBoardsInteraction) {
    return (
      <View style={[turnedRow(isRightToLeft), styles.row]}>
        <PostPicture post={post} style={styles.picture} />
        <View style={styles.texts}>
          <PostSummary post={post} titleSize={type === postTypes.DEAL ? 18 : 22} titleLines={2} />
        </View>
      </View>
    );
  }
  const [title, subtitle] = ['title', 'subtitle'].map(part =>
    t(`chat.interactions.${type}.interaction_screen.${part}`, { firstName }),
  );
  const alignment = isRightToLeft && styles.right;
  return (
    <View style={[turnedRow(isRightToLeft), styles.row]}>
      <InteractionIcon
        withShadow
        withBorder
        buttonSize={80}
        iconName={definition.iconName}
        iconColor={definition.iconColor}
        iconSize={35}
        style={styles.frame}
      />
      <View style={styles.texts}>
        <Text bold size={22} lineHeight={32} color={vardumColors.b30} style={alignment}>
          {title}
        </Text>
        <Text size={18} lineHeight={22} color={vardumColors.b30} style={alignment}>
          {subtitle}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 15 },
  frame: { borderRadius: 15 },
  picture: { width: 80, height: 80, borderRadius: 15, ...commonStyles.smallShadow },
  texts: { flex: 1 },
  right: { textAlign: 'right' },
});
