import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Touchable, type TouchableProps } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { vardumColors, vardumFonts } from '@/core/tokens';

type Props = Omit<TouchableProps, 'children'> & {
  text: string;
  iconName?: string;
  /** In place of a plain icon. */
  icon?: ReactNode;
  labelColor?: string | Animated.AnimatedInterpolation<string>;
};

export const ICON_SIZE = 22;

/** An icon above its word. */
export const FooterButton = ({ text, iconName = '', icon, labelColor = vardumColors.b30, ...touchable }: Props) => (
  <Touchable {...touchable} style={styles.button}>
    {icon ?? <AwesomeIcon name={iconName} size={ICON_SIZE} color={vardumColors.b30} style={styles.icon} />}
    <Animated.Text allowFontScaling={false} style={[styles.label, { color: labelColor }]}>
      {text}
    </Animated.Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 2, minWidth: 70 },
  label: { fontFamily: vardumFonts.regular, fontSize: 12, lineHeight: 16 },
  icon: { lineHeight: ICON_SIZE },
});
