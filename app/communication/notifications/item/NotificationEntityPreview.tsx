import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { Triangle } from '@/components/kit/layout/Triangle';
import { RatingStars } from '@/components/kit/pictures/RatingStars';
import { Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { Image } from '@/components/media/Image';
import { convertOfferToTranslatedString } from '@/components/shared/entity/texts/dealTexts';
import { parseNamePlaceholder } from '@/components/shared/entity/texts/parseNamePlaceholder';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import { isNumber } from '@/core/collections';
import { getFormattedDateAndTime } from '@/core/dates/formats';
import { isRTL } from '@/core/text/direction';
import { numberWithCommas } from '@/core/text/numbers';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { useTexts, type Texts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

import type { NotificationEntity } from './notificationEntity';

type Props = { entity: NotificationEntity; entityType?: string; style?: StyleProp<ViewStyle> };

const root = 'communication_center.notifications';

function getSubtitle({ entity, entityType }: Props, { p }: Texts) {
  const { membersCount = 0, totalFollowed = 0, startTime, description } = entity;
  const count = (amount: number, key: string) => p(amount, `${root}.${key}`, { count: numberWithCommas(amount) || 0 });
  if (entityType === entityTypes.GROUP) return count(membersCount, 'aggregated_groups.members');
  if (entityType === entityTypes.PAGE) return count(totalFollowed, 'aggregated_pages.followers');
  if (entityType === entityTypes.EVENT) return getFormattedDateAndTime(startTime, dateAndTimeFormats.eventDayMonthTime);
  return description;
}

function getBody({ text, payload }: NotificationEntity) {
  if (payload?.postType === postTypes.ACTIVATION) return payload.text;
  if (payload?.postType === postTypes.DEAL) return payload.title;
  return text || payload?.text || payload?.title;
}

function getRating({ entity, entityType }: Props) {
  const { payload, rating } = entity;
  if (payload?.postType !== postTypes.RECOMMENDATION && entityType !== entityTypes.REVIEW) return undefined;
  return payload?.page?.rating?.avgRating ?? (isNumber(rating) ? rating : undefined);
}

function getPicture({ media, payload }: NotificationEntity) {
  const ofPayload: { thumbnail?: string; url?: string } = Object(payload && 'media' in payload && payload.media);
  const [first] = Array.isArray(media) ? media : [];
  const own = Array.isArray(media) ? undefined : media?.thumbnail;
  return own || ofPayload.thumbnail || ofPayload.url || first?.thumbnail;
}

/** In a few words and a picture, what a notification is about. */
export function NotificationEntityPreview(props: Props) {
  const { entity, entityType, style } = props;
  const texts = useTexts();
  const user = useUser();
  const currencyCode = useAppSelector(selectCurrencyCode);
  const isDeal = entity.payload?.postType === postTypes.DEAL;
  const { price, offer } = entity.payload?.templateData ?? {};

  const title = isDeal
    ? convertOfferToTranslatedString({ price, offer, currencyCode }, texts)
    : parseNamePlaceholder({ name: entity.name ?? entity.listName ?? '' }, user);
  const subtitle = getSubtitle(props, texts);
  const body = getBody(entity);
  const rating = getRating(props);
  const picture = getPicture(entity);
  if (!entity.name && !entity.listName && !body && !rating) return null;

  return (
    <View style={[styles.box, style]} testID="notificationEntityPreview">
      {entityType === entityTypes.COMMENT && (
        <>
          <Triangle width={14} height={8} color={vardumColors.b90} style={styles.caret} />
          <Triangle width={12} height={7} color={vardumColors.white} style={[styles.caret, styles.caretInside]} />
        </>
      )}
      <View style={styles.words}>
        {rating !== undefined && <RatingStars rating={rating} size={11} gap={3} />}
        {Boolean(title) && isDeal && (
          <TranslatedText bold size={16} numberOfLines={1} color={vardumColors.lightIndigo}>
            {title}
          </TranslatedText>
        )}
        {Boolean(title) && !isDeal && (
          <Text alignLocale bold size={16} numberOfLines={1} color={vardumColors.b30}>
            {title}
          </Text>
        )}
        {Boolean(subtitle) && (
          <Text size={14} numberOfLines={1} color={vardumColors.b70} style={isRTL(title) ? styles.right : styles.left}>
            {subtitle}
          </Text>
        )}
        {Boolean(body) && (
          <HtmlTextWithLinks
            text={body}
            mentions={entity.mentions}
            numberOfLines={2}
            showExpand={false}
            showTranslateButton={false}
            textStyle={styles.body}
          />
        )}
      </View>
      {picture && <Image source={{ uri: picture }} style={styles.picture} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 15,
    padding: 10,
    borderWidth: 1,
    borderColor: vardumColors.b90,
    borderRadius: 10,
  },
  caret: { position: 'absolute', top: -8, left: 20 },
  caretInside: { top: -7, left: 21 },
  words: { flex: 1, gap: 2 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  body: { fontSize: 16 },
  picture: { width: 55, height: 55, borderWidth: 1, borderColor: vardumColors.b90, borderRadius: 10 },
});
