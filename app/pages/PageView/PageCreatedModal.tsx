import { StyleSheet, View } from 'react-native';

import { Link } from '@/components/kit/texts/Link';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { GenericHalfScreenModal } from '@/components/shared/modals/GenericHalfScreenModal';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { show: boolean; onClose: () => void };

/** Cheers whoever has just made a page. */
export function PageCreatedModal({ show, onClose }: Props) {
  const { t } = useTexts();
  return (
    <GenericHalfScreenModal show={show} height={385}>
      <View style={styles.card}>
        <Image source={images.emoji.clap} style={styles.clap} />
        <Text medium center size={22} lineHeight={30} color={vardumColors.b30} role="heading" style={styles.header}>
          {t('page.view.modals.page_created.header')}
        </Text>
        <Text center size={15} lineHeight={22} color={vardumColors.b60} style={styles.body}>
          {t('page.view.modals.page_created.body')}
        </Text>
        <Link medium onPress={onClose} size={18} lineHeight={24} testID="closePageCreated">
          {t('page.view.modals.page_created.button')}
        </Link>
      </View>
    </GenericHalfScreenModal>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 25 },
  clap: { width: 40, height: 40 },
  header: { marginTop: 30 },
  body: { marginTop: 15, marginBottom: 60 },
});
