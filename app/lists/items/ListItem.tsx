import { useState } from 'react';
import { Pressable, StyleSheet, View, type LayoutRectangle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { dropShadow } from '@/components/kit/layout/dropShadow';
import { TurningRow, turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { InsiderBadge } from '@/components/kit/pictures/InsiderBadge';
import { RatingStars } from '@/components/kit/pictures/RatingStars';
import { Text } from '@/components/kit/texts/Text';
import { DeleteModal } from '@/components/shared/modals/DeleteModal';
import type { ListItemRecord, PageRecord } from '@/core/records/community';
import { isSuperAdmin } from '@/core/roles';
import { removeAddressSuffix } from '@/core/text/addresses';
import { isRTL } from '@/core/text/direction';
import { numberWithCommas } from '@/core/text/numbers';
import { commonStyles, vardumColors } from '@/core/tokens';
import { zerolessToFixed } from '@/core/values';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { pageRoleTypes } from '@/core/vocabulary/pages';
import { useTexts } from '@/i18n/useTexts';
import { deleteListItem } from '@/store/actions/listActions';
import { useAppDispatch } from '@/store/hooks';

import { getDeal } from './getDeal';
import { ItemRecommendation } from './ItemRecommendation';
import { ListItemRateButton } from './ListItemRateButton';
import { QuoteRows } from './QuoteRows';
import { useItemLinks } from './useItemLinks';
import { useQuote } from './useQuote';

type Props = {
  data: ListItemRecord;
  /** Of the list: its items are places, and show their address rather than their link. */
  showTopMap?: boolean;
  /** Of the list: its items show what the form has found. */
  formType?: string;
  /** The city by which the list is filtered. */
  filterByCommunityId?: string;
  /** Told of the card's frame, by the item's number. */
  onLayout?: (measured: { index: number; layout: LayoutRectangle }) => void;
};

/** Of a place its address, of other things their link. */
function getAddressOrUrl({ location, link }: ListItemRecord, showTopMap = false) {
  const address = removeAddressSuffix(location?.fullAddress ?? '');
  return showTopMap && address ? address : link?.url || address;
}

/** One recommended page of a list. */
export function ListItem(props: Props) {
  const { page } = props.data;
  return page?.rating ? <ItemCard {...props} page={page} /> : null;
}

function ItemCard({
  data: item,
  page,
  showTopMap,
  formType,
  filterByCommunityId,
  onLayout,
}: Props & { page: PageRecord }) {
  const quote = useQuote(item, formType);
  const links = useItemLinks(item, { quote, formType });
  const { idx: index = 0, title } = item;
  const secondLine = getAddressOrUrl(item, showTopMap);
  const isExpert = !getDeal(item) && page.roles?.includes(pageRoleTypes.EXPERT);
  const average = zerolessToFixed(page.rating?.avgRating, 2);
  const aligned = { textAlign: isRTL(title) ? 'right' : 'left' } as const;

  return (
    <Pressable
      accessible={false}
      onPress={links.navigateToPage}
      onLayout={onLayout && (({ nativeEvent }) => onLayout({ index, layout: nativeEvent.layout }))}
      style={styles.card}
      testID="listItem">
      <TurningRow text={title} style={styles.header}>
        <Avatar
          size="large"
          linkable={false}
          entityType={entityTypes.PAGE}
          thumbnail={page.media?.thumbnail || page.media?.url}
        />
        <View style={styles.names}>
          <Text bold size={16} lineHeight={20} numberOfLines={2} style={aligned}>
            {title}
          </Text>
          <TurningRow text={title} style={styles.rating}>
            {average !== null && (
              <Text size={13} lineHeight={16}>
                {average}
              </Text>
            )}
            <RatingStars rating={page.rating?.avgRating} size={10} gap={2} />
            <Text size={13} lineHeight={16} color={vardumColors.b60}>
              {`(${numberWithCommas(page.reviewsCount) || 0})`}
            </Text>
          </TurningRow>
          {Boolean(secondLine) && (
            <Text size={13} lineHeight={16} numberOfLines={1} color={vardumColors.b60} style={aligned}>
              {secondLine}
            </Text>
          )}
        </View>
        <ListItemRateButton isRated={page.didRate} onChange={links.ratePage} />
      </TurningRow>
      {isExpert && (
        <InsiderBadge
          type={pageRoleTypes.EXPERT}
          tag={page.tags?.[0]}
          size={12}
          secondarySize={9}
          iconSize={20}
          originEntity={componentNamesForAnalytics.LIST_ITEM}
          style={styles.badge}
          textStyle={styles.badgeText}
        />
      )}
      <ItemRecommendation item={item} onPressDeal={links.openDealPost} onPressRecommendation={links.openReviews} />
      {quote && <QuoteRows quote={quote} />}
      <ItemButtons {...links} isRightToLeft={isRTL(title)} />
      <DeleteRow {...{ item, filterByCommunityId }} />
    </Pressable>
  );
}

type ButtonsProps = { navigateToPage: () => void; handleViewOfferPress?: () => void; isRightToLeft: boolean };

function ItemButtons({ navigateToPage, handleViewOfferPress, isRightToLeft }: ButtonsProps) {
  const { t } = useTexts();
  const label = { center: true, size: 13, lineHeight: 16, numberOfLines: 1 } as const;
  return (
    <View style={[turnedRow(isRightToLeft), styles.buttons]}>
      <Touchable hitSlop={0} onPress={navigateToPage} style={[styles.button, styles.toPage]}>
        <Text {...label}>{t('list.item.view.to_page_button')}</Text>
      </Touchable>
      {handleViewOfferPress && (
        <Touchable hitSlop={0} onPress={handleViewOfferPress} style={[styles.button, styles.toDeal]}>
          <Text {...label} color={vardumColors.white}>
            {t('list.item.view.to_deal_button')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

type DeleteProps = { item: ListItemRecord; filterByCommunityId?: string };

/** For who has added the item, and for super administrators. */
function DeleteRow({ item, filterByCommunityId }: DeleteProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const [isAsking, setIsAsking] = useState(false);
  const { id: listItemId, listId = '', creator } = item;
  if (!user || (creator?.id !== user.id && !isSuperAdmin(user))) return null;

  return (
    <>
      <Touchable hitSlop={0} onPress={() => setIsAsking(true)} style={styles.delete}>
        <AwesomeIcon name="trash-alt" weight="solid" size={13} color={vardumColors.b70} />
        <Text size={13} lineHeight={16} color={vardumColors.b70}>
          {t('list.item.action_sheets.delete.delete_button')}
        </Text>
      </Touchable>
      <DeleteModal
        show={isAsking}
        headerText={t('list.item.view.delete_confirmation')}
        onCancel={() => setIsAsking(false)}
        onDelete={() => dispatch(deleteListItem({ listId, listItemId, filterByCommunityId }))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 15,
    marginHorizontal: 15,
    paddingVertical: 15,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
  header: { gap: 12, alignItems: 'flex-start', paddingHorizontal: 15 },
  names: { flex: 1, gap: 3 },
  rating: { gap: 5 },
  badge: { height: 35, marginTop: 12 },
  badgeText: { fontWeight: 'bold', lineHeight: 12 },
  buttons: { gap: 10, marginTop: 15, marginHorizontal: 15 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 35, borderRadius: 10 },
  toPage: { backgroundColor: vardumColors.paleGreyFour },
  toDeal: { backgroundColor: vardumColors.lightIndigo, ...dropShadow(vardumColors.lightIndigo, { opacity: 0.3 }) },
  delete: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 6, marginTop: 12, padding: 4 },
});
