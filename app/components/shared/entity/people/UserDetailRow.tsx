import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { LinkRow } from '@/components/kit/buttons/LinkRow';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

type Props = {
  /** Of a general icon. */
  iconName: string;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** The text decides, unless the rows around it go another way. */
  isRightToLeft?: boolean;
  onPress?: () => void;
};

/** One thing to know of a member. */
export const UserDetailRow = ({ iconName, text, textStyle, isRightToLeft = isRTL(text), onPress }: Props) => (
  <LinkRow onPress={onPress} style={[turnedRow(isRightToLeft), styles.row]}>
    <AwesomeIcon name={iconName} weight="solid" size={10} color={vardumColors.b70} style={styles.icon} />
    <Text
      size={13}
      lineHeight={20}
      numberOfLines={2}
      color={vardumColors.b30}
      style={[styles.text, isRightToLeft && styles.right, textStyle]}>
      {text}
    </Text>
  </LinkRow>
);

const styles = StyleSheet.create({
  // The icon stands beside the first line.
  row: { alignItems: 'flex-start', gap: 8 },
  icon: { width: 12, marginTop: 5, textAlign: 'center' },
  text: { flexShrink: 1, textAlign: 'left' },
  right: { textAlign: 'right' },
});
