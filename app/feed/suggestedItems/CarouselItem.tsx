import { createElement, type ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import { useUser } from '@/components/kit/hooks/useUser';
import { formatAmount } from '@/components/shared/entity/texts/amounts';
import { parseNamePlaceholder } from '@/components/shared/entity/texts/parseNamePlaceholder';
import { getPostTypeName } from '@/components/shared/entity/texts/postTexts';
import type { MediaRecord } from '@/core/records/common';
import type { EventRecord, GroupRecord, ListRecord, PageRecord } from '@/core/records/community';
import type { PostRecord } from '@/core/records/post';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { mediaTypes } from '@/core/vocabulary/media';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

import { ActivationCarouselItem } from './ActivationCarouselItem';
import { carouselSizes } from './carouselSizes';
import { EntityCard, type CardLook } from './EntityCard';
import { openCarouselItem, type CarouselPlace, type OpenedEntity, type OpenOptions } from './openCarouselItem';
import { RecommendationCarouselItem } from './RecommendationCarouselItem';

export type CarouselItemProps = CardLook &
  CarouselPlace & {
    /** A record, its id, or a reference to it in the store. */
    item: unknown;
    /** Of the first card. */
    firstSlideStyle?: StyleProp<ViewStyle>;
  };

const describeMedia = (media?: MediaRecord) => ({
  picture: media?.thumbnail || media?.url,
  isVideo: media?.type === mediaTypes.VIDEO,
});

function PostItem(props: CarouselItemProps) {
  const texts = useTexts();
  const currencyCode = useAppSelector(selectCurrencyCode);
  const post = useDenormalizedData<PostRecord>(props.item);
  const { id, actor, mentions, payload = {} } = post;
  if (!id) return null;

  const { postType = '', mediaGallery, title, text, page, templateData: template } = payload;
  const open = (options?: OpenOptions) => openCarouselItem(post, props, options);
  const own = { data: post, itemNumber: props.itemNumber, onPress: open, style: props.style };
  if (postType === postTypes.ACTIVATION) return <ActivationCarouselItem {...own} />;
  if (postType === postTypes.RECOMMENDATION) return <RecommendationCarouselItem {...own} />;

  const media = describeMedia(mediaGallery?.[0]);
  const price = postType === postTypes.REAL_ESTATE ? template?.price : undefined;
  return (
    <EntityCard
      {...props}
      onPress={() => open()}
      content={{
        ...media,
        picture: media.picture || actor?.media?.thumbnail,
        record: post,
        entityType: entityTypes.POST,
        postType,
        kind: getPostTypeName(postType, texts),
        title: title || text,
        mentions,
        banner: price ? { iconName: 'coins', text: formatAmount(price, currencyCode) } : undefined,
        actor,
        page,
        template,
      }}
    />
  );
}

type EntityOfCard = OpenedEntity & { name: string; media?: MediaRecord };

type EntityItemProps = CarouselItemProps & { entity: EntityOfCard; hasBadge?: boolean; time?: string };

/** What pages, groups, lists and events have in common. */
function EntityItem({ entity, hasBadge, time, ...props }: EntityItemProps) {
  const { t } = useTexts();
  const { entityType } = props;
  return (
    <EntityCard
      {...props}
      onPress={() => openCarouselItem(entity, props)}
      content={{
        ...describeMedia(entity.media),
        record: entity,
        entityType,
        hasBadge,
        kind: t(`carousels.entity_type_names.${entityType}`),
        title: entity.name,
        banner: time ? { iconName: 'clock', text: time } : undefined,
      }}
    />
  );
}

function PageItem(props: CarouselItemProps) {
  const page = useDenormalizedData<PageRecord>(props.item);
  return page.id ? <EntityItem {...props} entity={page} hasBadge={page.isOwner} /> : null;
}

function GroupItem(props: CarouselItemProps) {
  const user = useUser();
  const group = useDenormalizedData<GroupRecord>(props.item);
  const isManager = group.manager?.some(({ id }) => id === user?.id);
  return group.id ? <EntityItem {...props} entity={group} hasBadge={isManager} /> : null;
}

function ListItem(props: CarouselItemProps) {
  const user = useUser();
  const list = useDenormalizedData<ListRecord>(props.item);
  return list.id ? <EntityItem {...props} entity={{ ...list, name: parseNamePlaceholder(list, user) }} /> : null;
}

const shortSizes: (string | undefined)[] = [carouselSizes.SMALL, carouselSizes.SMALL_ACTIONLESS];

function EventItem(props: CarouselItemProps) {
  const { dates } = useTexts();
  const user = useUser();
  const event = useDenormalizedData<EventRecord>(props.item);
  if (!event.id) return null;
  const { eventDayTime, eventDayMonthTime } = dateAndTimeFormats;
  const pattern = shortSizes.includes(props.size) ? eventDayTime : eventDayMonthTime;
  const isHost = event.hosts?.some(({ id }) => id === user?.id);
  const time = event.startTime && dates.getFormattedDateAndTime(event.startTime, pattern);
  return <EntityItem {...props} entity={event} hasBadge={isHost} time={time} />;
}

const items = new Map<string, ComponentType<CarouselItemProps>>([
  [entityTypes.POST, PostItem],
  [entityTypes.PAGE, PageItem],
  [entityTypes.GROUP, GroupItem],
  [entityTypes.LIST, ListItem],
  [entityTypes.EVENT, EventItem],
]);

/** One entity in a horizontal carousel. A press opens it. */
export function CarouselItem(props: CarouselItemProps) {
  const Item = items.get(props.entityType);
  if (!Item) return null;
  const { itemNumber, style, firstSlideStyle } = props;
  const isFirst = itemNumber === 0;
  return createElement(Item, { ...props, style: [isFirst && [firstSlide, firstSlideStyle], style] });
}

CarouselItem.sizes = carouselSizes;

const firstSlide = { marginLeft: 15 };
