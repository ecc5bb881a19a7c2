import { nothing, type Openings } from './types';
import { memberId } from '../../../dev/backend/world/members';

export const profileOpenings: Openings = {
  Profile: [{ entityId: memberId('maya') }, { entityId: memberId('dana') }],
  EditProfile: [{}, { focusField: 'bio' }],
  EditProfileRelationship: [{ data: { relationship: 3, numOfKids: 2 }, saveAction: nothing }],
  EditProfileGender: [{ saveAction: nothing }],
  EditProfileDate: [
    { saveAction: nothing },
    { hasToggle: true, dataFields: ['birthday', 'showAge'], saveAction: nothing },
  ],
  // Only members with several accounts see it.
  ConnectedUsersList: [],
  PrivacySettings: [{}, { onChangePrivacy: nothing }],
  SettingsSection: [{ title: 'Tea', SectionComponent: () => null }],
  DeleteAccountConfirmation: [{ deleteAccount: true }, { turnOffFlags: ['notifications', 'emails'] }],
  ViewerFriendsList: [{ entityId: memberId('omer'), name: 'Omer Katz' }],
  ProfileGroupsList: [{ user: { id: memberId('omer'), name: 'Omer Katz' } }],
  ProfilePagesList: [{ user: { id: memberId('maya'), name: 'Maya Levi' }, isOwnProfile: true }],
};
