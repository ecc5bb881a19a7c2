import { Animated, StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { Triangle } from '@/components/kit/layout/Triangle';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import type { AnnotationBannerContent } from '@/store/overlays';

type Props = AnnotationBannerContent & { closeModal: () => void };

const DISTANCE = 80;

/** The words beside what a coach mark explains. They glide towards it. */
export function AnnotationBanner({
  title,
  text,
  cta,
  ctaStyles,
  bannerStyles,
  type = 'top',
  hideTriangle = false,
  onClose,
  delay = 0,
  closeModal,
}: Props) {
  const { t } = useTexts();
  const isAbove = type === 'top';
  const offset = useAnimation({ initialValue: isAbove ? -DISTANCE : DISTANCE, value: 0, duration: 1200, delay });
  const opacity = useAnimation({ initialValue: 0, value: 1, duration: 700, delay });

  const dismiss = () => {
    onClose?.();
    closeModal();
  };
  return (
    <Animated.View style={[styles.banner, bannerStyles, { opacity, transform: [{ translateY: offset }] }]}>
      <View style={styles.card}>
        <Text bold center size={20} lineHeight={24} color={vardumColors.b30} role="heading">
          {title}
        </Text>
        <Text center size={16} lineHeight={22} color={vardumColors.b30}>
          {text}
        </Text>
        <View style={styles.buttonRow}>
          <TextButton size="big" customStyle={[styles.button, ctaStyles]} onPress={dismiss}>
            {cta || t('annotations.dismissBtn')}
          </TextButton>
        </View>
      </View>
      {!hideTriangle && (
        <Triangle
          direction={isAbove ? 'down' : 'up'}
          width={18}
          height={10}
          color={vardumColors.white}
          style={[styles.triangle, isAbove ? styles.atBottom : styles.atTop]}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: { paddingHorizontal: 10, paddingVertical: 8 },
  card: { gap: 10, padding: 20, borderRadius: 8, backgroundColor: vardumColors.white },
  buttonRow: { flexDirection: 'row', marginTop: 5 },
  button: { borderRadius: 10 },
  triangle: { position: 'absolute', alignSelf: 'center' },
  atTop: { top: 0 },
  atBottom: { bottom: 0 },
});
