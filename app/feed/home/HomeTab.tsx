import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { GenericListEmptyState } from '@/components/kit/states/emptyStates/GenericListEmptyState';
import { misc } from '@/core/storage/storedItems';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { IntroductionPostEditor } from '@/posts/introduction/IntroductionPostEditor';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useAppSelector } from '@/store/hooks';
import { selectIsAppAdmin, selectMember, selectNeighborhood } from '@/store/selectors/member';

import { Feed, type FeedRef } from '../Feed';
import type { HomeGroupsCarouselRef } from './groups/HomeGroupsCarousel';
import { HomeFeedHeader } from './HomeFeedHeader';
import { feeds, getFeedSource } from './homeFeeds';
import { HomeHeader } from './HomeHeader';
import { NewUserWelcomeOverlay } from './NewUserWelcomeOverlay';
import type { HomeStoriesRef } from './stories/HomeStories';
import { useGroupsAnnotation } from './useGroupsAnnotation';
import { sendSecondView, verifyOnboardingFlagOff } from './visits';

/** The server takes it for "no country in particular". */
const allCountries = [0];

/** The feed that a link or the member has chosen, whichever came last. */
function useSubTab(params: { subTab?: unknown }) {
  const [choice, setChoice] = useState<{ params?: object; subTab: string }>({ subTab: feeds.NEWS_FEED });
  const wanted = choice.params === params ? undefined : textOf(params.subTab);
  return [wanted ?? choice.subTab, (subTab: string) => setChoice({ params, subTab })] as const;
}

/** What a member sees first: news of the community. */
export function HomeTab({ route: { params } }: ScreenProps<'Home'>) {
  const { t } = useTexts();
  const user = useAppSelector(selectMember);
  const isNew = useAppSelector(({ auth }) => Boolean(auth.newUser));
  const isAdmin = useAppSelector(selectIsAppAdmin);
  const neighborhood = useAppSelector(selectNeighborhood);
  const communityId = useAppSelector(({ general }) => general.selectedCommunity.id);
  const countryCodes = useAppSelector(({ general }) => general.selectedContextCountryCode);
  const [activeSubTab, setActiveSubTab] = useSubTab(params);
  const [refreshes, setRefreshes] = useState(0);

  const feed = useRef<FeedRef>(null);
  const stories = useRef<HomeStoriesRef>(null);
  const groups = useRef<HomeGroupsCarouselRef>(null);
  const annotation = useGroupsAnnotation(groups);

  const arrive = useEffectEvent(() => {
    void misc.updateHasOpened();
    void verifyOnboardingFlagOff();
    // The welcome sends the first view.
    if (user && !isNew) void sendSecondView(user);
  });
  useEffect(() => arrive(), []);

  const scrollToFeedTop = () => feed.current?.scrollToIndex({ index: 0 });
  const showNewest = useEffectEvent(() => void (params.subTab && scrollToFeedTop()));
  // Whoever has shared something is led to the feed by its name, and finds it there.
  useEffect(() => showNewest(), [params]);

  const writePost = () =>
    navigationService.navigate(screenNames.PostEditor, {
      mode: editModes.CREATE,
      onCreated: scrollToFeedTop,
      activeSubTab,
      ...(neighborhood?.id && {
        additionalContexts: [{ ...neighborhood, entityType: entityTypes.NEIGHBORHOOD }],
      }),
    });

  const source = getFeedSource(activeSubTab, {
    communityId,
    contextCountryCode: isAdmin ? (countryCodes.length ? countryCodes : allCountries) : undefined,
    nationalityGroupId: user?.nationalityGroup?.id,
  });
  const origin = user?.journey?.originCountry?.countryCode ?? '';
  return (
    <View style={styles.screen}>
      <HomeHeader />
      <Feed
        key={`${activeSubTab}${origin}`}
        ref={feed}
        {...source}
        originType={originTypes.HOME_FEED}
        activeHomeTab={feeds.NEWS_FEED}
        scrollToFeedTop={scrollToFeedTop}
        // The introduction has a field, and scrolls to it.
        keyboardDismissMode={keyboard.dismissMode}
        onTopFetchAction={({ isInitialFetch, hasData }) => {
          if (isInitialFetch) return;
          if (hasData) stories.current?.refresh();
          setRefreshes(count => count + 1);
        }}
        ListHeaderComponent={
          <HomeFeedHeader
            stories={stories}
            groups={groups}
            refreshes={refreshes}
            onGroupsLayout={() => !isNew && annotation.start()}
            onPressPost={writePost}
            activeSubTab={activeSubTab}
            onSubTabChange={setActiveSubTab}
          />
        }
        extraTopComponent={
          activeSubTab === feeds.NEWS_FEED &&
          user?.settings?.showIntroPost && (
            <IntroductionPostEditor scrollToOffset={place => feed.current?.scrollToOffset(place)} />
          )
        }
        ListEmptyComponent={
          activeSubTab === feeds.SCHEDULED_POSTS && (
            <GenericListEmptyState type="scheduledPost" headerText={t('home.scheduled_empty_state.header')} />
          )
        }
        testID="homeFeed"
      />
      {annotation.isWaiting && <View style={StyleSheet.absoluteFill} testID="annotationCover" />}
      <NewUserWelcomeOverlay onClose={annotation.start} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
});
