import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import images from '@/core/images';
import { isRTL } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = { title: string; subtitle: string; withNewTag?: boolean; onBackPress?: () => void };

/** The top of a list's form. */
export function ListFormHeader({
  title,
  subtitle,
  withNewTag = false,
  onBackPress = () => navigationService.goBack(),
}: Props) {
  const { t } = useTexts();
  const isRightToLeft = isRTL(title);
  const aligned = isRightToLeft && styles.toRight;
  return (
    <View style={styles.header}>
      <HeaderStatusBar barStyle="light-content" />
      <Image source={images.solutions.bubbles} resizeMode="stretch" style={styles.picture} />
      <IconButton
        name="back-arrow"
        iconColor="white"
        iconSize={26}
        hitSlop={{ left: 15, top: 5, right: 5, bottom: 5 }}
        onPress={onBackPress}
        testID="listFormBackBtn"
      />
      <View style={[turnedRow(isRightToLeft), styles.titleRow]}>
        <Text bold size={26} lineHeight={28} role="heading" color={vardumColors.white} style={[styles.title, aligned]}>
          {title}
        </Text>
        {withNewTag && (
          <View style={styles.tag}>
            <Text bold size={11} lineHeight={14} color={vardumColors.white}>
              {t('common.new_tag').toUpperCase()}
            </Text>
          </View>
        )}
      </View>
      <Text size={18} lineHeight={26} color={vardumColors.white} style={aligned}>
        {subtitle}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 222,
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 20,
    paddingBottom: 20,
    paddingHorizontal: 15,
    backgroundColor: vardumColors.lightIndigo,
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  titleRow: { gap: 10, marginTop: 35, marginBottom: 8 },
  title: { flexShrink: 1 },
  toRight: { textAlign: 'right' },
  tag: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 6, backgroundColor: vardumColors.pinkishRed },
});
