import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { PostButton } from '@/components/kit/buttons/PostButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { SubHeader } from '@/components/kit/layout/SubHeader';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectIsAppAdmin, selectMember } from '@/store/selectors/member';

import { getGreeting } from './greeting';
import { HomeGroupsCarousel, openGroups, type HomeGroupsCarouselRef } from './groups/HomeGroupsCarousel';
import { getAdminFeeds } from './homeFeeds';
import { HomeStories, type HomeStoriesRef } from './stories/HomeStories';

type Props = {
  stories: Ref<HomeStoriesRef>;
  groups: Ref<HomeGroupsCarouselRef>;
  /** How often the member has loaded the feed anew: carousels that have failed then try again. */
  refreshes: number;
  onGroupsLayout: ViewProps['onLayout'];
  onPressPost: () => void;
  activeSubTab: string;
  onSubTabChange: (value: string) => void;
};

/** What stands above the entries of the home feed and scrolls with them. */
export function HomeFeedHeader(props: Props) {
  const { stories, groups, refreshes, onGroupsLayout, onPressPost, activeSubTab, onSubTabChange } = props;
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  return (
    <View>
      <Greeting />
      <View style={styles.stories}>
        <ItemErrorBoundary boundaryName="HomeStories" attempt={refreshes}>
          <HomeStories ref={stories} />
        </ItemErrorBoundary>
      </View>
      <PostButton isSecondary text={t('home.post_button_text')} onPress={onPressPost} style={styles.post} />
      <ItemErrorBoundary boundaryName="HomeGroupsCarousel" attempt={refreshes}>
        <Touchable onPress={openGroups} style={[styles.groupsTitle, isRightToLeft && styles.atRight]}>
          <Text bold size={20} lineHeight={24} color={vardumColors.b30}>
            {t('home.groupsHeader')}
          </Text>
        </Touchable>
        <HomeGroupsCarousel ref={groups} onLayout={onGroupsLayout} />
      </ItemErrorBoundary>
      <FeedTabs activeSubTab={activeSubTab} onSubTabChange={onSubTabChange} />
    </View>
  );
}

function Greeting() {
  const texts = useTexts();
  const user = useAppSelector(selectMember);
  if (!user) return null;
  const [first, second] = getGreeting(user, texts);
  return (
    <View style={styles.greeting} testID="greeting">
      <Text bolder alignLocale size={32} lineHeight={38} color={vardumColors.b30} role="heading">
        {first}
      </Text>
      <Text alignLocale size={20} lineHeight={25} color={vardumColors.b30}>
        {second}
      </Text>
    </View>
  );
}

/** For administrators who have switched them on. */
function FeedTabs({ activeSubTab, onSubTabChange }: Pick<Props, 'activeSubTab' | 'onSubTabChange'>) {
  const user = useAppSelector(selectMember);
  const selectedCommunity = useAppSelector(({ general }) => general.selectedCommunity);
  const areShown = useAppSelector(state => selectIsAppAdmin(state) && state.auth.featureFlags.feedsForAdmins);
  const texts = useTexts();
  if (!areShown) return null;
  return (
    <SubHeader
      enableAnalytics
      screenName={screenNames.HomeTab}
      tabs={getAdminFeeds({ selectedCommunity, user }, texts)}
      activeTab={activeSubTab}
      onTabChange={onSubTabChange}
    />
  );
}

const styles = StyleSheet.create({
  greeting: { paddingHorizontal: 15, paddingTop: 5 },
  // There may be none.
  stories: { minHeight: 20 },
  post: { marginHorizontal: 10 },
  groupsTitle: { alignSelf: 'flex-start', marginTop: 20, marginHorizontal: 15 },
  atRight: { alignSelf: 'flex-end' },
});
