import { type ReactNode, type Ref } from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { isIOS } from '@/core/device';
import { vardumColors } from '@/core/tokens';

import { generalGlyphs } from './generalGlyphs';

export type AwesomeIconWeight = 'light' | 'solid' | 'brands';

type Props = Omit<TextProps, 'children'> & {
  name: string;
  weight?: AwesomeIconWeight;
  size?: number;
  color?: string;
  children?: ReactNode;
  ref?: Ref<Text>;
};

/** A general icon by name; a name that the font lacks shows "?". Screen readers pass over an icon without a label. */
export function AwesomeIcon({
  name,
  weight = 'light',
  size = 14,
  color = vardumColors.black,
  style,
  children,
  ...textProps
}: Props) {
  const code = generalGlyphs.get(name);
  return (
    <Text
      aria-hidden={!children && !textProps['aria-label']}
      {...textProps}
      style={[styles.icon, fonts[weight], { color, fontSize: size }, style]}
      allowFontScaling={false}>
      {code === undefined ? '?' : String.fromCodePoint(code)}
      {children}
    </Text>
  );
}

const fonts: Record<AwesomeIconWeight, TextStyle> = {
  light: { fontFamily: 'FontAwesome5Pro-Light', fontWeight: '300' },
  solid: { fontFamily: 'FontAwesome5Pro-Solid', fontWeight: isIOS ? '900' : 'normal' },
  brands: { fontFamily: 'FontAwesome5Brands-Regular', fontWeight: '400' },
};

const styles = StyleSheet.create({
  icon: { fontStyle: 'normal', backgroundColor: vardumColors.transparent },
});
