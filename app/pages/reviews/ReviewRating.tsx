import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Avatar } from '@/components/kit/pictures/Avatar';
import { RatingStars } from '@/components/kit/pictures/RatingStars';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';

type Props = { rating?: number; onChangeRating: (rating: number) => void; style?: StyleProp<ViewStyle> };

/** Asks the member for the stars of a page. */
export function ReviewRating({ rating = 0, onChangeRating, style }: Props) {
  const { t } = useTexts();
  const { id, name, media, themeColor } = useAppSelector(selectMember) ?? {};
  return (
    <View style={[styles.rating, style]} testID="rateExperience">
      <Avatar
        size="medium2"
        linkable={false}
        entityId={id}
        entityType={entityTypes.USER}
        name={name}
        thumbnail={media?.thumbnail}
        themeColor={themeColor}
      />
      <Text bold center size={16} lineHeight={20} color={vardumColors.b30}>
        {name}
      </Text>
      <Text center size={14} lineHeight={18} color={vardumColors.b60}>
        {t('review.editor.rate')}
      </Text>
      <RatingStars size={30} gap={20} rating={rating} onChange={onChangeRating} />
    </View>
  );
}

const styles = StyleSheet.create({ rating: { alignItems: 'center', gap: 10, paddingVertical: 20 } });
