import { StyleSheet, View } from 'react-native';

import { AwesomeIcon, VardumIcon } from '@/components/kit/icons';
import { generalGlyphs } from '@/components/kit/icons/generalGlyphs';
import iconGlyphTable from '@/components/kit/icons/iconGlyphTable.json';
import { Text } from '@/components/kit/texts/Text';

import type { Examples } from '../examples';

const brands = ['apple', 'facebook', 'facebook-f', 'facebook-messenger', 'google', 'instagram', 'unsplash', 'whatsapp'];

export const examples: Examples = {
  VardumIcon: () => (
    <View style={styles.grid}>
      {iconGlyphTable.glyphs.map(({ css }) => (
        <View key={css} style={styles.cell}>
          <VardumIcon name={css} size={26} />
          <Text size={8} lineHeight={10} numberOfLines={1}>
            {css}
          </Text>
        </View>
      ))}
    </View>
  ),
  'AwesomeIcon, light and solid': () => (
    <View style={styles.grid}>
      {[...generalGlyphs.keys()]
        .filter(name => !brands.includes(name))
        .map(name => (
          <View key={name} style={styles.cell}>
            <View style={styles.pair}>
              <AwesomeIcon name={name} size={18} />
              <AwesomeIcon name={name} size={18} weight="solid" />
            </View>
            <Text size={8} lineHeight={10} numberOfLines={1}>
              {name}
            </Text>
          </View>
        ))}
    </View>
  ),
  'AwesomeIcon, brands': () => (
    <View style={styles.grid}>
      {brands.map(name => (
        <AwesomeIcon key={name} name={name} weight="brands" size={26} style={styles.brand} />
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
  brand: { margin: 10 },
  pair: { flexDirection: 'row', gap: 4 },
});
