import { StyleSheet } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { DialogWindow } from '@/components/shared/modals/DialogWindow';
import { DialogButton, DialogCard } from '@/components/shared/modals/parts/DialogCard';
import { findImage } from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { show: boolean; alertType: string; themeColor?: string; onConfirm: () => void };

/** Tells that the alert is set. */
export function AlertModal({ show, alertType, themeColor, onConfirm }: Props) {
  const { t } = useTexts();
  const texts = `alert.${alertType}.modal.success`;
  return (
    <DialogWindow show={show}>
      <DialogCard style={styles.card}>
        <Image source={findImage(`alert.${alertType}`)} resizeMode="contain" style={styles.picture} />
        <Text bold center size={24} lineHeight={32} color={vardumColors.b30} role="heading">
          {t(`${texts}.header`)}
        </Text>
        <Text center size={16} lineHeight={24}>
          {t(`${texts}.body`)}
        </Text>
        <DialogButton color={themeColor} onPress={onConfirm}>
          {t(`${texts}.confirm`)}
        </DialogButton>
      </DialogCard>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch' },
  picture: { alignSelf: 'center', width: 160, height: 160 },
});
