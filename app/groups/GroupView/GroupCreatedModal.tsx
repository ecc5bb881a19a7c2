import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { GenericHalfScreenModal } from '@/components/shared/modals/GenericHalfScreenModal';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { show: boolean; onClose: () => void };

/** Greets a member in the group that they have just created. */
export function GroupCreatedModal({ show, onClose }: Props) {
  const { t } = useTexts();
  return (
    <GenericHalfScreenModal show={show} height={385}>
      <View style={styles.card}>
        <Image source={images.emoji.confetti} style={styles.emoji} />
        <Text medium center size={22} lineHeight={30} color={vardumColors.black} role="heading">
          {t('groups.view.created_modal.header')}
        </Text>
        <Text center size={15} lineHeight={22} color={vardumColors.buttonGrey}>
          {t('groups.view.created_modal.text')}
        </Text>
        <Touchable onPress={onClose} hitSlop={15} testID="groupCreatedModalSubmitBtn">
          <Text medium center size={18} lineHeight={25} color={vardumColors.green}>
            {t('groups.view.created_modal.button')}
          </Text>
        </Touchable>
      </View>
    </GenericHalfScreenModal>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 25, padding: 30 },
  emoji: { width: 40, height: 40 },
});
