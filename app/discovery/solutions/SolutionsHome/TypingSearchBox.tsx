import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { TypewriterText } from './TypewriterText';
import { useTyping } from './useTyping';

type Props = { /** On white, for a bright page below. */ isLightDesign?: boolean };

const openSearch = () => navigationService.navigate(screenNames.Search, { isWithSavedTerms: false });

/** Leads to the search, and types by itself what could be looked for. */
export function TypingSearchBox({ isLightDesign = false }: Props) {
  const { t } = useTexts();
  const title = t('solutions.lobby.title');
  // The catalog holds several texts under this one key.
  const examples = [t('solutions.lobby.search_placeholders')].flat().filter(Boolean);
  const { typingState, currentTypingText, handleTypings } = useTyping({ textDefinitions: examples, repeats: 100 });
  // Nobody sees it below another screen.
  const typing = useIsOnShow() ? typingState : 0;
  const color = isLightDesign ? vardumColors.b30 : vardumColors.white;
  return (
    <Touchable
      activeOpacity={0.8}
      onPress={openSearch}
      style={[turnedRow(isRTL(title)), styles.box, isLightDesign ? styles.light : styles.dark]}
      testID="typingSearchBox">
      <AwesomeIcon
        role="img"
        aria-label={t('header.search')}
        name="search"
        weight="solid"
        size={18}
        color={color}
        style={styles.icon}
      />
      <TypewriterText
        exactDelay={80}
        typing={typing}
        onTypingEnd={handleTypings}
        size={18}
        lineHeight={24}
        numberOfLines={1}
        color={color}
        BlinkingCharComponent={
          typing !== 0 && (
            <Text aria-hidden size={22} lineHeight={24} color={vardumColors.b70}>
              |
            </Text>
          )
        }>
        {currentTypingText.trim()}
      </TypewriterText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, height: 50, maxHeight: 50, paddingHorizontal: 15, borderWidth: 1, borderRadius: 10 },
  dark: { borderColor: vardumColors.white, backgroundColor: vardumColors.realBlack30 },
  light: { borderColor: vardumColors.b90, backgroundColor: vardumColors.white, ...commonStyles.smallShadow },
  icon: { marginHorizontal: 5 },
});
