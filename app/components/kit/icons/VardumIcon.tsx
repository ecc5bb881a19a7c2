import { type Ref } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

import iconGlyphTable from './iconGlyphTable.json';

type Props = TextProps & { name: string; size?: number; color?: string; ref?: Ref<Text> };

const characters = new Map(iconGlyphTable.glyphs.map(({ css, code }) => [css, String.fromCodePoint(code)]));

/** A glyph of the app's own icon font by name, as `AwesomeIcon` draws the general ones. */
export function VardumIcon({ name, size = 14, color, style, ...textProps }: Props) {
  return (
    <Text
      aria-hidden={!textProps['aria-label']}
      allowFontScaling={false}
      {...textProps}
      style={[styles.icon, { color, fontSize: size }, style]}>
      {characters.get(name) ?? '?'}
    </Text>
  );
}

const styles = StyleSheet.create({
  icon: { fontFamily: iconGlyphTable.name, fontStyle: 'normal', fontWeight: 'normal' },
});
