import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { SubHeader } from '@/components/kit/layout/SubHeader';
import { Text } from '@/components/kit/texts/Text';
import type { ExtraRow } from '@/components/lists/InfiniteScroll/types';
import { canReadGroup } from '@/core/groupRoles';
import type { GroupRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { Feed, type FeedRef } from '@/feed/Feed';
import { getEntityFeedInfiniteScrollProps } from '@/feed/getEntityFeedInfiniteScrollProps';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectIsAppAdmin } from '@/store/selectors/member';

import { GroupActivityEmptyState } from './GroupActivityEmptyState';
import { GroupHeader } from './header/GroupHeader';

type Props = {
  group: GroupRecord;
  initialFeed?: string;
  /** Shows first, for who comes from a notification about it. */
  firstPostId?: string;
  openMenu: () => void;
  onRefresh: () => Promise<void>;
};

/** A group's card, and below it what its members write, as far as the viewer may see that. */
export function GroupPage(props: Props) {
  const { group, openMenu } = props;
  const user = useUser();
  if (canReadGroup(group, user)) return <GroupFeed {...props} />;
  return (
    <ScrollView contentContainerStyle={styles.closed}>
      <GroupHeader group={group} openMenu={openMenu} />
      <GroupActivityEmptyState memberType={group.memberType} groupType={group.privacyType} />
    </ScrollView>
  );
}

/** The order of the server, and the one that administrators try out. */
const feeds = { GROUP_FEED: 'default', GROUP_FEED_V1: 'v1' } as const;

const { GROUP_FEED, GROUP_FEED_V1 } = feeds;

function GroupFeed({ group, initialFeed = GROUP_FEED, firstPostId, openMenu, onRefresh }: Props) {
  const { t } = useTexts();
  const [shownFeed, setShownFeed] = useState<string>(initialFeed);
  const feed = useRef<FeedRef>(null);

  // Below the end of the group's card.
  const scrollToPosts = () => feed.current?.scrollToIndex({ index: 0, viewOffset: -150, animated: true });

  // What stands around the post takes its place first.
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);
  const scrollToFirstPost = () => {
    if (!firstPostId) return;
    settling.current = setTimeout(() => feed.current?.scrollToIndex({ index: 0, animated: true }), 100);
  };

  const fromNotifications = <Divider>{t('groups.view.notification')}</Divider>;
  const newActivity = <Divider style={styles.later}>{t('groups.view.activity')}</Divider>;
  const divide = (entries: readonly string[]): readonly (string | ExtraRow)[] => {
    const [first, ...others] = entries;
    if (!firstPostId || first === undefined) return entries;
    return [
      { nonListItem: true, id: 'notification', component: fromNotifications },
      first,
      { nonListItem: true, id: 'activity', component: newActivity },
      ...others,
    ];
  };
  const nothing = <GroupActivityEmptyState memberType={group.memberType} groupType={group.privacyType} />;

  return (
    <Feed
      key={shownFeed}
      ref={feed}
      {...getEntityFeedInfiniteScrollProps({
        entityId: group.id,
        ...(shownFeed === GROUP_FEED_V1 && { personalized: GROUP_FEED_V1 }),
        firstPostId,
      })}
      screenContextType={entityTypes.GROUP}
      screenContextId={group.id}
      originType={originTypes.GROUP_FEED}
      dataMutator={divide}
      initialScrollToId={firstPostId}
      scrollToFeedTop={scrollToFirstPost}
      // Whoever pulls to refresh means the group too, with its requests and new members.
      onTopPrefetchAction={({ isInitialFetch }) => !isInitialFetch && void onRefresh()}
      ListHeaderComponent={
        <>
          <GroupHeader group={group} openMenu={openMenu} onPostCreated={scrollToPosts} />
          <FeedVariants shown={shownFeed} onChoose={setShownFeed} />
        </>
      }
      ListEmptyComponent={
        firstPostId ? (
          <>
            {fromNotifications}
            {nothing}
            {newActivity}
          </>
        ) : (
          nothing
        )
      }
    />
  );
}

/** For administrators who have switched them on. */
function FeedVariants({ shown, onChoose }: { shown: string; onChoose: (feed: string) => void }) {
  const { t } = useTexts();
  const areShown = useAppSelector(state => selectIsAppAdmin(state) && state.auth.featureFlags.feedsForAdmins);
  if (!areShown) return null;
  return (
    <SubHeader
      enableAnalytics
      screenName={screenNames.GroupView}
      tabs={[
        { name: t('groups.feeds_for_admins.default'), value: GROUP_FEED },
        { name: t('groups.feeds_for_admins.v1'), value: GROUP_FEED_V1 },
      ]}
      activeTab={shown}
      onTabChange={onChoose}
    />
  );
}

const Divider = ({ children, style }: { children: string; style?: object }) => (
  <Text bold alignLocale size={14} color={vardumColors.b30} style={[styles.divider, style]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  closed: { flexGrow: 1 },
  divider: { paddingTop: 15, paddingHorizontal: 15 },
  later: { marginTop: 15 },
});
