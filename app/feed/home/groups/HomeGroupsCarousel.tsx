import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { mirrored, turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { UserRelatedEntityCard } from '@/components/shared/entity/rows/UserRelatedEntityCard';
import { vardumColors } from '@/core/tokens';
import { screenGroupNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

import { GroupCarouselCard } from './GroupCarouselCard';
import { sortByNewPosts } from './newPosts';

export type HomeGroupsCarouselRef = {
  /** Hides the carousel behind white. */
  showOverlay: (isShown: boolean) => void;
  refView: View | null;
};

type Props = Pick<ViewProps, 'onLayout'> & {
  ref?: Ref<HomeGroupsCarouselRef>;
  /** The copy that the coach mark draws. */
  isAnnotation?: boolean;
};

export const openGroups = () => navigationService.navigate(screenGroupNames.GROUPS_TAB, {}, { noPush: true });

const reducerStatePath = slotPath('groups', 'homeCarousel');
const query = { domain: 'groups', key: 'getUserGroupsOrFeaturedGroups', params: { perPage: 20 } } as const;

/** From so many groups on, there may be more than the carousel shows. */
const MANY = 10;

/** The member's groups, or some to discover. */
export function HomeGroupsCarousel({ ref, isAnnotation = false, onLayout }: Props) {
  const visitedGroups = useAppSelector(({ groups }) => groups.visitedGroups);
  const hasMany = useAppSelector(({ groups }) => (groups.homeCarousel?.totalCount ?? 0) >= MANY);
  const [isCovered, setIsCovered] = useState(false);
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({ showOverlay: setIsCovered, refView: view.current }));
  return (
    <View ref={view} collapsable={false} onLayout={onLayout} style={!isAnnotation && styles.ruled}>
      <InfiniteScroll
        horizontal
        disableFetchBottom
        showRefreshingSpinner={false}
        reducerStatePath={reducerStatePath}
        apiQuery={query}
        ListItemComponent={GroupCarouselCard}
        dataMutator={groups => sortByNewPosts(groups, visitedGroups)}
        ListLoadingComponent={<Placeholders />}
        extraTopComponent={!isAnnotation && <AllGroupsCard />}
        extraBottomComponent={!isAnnotation && hasMany && <ViewAllCard />}
        contentContainerStyle={styles.row}
        testID="homeGroups"
      />
      {isCovered && <View style={styles.cover} />}
    </View>
  );
}

function AllGroupsCard() {
  const { t } = useTexts();
  const text = t('home.groups_carousel.all_groups');
  return (
    <UserRelatedEntityCard isSecondary text={text} onPress={openGroups} style={styles.card}>
      <View style={styles.icon}>
        <AwesomeIcon name="users" weight="solid" size={18} color={vardumColors.green} />
      </View>
      <Text bold size={14} lineHeight={17} numberOfLines={2} color={vardumColors.green} style={styles.text}>
        {text}
      </Text>
    </UserRelatedEntityCard>
  );
}

function ViewAllCard() {
  const { t } = useTexts();
  const text = t('home.groups_carousel.view_all');
  return (
    <UserRelatedEntityCard isSecondary text={text} onPress={openGroups} style={[styles.card, styles.viewAll]}>
      <Text bold size={14} lineHeight={17} numberOfLines={1} color={vardumColors.azure}>
        {text}
      </Text>
      <AwesomeIcon
        name="arrow-circle-right"
        size={18}
        color={vardumColors.azure}
        style={mirrored(useIsRightToLeft())}
      />
    </UserRelatedEntityCard>
  );
}

function Placeholders() {
  const isRightToLeft = useIsRightToLeft();
  return (
    <View style={turnedRow(isRightToLeft)}>
      {[1, 2, 3, 4, 5].map(index =>
        UserRelatedEntityCard.renderPlaceholder({ index, isSecondary: true, style: styles.card }),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ruled: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  row: { paddingHorizontal: 5, paddingTop: 10, paddingBottom: 20 },
  card: { marginLeft: 5, marginRight: 5 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 35,
    height: 35,
    borderRadius: 8,
    backgroundColor: vardumColors.green10,
  },
  text: { flex: 1 },
  viewAll: { justifyContent: 'center', width: 120 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: vardumColors.white },
});
