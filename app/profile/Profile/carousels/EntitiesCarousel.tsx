import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { sideways } from '@/components/kit/layout/sideways';
import { mirrored, turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { UserRelatedEntityCard } from '@/components/shared/entity/rows/UserRelatedEntityCard';
import { isRTL } from '@/core/text/direction';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

type Card = ComponentProps<typeof UserRelatedEntityCard>;

/** A member, a group, or anything else with a name and a picture. */
type Entity = {
  id: string;
  name?: string | null;
  themeColor?: string;
  /** A text as `source` names where a picture is from; anything else is a picture that ships with the app. */
  media?: { source?: ImageSourcePropType | string; url?: string | null; thumbnail?: string | null } | null;
};

const getPicture = ({ media }: Entity) => {
  const { source, url, thumbnail } = media ?? {};
  return source && typeof source !== 'string' ? source : url || thumbnail;
};

type Props<Item extends Entity> = {
  title: string;
  count?: number;
  /** Placeholders stand for them until they have come. */
  data?: readonly Item[];
  onAllPress?: () => void;
  onItemPress: NonNullable<Card['onPress']>;
  /** Members show their initials where they have no picture. */
  isUserEntity?: boolean;
  showItemBadge?: (item: Item) => boolean;
  style?: StyleProp<ViewStyle>;
};

/** A strip of cards with a title. */
export function EntitiesCarousel<Item extends Entity>({
  title,
  count,
  data,
  onAllPress,
  onItemPress,
  isUserEntity,
  showItemBadge,
  style,
}: Props<Item>) {
  const { t } = useTexts();
  const isRightToLeft = isRTL(title);
  const turn = mirrored(isRightToLeft);
  return (
    <View style={[styles.block, style]}>
      <View style={[turnedRow(isRightToLeft), styles.header]}>
        <Text alignLocale size={16} lineHeight={22} color={vardumColors.b30} style={styles.title}>
          <Text bold size={16} lineHeight={22} color={vardumColors.b30} role="heading">
            {title}
          </Text>
          {Boolean(count) && ` · ${numberWithCommas(count)}`}
        </Text>
        {onAllPress && (
          <Touchable onPress={onAllPress} testID="seeAllBtn">
            <Text size={14} lineHeight={22} color={vardumColors.azure}>
              {t('profile.view.carousels_all_btn')}
            </Text>
          </Touchable>
        )}
      </View>
      <ScrollView {...sideways} style={turn} contentContainerStyle={styles.strip}>
        {data
          ? data.map((item, index) => (
              <UserRelatedEntityCard
                key={item.id}
                id={item.id}
                index={index}
                text={item.name ?? ''}
                imageSrc={getPicture(item)}
                themeColor={item.themeColor}
                isUserEntity={isUserEntity}
                showItemBadge={showItemBadge?.(item)}
                onPress={onItemPress}
                style={turn}
              />
            ))
          : Array.from({ length: 5 }, (_, index) => UserRelatedEntityCard.renderPlaceholder({ index }))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // The cards keep room for their shadow below.
  block: { marginTop: 20, marginBottom: -15 },
  header: { justifyContent: 'space-between', gap: 10, marginHorizontal: 15 },
  title: { flexShrink: 1 },
  strip: { paddingLeft: 15, paddingRight: 5 },
});
