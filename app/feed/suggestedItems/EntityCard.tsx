import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AwesomeIcon } from '@/components/kit/icons';
import { BreadCrumbs } from '@/components/kit/layout/BreadCrumbs';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { EntityAction } from '@/components/shared/entity/action/EntityAction';
import type { ActedEntity, EntityContext } from '@/components/shared/entity/action/types';
import { ActorBar } from '@/components/shared/entity/ActorBar';
import { asActor, type Actor } from '@/components/shared/entity/actors';
import { Ribbon } from '@/components/shared/entity/deals/Ribbon';
import { convertOfferToTranslatedString } from '@/components/shared/entity/texts/dealTexts';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import type { MentionRecord } from '@/core/records/comment';
import type { PageRecord } from '@/core/records/community';
import type { TemplateData } from '@/core/records/post';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { ExclusiveOfferIndicator } from '@/posts/deals/ExclusiveOfferIndicator';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

import { CarouselPicture } from './CarouselPicture';
import { carouselMeasures, type CarouselSize } from './carouselSizes';

/** What every kind of entity tells of itself on its card. */
export type CardContent = {
  record: ActedEntity;
  entityType: string;
  /** Of a post. */
  postType?: string;
  picture?: string;
  isVideo?: boolean;
  hasBadge?: boolean;
  kind: string;
  title?: string | null;
  mentions?: MentionRecord[];
  /** Over the picture's lower edge: a price, a time. */
  banner?: { iconName: string; text: string };
  actor?: Actor | null;
  /** Offers a deal. */
  page?: PageRecord;
  template?: TemplateData;
};

export type CardLook = {
  size?: CarouselSize;
  shouldRenderActions?: boolean;
  shouldRenderBreadcrumbs?: boolean;
  originType?: string;
  componentName?: string;
  /** What the entity is reached through. */
  context?: EntityContext | null;
  /** Drawn last, over the card. */
  renderComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

type Props = CardLook & { content: CardContent; onPress: () => void };

/** The card of most entities in a carousel: its picture, its kind and name, and what one can do with it. */
export function EntityCard({
  content,
  onPress,
  size = 'medium',
  shouldRenderActions = true,
  shouldRenderBreadcrumbs = true,
  originType,
  componentName,
  context,
  renderComponent,
  style,
  testID,
}: Props) {
  const { entityType, postType, kind, title, mentions, banner, actor, page, record, template } = content;
  const isDeal = postType === postTypes.DEAL;
  // Among deals alone the kind goes without saying, and the business counts.
  const isAmongDeals = isDeal && originType === originTypes.DEALS_LOBBY;
  const { width, height, picture, text, actions } = carouselMeasures[size];
  const hasActions = Boolean(actions) && shouldRenderActions && !isAmongDeals;
  const ownHeight = isAmongDeals ? DEAL_HEIGHT : hasActions ? height : height - (actions ?? 0);

  const action = {
    data: record,
    actor,
    context,
    contentType: postType ?? entityType,
    entityType,
    originType,
    componentName,
    isCarousel: true,
  };
  return (
    <Pressable
      accessible={false}
      onPress={onPress}
      style={[styles.card, { width, height: ownHeight }, style]}
      testID={testID}>
      <View style={[styles.picture, { height: picture }]}>
        <CarouselPicture {...content} size={size} />
        {banner && <Banner {...banner} />}
      </View>
      {isDeal && <OfferRibbon template={template} />}
      {/* For who doesn't see the card, of which every part opens the entity. */}
      <Pressable role="button" onPress={onPress} style={[styles.text, { height: text }]}>
        {shouldRenderBreadcrumbs && !isAmongDeals && (
          <TurningRow text={kind} style={styles.kind}>
            <BreadCrumbs
              isArrowShown={false}
              entityType={postType ? undefined : entityType}
              postType={postType}
              mainTag={kind}
            />
            {template?.isVardumExclusive && (
              <>
                <Text size={13} lineHeight={15}>
                  {' · '}
                </Text>
                <ExclusiveOfferIndicator isExclusiveOnly />
              </>
            )}
          </TurningRow>
        )}
        {isAmongDeals && (
          <ActorBar
            isEllipsis
            withoutCreationTime
            isWithNavigation={false}
            post={{ payload: { postType } }}
            actor={asActor(page) ?? actor}
            textColor={vardumColors.lightIndigo}
          />
        )}
        <HtmlTextWithLinks
          text={title}
          mentions={mentions}
          numberOfLines={2}
          showExpand={false}
          showTranslateButton={false}
          onLinkPress={false}
          lineHeight={size === 'medium' ? 22 : 17}
          textStyle={styles.title}
        />
      </Pressable>
      {hasActions && (
        <View style={[styles.actions, { height: actions }]}>
          <EntityAction {...action} size={size === 'small' ? 'small35' : 'medium'} />
        </View>
      )}
      {isAmongDeals && <EntityAction {...action} isAbsoluteWrapper size="tiny" withDisplayModal={false} />}
      {renderComponent}
    </Pressable>
  );
}

const Banner = ({ iconName, text }: { iconName: string; text: string }) => (
  <View style={styles.banner}>
    <AwesomeIcon name={iconName} weight="solid" size={12} color={vardumColors.white} />
    <Text
      bold
      forceLTR
      size={13}
      lineHeight={18}
      numberOfLines={1}
      color={vardumColors.white}
      style={styles.bannerText}>
      {text}
    </Text>
  </View>
);

function OfferRibbon({ template }: { template?: TemplateData }) {
  const texts = useTexts();
  const currencyCode = useAppSelector(selectCurrencyCode);
  const { offer, price } = template ?? {};
  const value = convertOfferToTranslatedString({ offer, price, currencyCode }, texts);
  return value ? <Ribbon value={value} isRTL={isRTL(value)} style={styles.ribbon} /> : null;
}

const DEAL_HEIGHT = 220;

const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: vardumColors.white, ...commonStyles.smallShadow },
  picture: { overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 30,
    paddingHorizontal: 10,
    backgroundColor: vardumColors.realBlack50,
  },
  bannerText: { flexShrink: 1 },
  ribbon: { position: 'absolute', top: 90, left: -2 },
  text: { gap: 2, paddingTop: 8, paddingHorizontal: 10 },
  kind: { overflow: 'hidden' },
  title: { fontSize: 14 },
  actions: { justifyContent: 'center' },
});
