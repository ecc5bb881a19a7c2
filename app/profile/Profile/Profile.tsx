import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useReturnFromSteps } from '@/components/kit/hooks/useReturnFromSteps';
import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { GenericEmptyState } from '@/components/kit/states/emptyStates/GenericEmptyState';
import { Text } from '@/components/kit/texts/Text';
import { useOpenedEntity } from '@/components/shared/entity/useOpenedEntity';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { useScrolledPast } from '@/components/shared/headers/useScrolledPast';
import images from '@/core/images';
import type { MemberRecord, ProfileRecord } from '@/core/records/member';
import { getFirstName } from '@/core/text/names';
import { uiConstants, vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { screenNames } from '@/core/vocabulary/routes';
import { Feed } from '@/feed/Feed';
import { getEntityFeedInfiniteScrollProps } from '@/feed/getEntityFeedInfiniteScrollProps';
import { useTexts } from '@/i18n/useTexts';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { getProfile } from '@/store/actions/profileActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { ProfileHeaderButtons } from './header/ProfileHeaderButtons';
import { ProfileFeedBoundary } from './ProfileFeedBoundary';
import { ProfileHead } from './ProfileHead';
import { useProfileActions, withoutKeys } from './useProfileActions';

type Props = ScreenProps<'Profile'>;

/** The page of a member; of the signed-in one unless it is opened for another. */
export function Profile({ route }: Props) {
  const ownUser = useAppSelector(selectMember);
  const [ownId] = useState(ownUser?.id);
  const userId = textOf(route.params.entityId) ?? ownId;
  if (!userId) return null;
  return <OpenedProfile key={userId} userId={userId} isViewingOwnProfile={userId === ownId} route={route} />;
}

type OpenedProps = Pick<Props, 'route'> & { userId: string; isViewingOwnProfile: boolean };

function OpenedProfile({ userId, isViewingOwnProfile, route: { params } }: OpenedProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const ownUser = useAppSelector(selectMember);
  const slot = useAppSelector(({ profile }) => profile[userId]);
  const load = () => dispatch(getProfile({ userId }));

  const { entity: loaded } = useOpenedEntity({
    known: slot?.data ?? undefined,
    isKnownWhole: true,
    load,
    onOpened: ({ user }) =>
      analytics.viewEvents
        .entityView({
          screenName: screenNames.Profile,
          origin: params.origin,
          originType: params.originType,
          entityId: userId,
          entityName: user.name,
        })
        .dispatch(),
  });
  // Friends, groups, pages and saved things come and go on other screens.
  useReturnFromSteps(() => void dispatch(getProfile({ userId, isQuiet: true })).catch(() => {}));

  const profile = loaded ?? { user: describeMeanwhile(userId, isViewingOwnProfile ? ownUser : undefined, params.data) };
  const { friendshipStatus, privacyPermissions } = profile;
  const member = { ...withoutKeys(profile.user), friendshipStatus, privacyPermissions };
  const actions = useProfileActions({ profile: loaded, member });

  const { thumbnail, profile: image } = member.media ?? {};
  const { isPast, followScroll } = useScrolledPast(
    FloatingHeader.getAdjustedBreakpoint(image || thumbnail ? 360 : 160),
  );

  const head = (
    <ProfileHead
      {...{ profile, member, isViewingOwnProfile, actions }}
      isKnown={Boolean(loaded)}
      isProfileLoaded={Boolean(slot?.loaded)}
    />
  );
  return (
    <View style={styles.screen}>
      <HeaderStatusBar barStyle={isPast || !(image || thumbnail) ? 'dark-content' : 'light-content'} />
      <ProfileFeedBoundary
        fallback={
          <ScrollView onScroll={followScroll} scrollEventThrottle={16}>
            {head}
            <Text center size={16} color={vardumColors.b60} style={styles.failure}>
              {t('error_boundaries.default.title')}
            </Text>
          </ScrollView>
        }>
        <Feed
          {...getEntityFeedInfiniteScrollProps({ entityId: userId })}
          renewsOnReturn={isViewingOwnProfile}
          showErrorPageOnFail={false}
          originType={originTypes.PROFILE_FEED}
          ListHeaderComponent={head}
          ListEmptyComponent={<NothingYet name={member.name} isViewingOwnProfile={isViewingOwnProfile} />}
          onScroll={followScroll}
          // Whoever pulls to refresh means the profile too; the slot tells of a failure.
          onTopFetchAction={({ isInitialFetch, hasData }) => {
            if (!isInitialFetch && hasData) load().catch(() => {});
          }}
        />
      </ProfileFeedBoundary>
      <FloatingHeader showFloatingHeader={isPast} height={uiConstants.NAVBAR_HEIGHT}>
        <ProfileHeaderButtons
          isRenderedInHeader={false}
          text={member.name}
          {...{ isViewingOwnProfile, thumbnail }}
          {...actions.ofHeader}
        />
      </FloatingHeader>
    </View>
  );
}

function NothingYet({ name, isViewingOwnProfile }: { name?: string; isViewingOwnProfile: boolean }) {
  const { t } = useTexts();
  return (
    <GenericEmptyState
      image={images.profile.empty_state}
      resizeMode="contain"
      imageStyle={styles.quiet}
      headerText={t('empty_states.profile.header')}
      bodyText={t(`empty_states.profile.body.${isViewingOwnProfile ? 'owner' : 'visitor'}`, {
        name: getFirstName(name),
      })}
    />
  );
}

/** What is known of a member before the profile has come. */
function describeMeanwhile(
  id: string,
  ownUser: MemberRecord | null | undefined,
  data: Props['route']['params']['data'],
): ProfileRecord['user'] {
  if (ownUser) return ownUser;
  const { name, thumbnail, themeColor } = data ?? {};
  return {
    id,
    name: name ?? undefined,
    themeColor: themeColor ?? undefined,
    media: { thumbnail: thumbnail ?? undefined },
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.paleGreyTwo },
  quiet: { width: 180, height: 140 },
  failure: { marginVertical: 40, marginHorizontal: 30 },
});
