import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Triangle } from '@/components/kit/layout/Triangle';
import { Text } from '@/components/kit/texts/Text';
import { uiConstants, vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';

type Props = { locale: string; isOpen: boolean; onPress: () => void };

/** Shows the interface's language, over the corner of the first step. */
export const LanguageButton = ({ locale, isOpen, onPress }: Props) => (
  <Touchable
    activeOpacity={0.75}
    aria-expanded={isOpen}
    hitSlop={{ top: 10, left: 20, right: 20, bottom: 5 }}
    onPress={onPress}
    style={styles.button}
    testID="languageButton">
    <AwesomeIcon
      role="img"
      aria-label={i18n.getLanguageName(locale)}
      name="globe-asia"
      weight="solid"
      size={16}
      color={vardumColors.white}
    />
    <Text size={15} lineHeight={20} color={vardumColors.white}>
      {i18n.getLanguageInitials(locale).toUpperCase()}
    </Text>
    <Triangle direction={isOpen ? 'up' : 'down'} width={8} height={5} color={vardumColors.white} />
  </Touchable>
);

const TOP = uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 10;
const HEIGHT = 30;

/** Where it ends. */
LanguageButton.bottom = TOP + HEIGHT;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: TOP,
    left: 15,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: HEIGHT,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: vardumColors.b30,
  },
});
