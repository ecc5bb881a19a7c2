import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const profileScreens = {
  Profile: stillToBuild,
  EditProfile: stillToBuild,
  EditProfileRelationship: stillToBuild,
  EditProfileGender: stillToBuild,
  EditProfileDate: stillToBuild,
  ConnectedUsersList: stillToBuild,
  OthersFriendsList: stillToBuild,
  Settings: stillToBuild,
  SettingsSection: stillToBuild,
  PrivacySettings: stillToBuild,
  ChangeEmail: stillToBuild,
  DeleteAccount: stillToBuild,
  DeleteAccountConfirmation: stillToBuild,
  ProfileGroupsList: stillToBuild,
  ProfilePagesList: stillToBuild,
} satisfies FeatureScreens;
