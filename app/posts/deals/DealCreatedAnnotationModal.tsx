import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { Text } from '@/components/kit/texts/Text';
import { getDealDateFormatted } from '@/components/shared/entity/texts/dealTexts';
import { animationAssets } from '@/core/animationAssets';
import { isolateName } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { useTexts } from '@/i18n/useTexts';
import { Animation } from '@/platform/animation/animation';
import { navigationService } from '@/shell/navigation/navigationService';
import { analytics } from '@/telemetry/analytics';

type Props = {
  /** Of a deal that starts on a later day. */
  scheduledDate?: string | null;
  /** When the member has seen it. */
  onAfterShown: () => void;
};

const DURATION = 3500;

/** Thanks the member for a deal that has just been created. */
export function DealCreatedAnnotationModal({ scheduledDate, onAfterShown }: Props) {
  const { t } = useTexts();
  const title = t('deals.deal_created_modal.title');
  const date = isolateName(getDealDateFormatted(scheduledDate), title);
  const backdrop = useAnimation({ initialValue: 0, value: 1, duration: 250 });
  const content = useAnimation({ initialValue: 0, value: 1, duration: 250, delay: 300 });

  const leave = useEffectEvent(onAfterShown);
  useEffect(() => {
    analytics.viewEvents
      .screenView({
        screenName: 'DealCreatedModal',
        origin: navigationService.getPrevScreenName(),
        originType: originTypes.POST_EDITOR,
      })
      .dispatch();
    const timer = setTimeout(() => leave(), DURATION);
    return () => clearTimeout(timer);
  }, []);

  return (
    <ModalWindow isOpen fades={false}>
      <Animated.View style={[styles.backdrop, { opacity: backdrop }]} />
      <Animated.View style={[styles.content, { opacity: content }]}>
        <Animation autoPlay resizeMode="cover" source={animationAssets.modals.deal_posted} style={styles.animation} />
        <Text bold center size={18} lineHeight={26}>
          {scheduledDate ? t('deals.deal_created_modal.scheduled_title', { scheduledDate: date }) : title}
        </Text>
        <Text center size={16} lineHeight={24} color={vardumColors.b70}>
          {t('deals.deal_created_modal.text')}
        </Text>
      </Animated.View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: vardumColors.white },
  content: { flex: 1, justifyContent: 'center', gap: 5, paddingHorizontal: 20 },
  animation: { alignSelf: 'stretch', height: 250, marginBottom: 25 },
});
