import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { AdminIndicator } from '@/components/shared/AdminIndicator';
import { InteractionsBar } from '@/components/shared/entity/conversations/InteractionsBar';
import { useFriendship } from '@/components/shared/entity/people/useFriendship';
import type { MemberRecord, ProfileRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';

import { FriendsCarousel } from './carousels/FriendsCarousel';
import { GroupsCarousel } from './carousels/GroupsCarousel';
import { JourneyActivationsCarousel } from './carousels/JourneyActivationsCarousel';
import { SavedItemsCarousel } from './carousels/SavedItemsCarousel';
import { Bio } from './details/Bio';
import { PersonalDetails } from './details/PersonalDetails';
import { ProfileActionButtons } from './header/ProfileActionButtons';
import { ProfileHeader } from './header/ProfileHeader';
import { ProfileHeaderButtons } from './header/ProfileHeaderButtons';
import { JourneyBox } from './JourneyBox';
import type { ProfileActions } from './useProfileActions';

type Props = {
  /** As far as it is known. */
  profile: ProfileRecord;
  /** The member, with how the viewer stands with them. */
  member: MemberRecord;
  isViewingOwnProfile: boolean;
  /** There is more than what was known of the member before. */
  isKnown: boolean;
  /** Not while it is loaded anew. */
  isProfileLoaded: boolean;
  actions: ProfileActions;
};

/** All that a profile tells, above what the member has written. */
export function ProfileHead({ profile, member, isViewingOwnProfile, isKnown, isProfileLoaded, actions }: Props) {
  const { t } = useTexts();
  const { user, numOfFriends = 0, totals = {}, themes } = profile;
  const { joinedGroups = 0, ownedGroups = 0 } = totals;
  const { profile: image, thumbnail } = user.media ?? {};
  const hasFeedContent = useAppSelector(({ entityFeed }) => Boolean(entityFeed[user.id]?.data?.length));
  const { edit, changePicture, openMenu } = actions;
  const viewer = { isViewingOwnProfile, navigateToEditProfile: edit };

  return (
    <View style={styles.head}>
      <ProfileHeader
        {...{ image, thumbnail, isViewingOwnProfile }}
        isLoading={!isKnown}
        isWithoutBackground={isViewingOwnProfile && !image && !thumbnail}
        name={user.name}
        roles={user.roles}
        rolePrefix={user.rolePrefix}
        journey={user.journey}
        instagramToken={user.instagramV2Token}
        TopComponent={
          <ProfileHeaderButtons isRenderedInHeader {...{ isViewingOwnProfile, thumbnail }} {...actions.ofHeader} />
        }
        ButtonsComponent={
          <ProfileActionButtons
            {...{ isViewingOwnProfile, isProfileLoaded, member, thumbnail }}
            unFriend={() => openMenu()}
            navigateToEditProfile={() => edit()}
            handleAddImage={changePicture}
          />
        }
        handleAddImage={changePicture}
        navigateToEditProfile={() => edit()}
      />
      <JourneyBox
        {...viewer}
        user={user}
        aroundOrigin={profile.aroundOrigin}
        aroundCurrent={profile.aroundCurrent}
        aroundCommunity={profile.aroundCommunity}
      />
      {!isViewingOwnProfile && isProfileLoaded && <Interactions member={member} />}
      {isKnown && (
        // Until then owners would be asked for what they have told long ago.
        <>
          <PersonalDetails {...viewer} profile={profile} />
          <Bio {...viewer} bio={profile.bio} name={profile.name} />
        </>
      )}
      <JourneyActivationsCarousel userId={user.id} name={user.name} isViewingOwnActivations={isViewingOwnProfile} />
      {isViewingOwnProfile && themes?.savedTotals && <SavedItemsCarousel totals={themes.savedTotals} />}
      {numOfFriends > 0 && <FriendsCarousel member={user} {...{ numOfFriends, isViewingOwnProfile }} />}
      {joinedGroups + ownedGroups > 0 && (
        <GroupsCarousel
          member={user}
          numOfGroups={joinedGroups + ownedGroups}
          isGroupManager={Boolean(profile.groups?.data?.length)}
          isViewingOwnProfile={isViewingOwnProfile}
        />
      )}
      {hasFeedContent && (
        <Text bold alignLocale size={16} lineHeight={22} color={vardumColors.b30} role="heading" style={styles.title}>
          {t(`profile.view.activity_header.${isViewingOwnProfile ? 'mine' : 'others'}`)}
        </Text>
      )}
    </View>
  );
}

/** What the viewer may propose to the member. */
function Interactions({ member }: { member: MemberRecord }) {
  const { message } = useFriendship(member);
  if (!message.isOffered) return null;
  return (
    <View style={styles.interactions}>
      <InteractionsBar isFlatIcons withSeparators user={member} iconSize={21} originType={originTypes.USER_PROFILE} />
      {message.isForAdmins && <AdminIndicator top={-5} start={10} />}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { backgroundColor: vardumColors.paleGreyTwo },
  interactions: { marginBottom: 15, paddingHorizontal: 15 },
  title: { marginTop: 20, marginHorizontal: 15 },
});
