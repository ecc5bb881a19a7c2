import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { GenericHalfScreenModal } from '@/components/shared/modals/GenericHalfScreenModal';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

type Props = { isVisible: boolean; onClose: () => void };

/** Introduces deals to a member who opens their board for the first time. */
export function DealsIntroModal({ isVisible, onClose }: Props) {
  const { t } = useTexts();
  const nationalityGroupId = useAppSelector(({ auth }) => auth.user?.nationalityGroup?.id);
  const tellView = useEffectEvent(() => {
    if (isVisible) analytics.viewEvents.annotationView({ annotationType: 'deal', nationalityGroupId }).dispatch();
  });
  useEffect(() => tellView(), []);

  return (
    <GenericHalfScreenModal show={isVisible} minHeight={452}>
      <View style={styles.content}>
        <Image source={images.deals.gift_box_woman} style={styles.picture} />
        <View style={styles.texts}>
          <Text bold center size={22} lineHeight={28} role="heading">
            {t('deals.intro_modal.title')}
          </Text>
          <Text center size={16} lineHeight={24}>
            {t('deals.intro_modal.description')}
          </Text>
        </View>
        <NewTextButton size="big50" customColor={vardumColors.lightIndigo} onPress={onClose} textStyle={styles.gotIt}>
          {t('deals.intro_modal.got_it')}
        </NewTextButton>
      </View>
    </GenericHalfScreenModal>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'space-between', gap: 25, paddingVertical: 30, paddingHorizontal: 20 },
  picture: { alignSelf: 'center', width: 169, height: 180 },
  texts: { gap: 10 },
  gotIt: { fontSize: 16, fontWeight: 'bold', color: vardumColors.white },
});
