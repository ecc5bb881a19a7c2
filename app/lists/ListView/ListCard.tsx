import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { TurningRow, turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { EntityShareButtons } from '@/components/shared/entity/rows/EntityShareButtons';
import { ShareableProvider } from '@/components/shared/entity/sharing/ShareableProvider';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import { isIOS } from '@/core/device';
import type { ListRecord } from '@/core/records/community';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { itemsSortTypes, listViewTypes } from '@/core/vocabulary/lists';
import { useTexts } from '@/i18n/useTexts';

import type { City } from './city';
import { CommunityFilterButton } from './CommunityFilterButton';

type SortProps = {
  sortBy: string;
  openSortDialog: () => void;
  /** Only where members choose one. */
  cityFilter?: { city?: City; isDialogOpen: boolean; openDialog: () => void };
};

type Props = SortProps & { list: ListRecord; title: string; openMenu: () => void };

/** What a list is about, and how its items are ordered. */
export function ListCard({ list, title, openMenu, ...sorting }: Props) {
  const { t } = useTexts();
  const lineHeight = isIOS ? 24 : 22;
  const isRightToLeft = isRTL(title);
  return (
    <View style={styles.card}>
      <TurningRow text={title} style={styles.titleRow}>
        <Text
          bold
          size={24}
          lineHeight={30}
          role="heading"
          color={vardumColors.b30}
          style={[styles.title, isRightToLeft && styles.toRight]}
          testID="listTitle">
          {title}
        </Text>
        <ListMenuButton onPress={openMenu} />
      </TurningRow>
      <EntityShareButtons
        entity={ShareableProvider.wrapWithSharedPostData({ entity: list, entityType: entityTypes.LIST })}
        originType={originTypes.LIST_PAGE}
        componentName={componentNamesForAnalytics.LIST}
        isRightToLeft={isRightToLeft}
      />
      {Boolean(list.description) && (
        <HtmlTextWithLinks
          text={list.description}
          selectable
          disableRtl
          showExpand
          numberOfLines={4}
          lineHeight={lineHeight}
          ctaText={t('posts.cta_button')}
          textStyle={[styles.description, { lineHeight }]}
        />
      )}
      {list.viewType !== listViewTypes.POLL && <SortRow {...sorting} />}
    </View>
  );
}

export function ListMenuButton({ onPress, isOnColor = false }: { onPress: () => void; isOnColor?: boolean }) {
  return (
    <IconButton
      name="more-horizontal"
      iconSize={24}
      iconColor={isOnColor ? 'white' : 'b30'}
      onPress={onPress}
      testID="listMoreButton"
    />
  );
}

function SortRow({ sortBy, openSortDialog, cityFilter }: SortProps) {
  const { t } = useTexts();
  const order = t(`list.display_component.sort.${sortBy === itemsSortTypes.DISTANCE ? 'distance' : 'rating'}`);
  return (
    <>
      <DashedBorder />
      <View style={styles.sortRow}>
        <Touchable
          activeOpacity={0.75}
          onPress={openSortDialog}
          style={[turnedRow(isRTL(order)), styles.cell]}
          testID="listSortButton">
          <Text bold size={12} lineHeight={16} numberOfLines={1} color={vardumColors.b30} style={styles.order}>
            {order.toUpperCase()}
          </Text>
          <AwesomeIcon name="caret-down" weight="solid" size={14} color={vardumColors.b30} />
        </Touchable>
        {cityFilter && (
          <>
            <View style={styles.separator} />
            <CommunityFilterButton
              viewType={CommunityFilterButton.viewTypes.HEADER}
              cityName={cityFilter.city?.cityName}
              isFiltersDialogVisible={cityFilter.isDialogOpen}
              toggleFiltersDialog={cityFilter.openDialog}
            />
          </>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 15,
    marginTop: -15,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 14,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
  titleRow: { gap: 10, alignItems: 'flex-start' },
  title: { flex: 1, minWidth: 0 },
  toRight: { textAlign: 'right' },
  description: { fontSize: 16, color: vardumColors.b30 },
  sortRow: { flexDirection: 'row', alignItems: 'center', height: 25 },
  cell: { flex: 1, gap: 6, justifyContent: 'center', height: '100%' },
  order: { flexShrink: 1 },
  separator: { width: 1, height: '100%', backgroundColor: vardumColors.b90 },
});
