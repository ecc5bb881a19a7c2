/** The screens about members, and what other features take from here. Each piece loads when it is first used. */
export { InteractionIcon } from '@/components/shared/entity/conversations/InteractionIcon';
export { InteractionsBar } from '@/components/shared/entity/conversations/InteractionsBar';
export { getEntityFeedInfiniteScrollProps } from '@/feed/getEntityFeedInfiniteScrollProps';

export { ChangeEmail } from './ChangeEmail/ChangeEmail';
export { ConnectedUsersList } from './ConnectedUsersList/ConnectedUsersList';
export { DeleteAccount } from './deleteAccount/DeleteAccount';
export { DeleteAccountConfirmation } from './deleteAccount/DeleteAccountConfirmation';
export { EditProfile } from './EditProfile/EditProfile';
export { ProfileGroupsList } from './entitiesLists/ProfileGroupsList';
export { ProfilePagesList } from './entitiesLists/ProfilePagesList';
export { EditProfileDate } from './fieldEditors/EditProfileDate';
export { EditProfileGender } from './fieldEditors/EditProfileGender';
export { EditProfileRelationship } from './fieldEditors/EditProfileRelationship';
export { OthersFriendsList } from './OthersFriendsList/OthersFriendsList';
export { PrivacySettings } from './PrivacySettings/PrivacySettings';
export { Profile } from './Profile/Profile';
export { Settings } from './Settings/Settings';
export { SettingsSection } from './SettingsSection/SettingsSection';
