import { StyleSheet, View, type ViewProps } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { animationAssets } from '@/core/animationAssets';
import { vardumColors } from '@/core/tokens';
import { HEADER_PADDING } from '@/feed/solutions/headerPadding';
import { useTexts } from '@/i18n/useTexts';
import { Animation } from '@/platform/animation/animation';

import { TypingSearchBox } from './TypingSearchBox';

/** Asks the member what they need, in front of a moving picture. */
export function SolutionsLobbyHeader({ onLayout }: Pick<ViewProps, 'onLayout'>) {
  const { t } = useTexts();
  return (
    <View onLayout={onLayout} style={styles.header}>
      <Animation autoPlay loop resizeMode="cover" source={animationAssets.solutions.header} style={styles.picture} />
      <Text
        bold
        alignLocale
        role="heading"
        size={28}
        lineHeight={34}
        numberOfLines={2}
        color={vardumColors.white}
        style={styles.title}>
        {t('solutions.lobby.title')}
      </Text>
      <TypingSearchBox />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    justifyContent: 'flex-end',
    gap: 15,
    height: 200 + HEADER_PADDING,
    marginBottom: 20,
    padding: 15,
    overflow: 'hidden',
    backgroundColor: vardumColors.cornflowerBlue,
  },
  picture: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  title: { textShadowColor: vardumColors.realBlack20, textShadowRadius: 5 },
});
