import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';

type Props = { onSelectLanguage: (id: string) => void; onClose: () => void };

/** The languages that the interface speaks. */
export function LanguageSelectorList({ onSelectLanguage, onClose }: Props) {
  const { height } = useWindowDimensions();
  const { t } = useTexts();
  return (
    <View style={styles.sheet}>
      <ScrollView style={{ maxHeight: height - 150 }} contentContainerStyle={styles.languages}>
        {i18n.languagesDescriptorArray.map(({ id, text, icon }) => (
          <Touchable
            key={id}
            hitSlop={0}
            activeOpacity={0.5}
            onPress={() => onSelectLanguage(id)}
            style={styles.language}
            testID={`language-${id}`}>
            <Image source={icon ? { uri: icon } : null} style={styles.flag} />
            <Text size={16} color={vardumColors.b30}>
              {text}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      <Touchable hitSlop={0} activeOpacity={0.5} onPress={onClose} style={styles.close}>
        <Text size={22} lineHeight={28} color={vardumColors.green}>
          {t('common.buttons.close')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 30, borderTopRightRadius: 30, backgroundColor: vardumColors.white },
  languages: { paddingVertical: 15 },
  language: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 40, paddingHorizontal: 25 },
  // Many flags have white edges.
  flag: { width: 25, height: 25, borderRadius: 25, borderWidth: 1, borderColor: vardumColors.b80 },
  close: {
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: vardumColors.b90,
  },
});
