import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { getTopicName } from '@/components/shared/themes/themeLooks';
import { findImage } from '@/core/images';
import type { SearchHit } from '@/core/records/search';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

import { SearchCard } from './SearchCard';

type Props = { searchResult: SearchHit; onPress: (hit: SearchHit) => void };

/** A group about a topic that the search has found. */
export function TopicSearchResultRow({ searchResult, onPress }: Props) {
  const texts = useTexts();
  const { p } = texts;
  const { tags, thumbnail, membersCount = 0 } = searchResult;
  return (
    <SearchCard onPress={() => onPress(searchResult)} style={styles.card}>
      <Image source={findImage(`topics.${tags?.[0]}`) ?? { uri: thumbnail }} style={styles.picture} />
      <View style={styles.texts}>
        <Text bold size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30} style={styles.text}>
          {getTopicName(searchResult, texts)}
        </Text>
        {membersCount > 0 && (
          <Text size={13} lineHeight={18} numberOfLines={1} color={vardumColors.b60} style={styles.text}>
            {p(membersCount, 'search.result.num_of_followers')}
          </Text>
        )}
      </View>
    </SearchCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 15, height: 65, paddingVertical: 0 },
  picture: { width: 35, height: 35, borderRadius: 5 },
  texts: { flex: 1 },
  // Beside the picture, in whatever language.
  text: { textAlign: 'left' },
});
