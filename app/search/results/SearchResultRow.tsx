import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import type { SearchHit } from '@/core/records/search';
import { isHebrewOrArabic } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';

import { getInformation, getTypeName } from './describeHit';

export const ITEM_HEIGHT = 71;

const DOT = '\u00A0\u00B7\u00A0';

type Props = {
  searchResult: SearchHit;
  onPress: (hit: SearchHit) => void;
  shouldShowSeparator?: boolean;
};

/** One hit of a search, of any kind. */
export function SearchResultRow({ searchResult, onPress, shouldShowSeparator = true }: Props) {
  const texts = useTexts();
  const community = useAppSelector(({ auth }) => auth.user?.community);
  const { id, objectID, entityType, name, themeColor, thumbnail } = searchResult;
  return (
    <Touchable
      activeOpacity={0.5}
      onPress={() => onPress(searchResult)}
      style={[styles.row, shouldShowSeparator && styles.separated]}>
      <Avatar linkable={false} entityId={id ?? objectID} {...{ entityType, name, themeColor, thumbnail }} />
      <View style={styles.texts}>
        <Text bold size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30} style={styles.text}>
          {name}
        </Text>
        <Text size={12} lineHeight={21} numberOfLines={1} color={vardumColors.b60} style={styles.text}>
          {getTypeName(texts, searchResult)}
          {getInformation(texts, searchResult, community).map((text, index) => (
            <Fragment key={index}>
              <Text bold size={12} color={vardumColors.b60}>
                {DOT}
              </Text>
              <Text color={vardumColors.b60} {...(isHebrewOrArabic(text) ? large : small)}>
                {text}
              </Text>
            </Fragment>
          ))}
        </Text>
      </View>
    </Touchable>
  );
}

// Letters without capitals look smaller.
const large = { size: 13, lineHeight: 21 };
const small = { size: 12, lineHeight: 15 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, height: ITEM_HEIGHT, paddingHorizontal: 15 },
  separated: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  texts: { flex: 1 },
  // Beside the picture, in whatever language.
  text: { textAlign: 'left' },
});
