import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { PostButton } from '@/components/kit/buttons/PostButton';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { InsiderBadge } from '@/components/kit/pictures/InsiderBadge';
import { MapImage } from '@/components/kit/pictures/MapImage';
import { Text } from '@/components/kit/texts/Text';
import { Details } from '@/components/shared/entity/pages/details/Details';
import { writePostAs } from '@/components/shared/entity/writePost';
import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { ThemesChipsList } from '@/components/shared/themes/ThemesChipsList';
import { isEmpty } from '@/core/collections';
import type { OpenedPage } from '@/core/records/community';
import { uiConstants, vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { pageRoleTypes } from '@/core/vocabulary/pages';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectCanViewDeals } from '@/store/selectors/dealVisibility';

import { CoverImage } from './CoverImage';
import { DealsCarousel } from './deals/DealsCarousel';
import { Description } from './Description';
import { RatingRow } from './RatingRow';
import { SaversAndFollowersSummary } from './SaversAndFollowersSummary';
import type { PageActions } from './usePageActions';

type Props = Omit<OpenedPage, 'page'> & {
  page: OpenedPage['page'];
  actions: PageActions;
  openMenu: () => void;
  scrollToReviews: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

/** All that a page tells of itself, above its feed and reviews. */
export function PageHead({ page, saves, follows, actions, openMenu, scrollToReviews, onLayout }: Props) {
  const isRightToLeft = useIsRightToLeft();
  const hasDeals = useAppSelector(selectCanViewDeals);
  const { id: pageId, name, about, media, address, mapUrl, roles, tags = [], ownedByYou: isOwner = false } = page;
  // The number of saves may come as a text.
  const totalSaves = Number(page.totalSaves ?? 0);
  const totalFollowed = page.totalFollowed ?? 0;
  const hasSummary = isOwner && totalSaves + totalFollowed > 0;

  return (
    <View onLayout={onLayout}>
      <HeaderStatusBar barStyle={media?.url ? 'light-content' : 'dark-content'} />
      <View>
        <CoverImage media={media} pageId={pageId} isOwner={isOwner} />
        {roles?.includes(pageRoleTypes.EXPERT) && (
          <InsiderBadge
            type={pageRoleTypes.EXPERT}
            tag={tags[0]}
            size={9}
            iconSize={18}
            originEntity={entityTypes.PAGE}
            style={[styles.badge, { bottom: isEmpty(media?.extraInfo) ? 25 : 50 }]}
          />
        )}
      </View>
      <View style={styles.card}>
        {tags.length > 0 && (
          <ThemesChipsList
            viewType="text"
            themes={tags}
            originType={originTypes.PAGE_VIEW}
            style={[turnedRow(isRightToLeft), styles.themes]}
          />
        )}
        <Text bold alignLocale size={24} lineHeight={30} color={vardumColors.b30} role="heading" style={styles.name}>
          {name}
        </Text>
        <RatingRow page={page} onPress={scrollToReviews} />
        {(isOwner || about) && <Description isOwner={isOwner} description={about} gotoEdit={actions.edit} />}
        {isOwner && (
          <PostButton isSecondary onPress={() => writePostAs(page)} style={styles.post} testID="postAsPage" />
        )}
        {mapUrl && (
          <MapImage
            mapUrl={mapUrl}
            location={address ?? undefined}
            title={name}
            imageStyle={styles.mapImage}
            style={styles.map}
          />
        )}
        <Details
          address={address}
          phones={page.phones}
          website={page.website}
          openingHours={page.openingHours}
          ownedByYou={isOwner}
          spokenLanguages={page.spokenLanguages}
          followers={hasSummary ? undefined : totalFollowed}
          withDashedBorder={hasSummary}
          gotoEdit={actions.edit}
          onNavigate={actions.openMap}
          onCall={actions.call}
          onNavigateToWebsite={actions.openWebsite}
        />
        {hasSummary && (
          <SaversAndFollowersSummary {...{ pageId, totalSaves, totalFollowed }} savers={saves} followers={follows} />
        )}
      </View>
      <View style={styles.buttons}>
        <HeaderRoundButton name="back-arrow" onPress={() => navigationService.goBack()} testID="pageBackBtn" />
        <HeaderRoundButton name="more-horizontal" onPress={openMenu} testID="pageMenu" />
      </View>
      {hasDeals && <DealsCarousel onlyActiveDeals page={page} />}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute' },
  card: { paddingTop: 15, paddingBottom: 20, backgroundColor: vardumColors.white },
  themes: { flexGrow: 1, paddingHorizontal: 15, marginBottom: 5 },
  name: { marginHorizontal: 15 },
  post: { marginTop: 15, marginHorizontal: 15 },
  map: { marginTop: 15, marginHorizontal: 15 },
  mapImage: { borderRadius: 10 },
  buttons: {
    position: 'absolute',
    top: uiConstants.HEADER_BUTTONS_TOP,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 45,
    paddingHorizontal: 15,
    pointerEvents: 'box-none',
  },
});
