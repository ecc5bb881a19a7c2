import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { RatingStars } from '@/components/kit/pictures/RatingStars';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import images from '@/core/images';
import type { PostRecord } from '@/core/records/post';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { commonStyles, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Props = { data: PostRecord; itemNumber?: number; onPress: () => void; style?: StyleProp<ViewStyle> };

/** A page that a member recommends, in a carousel. */
export function RecommendationCarouselItem({ data: post, itemNumber, onPress, style }: Props) {
  const { t } = useTexts();
  const { actor, mentions, payload } = post;
  const { page, text } = payload ?? {};
  const [tag] = page?.tags ?? [];
  const { white } = vardumColors;
  return (
    <Pressable role="button" onPress={() => onPress()} style={[styles.card, itemNumber === 0 && styles.first, style]}>
      <View style={styles.picture}>
        <Image
          source={page?.media?.url ? { uri: page.media.url } : images.common.empty_page_grey}
          style={styles.layer}
        />
        <Image source={images.stories.background_gradient} resizeMode="stretch" style={styles.layer} />
        <View style={styles.page}>
          {tag && (
            <Text alignLocale size={13} lineHeight={18} numberOfLines={1} color={white}>
              {t(`shared.tags.${tag}`, { defaultValue: addSpaceOnCapitalsAndCapitalize(tag) })}
            </Text>
          )}
          <Text bold alignLocale size={16} lineHeight={20} numberOfLines={1} color={white}>
            {page?.name}
          </Text>
        </View>
      </View>
      <TurningRow text={actor?.name} style={styles.reviewer}>
        <Avatar
          size="small"
          linkable={false}
          name={actor?.name}
          themeColor={actor?.themeColor}
          thumbnail={actor?.media?.thumbnail}
        />
        <View style={styles.review}>
          <Text bold alignLocale size={13} lineHeight={18} numberOfLines={1}>
            {actor?.name}
          </Text>
          <RatingStars rating={page?.rating?.avgRating} size={12} style={styles.stars} />
        </View>
      </TurningRow>
      {Boolean(text) && (
        <HtmlTextWithLinks
          text={text}
          mentions={mentions}
          numberOfLines={3}
          showExpand={false}
          showTranslateButton={false}
          onLinkPress={false}
          lineHeight={18}
          wrapperStyle={styles.text}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 210,
    height: 270,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
  first: { marginLeft: 15 },
  picture: { height: 134, overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  layer: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  page: { position: 'absolute', top: 78, left: 10, right: 10 },
  reviewer: { gap: 8, paddingTop: 10, paddingHorizontal: 10 },
  review: { flex: 1 },
  stars: { pointerEvents: 'none' },
  text: { paddingTop: 6, paddingHorizontal: 10 },
});
