import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { getThemeTagTranslation, getThemeUI } from '@/components/shared/themes/themeLooks';
import { compact } from '@/core/collections';
import { commonStyles, uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

/** A collection's name on its colour. */
export function ThemeCover({ theme }: { theme: string }) {
  const texts = useTexts();
  const community = useUser()?.community;
  const { iconName, secondIconName, backgroundColor } = getThemeUI(theme);
  return (
    <View style={[styles.cover, { backgroundColor }]}>
      <HeaderStatusBar barStyle="light-content" />
      <View style={styles.icons}>
        {compact([iconName, secondIconName]).map(name => (
          <AwesomeIcon key={name} name={name} weight="solid" size={90} color={vardumColors.lightWhite} />
        ))}
      </View>
      <Text bold center size={32} lineHeight={38} role="heading" color={vardumColors.white} style={styles.name}>
        {getThemeTagTranslation({ theme, community }, texts)}
      </Text>
      <IconButton
        name="back-arrow"
        iconColor="white"
        iconSize={26}
        hitSlop={uiConstants.BTN_HITSLOP_15}
        onPress={() => navigationService.goBack()}
        style={styles.back}
        testID="BackBtn"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', height: 160 + uiConstants.NAVBAR_TOP_MARGIN },
  icons: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  name: { paddingHorizontal: 50, ...commonStyles.textShadow },
  back: { position: 'absolute', top: 25 + uiConstants.NAVBAR_TOP_MARGIN, left: 12 },
});
