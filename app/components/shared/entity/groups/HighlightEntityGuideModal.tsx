import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';

import { VardumIcon } from '@/components/kit/icons';
import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { Triangle } from '@/components/kit/layout/Triangle';
import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { castShadow, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { show?: boolean; onClose: () => void };

/** Points at the menu of an item, from which it can be highlighted. */
export function HighlightEntityGuideModal({ show = false, onClose }: Props) {
  const { t } = useTexts();
  return (
    <ModalWindow isOpen={show}>
      <Pressable style={styles.screen} onPress={onClose} testID="highlightGuide">
        <View style={styles.card}>
          <TranslatedText size={14} lineHeight={20} color={vardumColors.b30}>
            {t('groups.highlights_explanation_guide')}
          </TranslatedText>
          <Triangle direction="down" width={10} height={5} style={styles.pointer} />
        </View>
        <View style={styles.target}>
          <Pulse />
          <View style={styles.disc}>
            <VardumIcon name="more" size={22} color={vardumColors.b30} />
          </View>
        </View>
      </Pressable>
    </ModalWindow>
  );
}

/** A ring that grows and fades, then rests for a moment. */
function Pulse() {
  const [pulse] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = { toValue: 1, duration: 700, easing: Easing.in(Easing.ease), useNativeDriver: hasNativeDriver };
    const cycle = Animated.loop(Animated.sequence([Animated.timing(pulse, growth), Animated.delay(100)]));
    cycle.start();
    return () => cycle.stop();
  }, [pulse]);

  const scale = pulse.interpolate({ inputRange: [0, 1], outputRange: [DISC / AREA, 1] });
  const opacity = pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return <Animated.View style={[styles.ring, { opacity, transform: [{ scale }] }]} />;
}

const AREA = 100;
const DISC = 42;

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: vardumColors.paleBlack },
  card: {
    marginTop: 165,
    marginHorizontal: 10,
    padding: 10,
    borderRadius: 8,
    backgroundColor: vardumColors.white,
    ...castShadow(vardumColors.boxShadow, 5, 20),
  },
  pointer: { position: 'absolute', right: 13, bottom: -5 },
  target: {
    alignSelf: 'flex-end',
    marginTop: -25,
    marginRight: -19,
    alignItems: 'center',
    justifyContent: 'center',
    width: AREA,
    height: AREA,
  },
  ring: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderRadius: AREA / 2,
    borderColor: vardumColors.white,
    backgroundColor: vardumColors.halfLightWhite,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: vardumColors.white,
  },
});
