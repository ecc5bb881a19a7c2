import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Link } from '@/components/kit/texts/Link';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { vardumColors } from '@/core/tokens';

import { GenericHalfScreenModal } from './GenericHalfScreenModal';

type Props = {
  show: boolean;
  emoji: ImageSourcePropType;
  header: string;
  text: string;
  buttonText: string;
  onClose: () => void;
  /** Of the button. */
  testID: string;
};

/** Cheers whoever has just made something. */
export const CreatedModal = ({ show, emoji, header, text, buttonText, onClose, testID }: Props) => (
  <GenericHalfScreenModal show={show} height={385}>
    <View style={styles.card}>
      <Image source={emoji} style={styles.emoji} />
      <Text medium center size={22} lineHeight={30} color={vardumColors.b30} role="heading" style={styles.header}>
        {header}
      </Text>
      <Text center size={15} lineHeight={22} color={vardumColors.b60} style={styles.text}>
        {text}
      </Text>
      <Link medium role="button" onPress={onClose} size={18} lineHeight={24} style={styles.button} testID={testID}>
        {buttonText}
      </Link>
    </View>
  </GenericHalfScreenModal>
);

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 25 },
  emoji: { width: 40, height: 40 },
  header: { marginTop: 30 },
  text: { marginTop: 15, marginBottom: 60 },
  // Easier to hit than its words alone.
  button: { margin: -15, padding: 15 },
});
