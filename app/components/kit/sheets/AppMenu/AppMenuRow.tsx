import { StyleSheet, View } from 'react-native';

import images from '@/core/images';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { Touchable } from '../../buttons/Touchable';
import { AwesomeIcon } from '../../icons';
import { turnedRow } from '../../layout/TurningRow';
import { Picture } from '../../pictures/Picture';
import { Text } from '../../texts/Text';

type Props = {
  /** A general glyph. */
  iconName?: string;
  /** Names the picture that stands where there is no glyph. */
  postType?: keyof typeof images.city;
  text: string;
  onPress: () => void;
  withBottomBorder?: boolean;
  marginBottom?: number;
  testId?: string;
};

export function AppMenuRow({
  iconName,
  postType,
  text,
  onPress,
  withBottomBorder = false,
  marginBottom = 30,
  testId,
}: Props) {
  return (
    <Touchable
      onPress={onPress}
      testID={testId}
      style={[turnedRow(isRTL(text)), styles.row, withBottomBorder && styles.withBottomBorder, { marginBottom }]}>
      <View style={styles.icon}>
        {iconName !== undefined && <AwesomeIcon name={iconName} weight="solid" size={20} color={vardumColors.b30} />}
        {iconName === undefined && postType && (
          <Picture source={images.city[postType]} resizeMode="contain" style={styles.picture} />
        )}
      </View>
      <Text size={16} lineHeight={iconName === undefined ? 25 : 16} color={vardumColors.b30} style={styles.label}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 15 },
  withBottomBorder: { paddingBottom: 25, borderBottomWidth: 1, borderBottomColor: vardumColors.veryLightPink },
  icon: { width: 45, height: 25, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 25, height: 25 },
  label: { flexShrink: 1 },
});
