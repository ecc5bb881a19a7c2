import { isPlainObject } from '@/core/collections';
import { getOwnerName } from '@/i18n/ownerName';
import { screenOf, stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { EntityParams, NoParams } from '@/shell/navigation/routeParams';
import { titled, untitled, type DescribeHeader } from '@/shell/navigation/screenHeader';
import { textOf } from '@/shell/navigation/screenProps';

type ProfileParams = EntityParams;
type OwnedParams = { user?: { id?: string; name?: string }; isOwnProfile?: boolean };

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    Profile: ProfileParams;
    MyCity: ProfileParams;
    EditProfile: NoParams;
    EditProfileRelationship: NoParams;
    EditProfileGender: NoParams;
    EditProfileDate: {
      data?: object;
      dataFields?: readonly string[];
      saveAction?: (changes: { journeyArrivedDate?: string }) => unknown;
      header?: string;
      subHeader?: string;
    };
    ConnectedUsersList: { connectedAccounts?: readonly object[]; isSoundEnabled?: boolean };
    ViewerFriendsList: { entityId?: string; name?: string | null; subTab?: string };
    Settings: NoParams;
    SettingsSection: NoParams;
    PrivacySettings: NoParams;
    ChangeEmail: NoParams;
    DeleteAccount: NoParams;
    DeleteAccountConfirmation: NoParams;
    ProfileGroupsList: OwnedParams;
    ProfilePagesList: OwnedParams;
  }
}

/** "My Groups" on the own profile, else "Maya's Groups". */
const ownedByMember =
  (texts: string): DescribeHeader =>
  ({ params: { user, isOwnProfile } }, t) => {
    const name = isPlainObject(user) ? textOf(Object(user).name) : '';
    return {
      hasBackButton: true,
      title: isOwnProfile ? t(`${texts}.own_header`) : t(`${texts}.header`, { name: getOwnerName(name) }),
    };
  };

export const profileScreens = {
  Profile: screenOf('Profile', {
    load: stillToBuild,
    isInEveryTab: true,
    records: { data: true, extraData: true },
  }),
  EditProfile: screenOf('EditProfile', { load: stillToBuild }),
  EditProfileRelationship: screenOf('EditProfileRelationship', {
    load: stillToBuild,
    header: titled('profile.edit_profile_relationship.header'),
  }),
  EditProfileGender: screenOf('EditProfileGender', {
    load: stillToBuild,
    header: titled('profile.edit.generic_header'),
  }),
  EditProfileDate: screenOf('EditProfileDate', {
    load: stillToBuild,
    records: { data: true, dataFields: true, saveAction: true },
    isInEveryTab: true,
    header: titled('profile.edit.generic_header'),
  }),
  ConnectedUsersList: screenOf('ConnectedUsersList', {
    load: stillToBuild,
    header: titled('profile.connected_users_list.header'),
    records: { connectedAccounts: true },
  }),
  OthersFriendsList: screenOf('ViewerFriendsList', {
    load: stillToBuild,
    isInEveryTab: true,
    header: ({ params }, t) => ({
      hasBackButton: true,
      title: t('profile.others_friends_list.header', { name: getOwnerName(textOf(params.name)) }),
    }),
  }),
  Settings: screenOf('Settings', {
    load: stillToBuild,
    isInEveryTab: true,
    header: titled('profile.settings.screen_header'),
  }),
  SettingsSection: screenOf('SettingsSection', { load: stillToBuild, isInEveryTab: true, header: untitled }),
  PrivacySettings: screenOf('PrivacySettings', { load: stillToBuild, header: untitled }),
  ChangeEmail: screenOf('ChangeEmail', { load: stillToBuild }),
  DeleteAccount: screenOf('DeleteAccount', { load: stillToBuild }),
  DeleteAccountConfirmation: screenOf('DeleteAccountConfirmation', { load: stillToBuild }),
  ProfileGroupsList: screenOf('ProfileGroupsList', {
    load: stillToBuild,
    isInEveryTab: true,
    header: ownedByMember('profile.profile_groups_list'),
    records: { user: true },
  }),
  ProfilePagesList: screenOf('ProfilePagesList', {
    load: stillToBuild,
    isInEveryTab: true,
    header: ownedByMember('profile.profile_pages_list'),
    records: { user: true },
  }),
} satisfies FeatureScreens;
