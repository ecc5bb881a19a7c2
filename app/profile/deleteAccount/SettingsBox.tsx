import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isRTL } from '@/core/text/direction';
import { vardumColors, type ColorName } from '@/core/tokens';

type Props = {
  title: string;
  text?: string;
  titleColor?: string;
  borderColor?: string;
  boxColor?: string;
  /** General glyphs. */
  icons?: readonly string[];
  iconsColor?: ColorName;
  /** Stands before the glyphs. */
  rightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  testID?: string;
};

/** One of a few ways to go on. */
export function SettingsBox({
  title,
  text,
  titleColor = vardumColors.b30,
  borderColor = vardumColors.transparent,
  boxColor = vardumColors.paleGreyTwo,
  icons = [],
  iconsColor = 'b70',
  rightComponent,
  containerStyle,
  onPress,
  testID,
}: Props) {
  return (
    <Touchable
      accessible={Boolean(onPress)}
      role={onPress && 'button'}
      activeOpacity={0.6}
      onPress={onPress}
      style={[turnedRow(isRTL(title)), styles.box, { borderColor, backgroundColor: boxColor }, containerStyle]}
      testID={testID}>
      <View style={styles.texts}>
        <Text bold alignLocale size={16} lineHeight={22} color={titleColor}>
          {title}
        </Text>
        {Boolean(text) && (
          <Text alignLocale size={14} lineHeight={19} color={vardumColors.b60}>
            {text}
          </Text>
        )}
      </View>
      {rightComponent}
      {icons.map(name => (
        <AwesomeIcon key={name} name={name} weight="solid" size={22} color={vardumColors[iconsColor]} />
      ))}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, minHeight: 60, paddingHorizontal: 15, paddingVertical: 14, borderWidth: 1, borderRadius: 10 },
  texts: { flex: 1, gap: 4 },
});
