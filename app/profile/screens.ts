import type { ComponentType } from 'react';

import { isPlainObject } from '@/core/collections';
import type { DateValue } from '@/core/dates/formatter';
import type { MemberRecord, ProfileRecord } from '@/core/records/member';
import { getOwnerName } from '@/i18n/ownerName';
import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { EntityParams, NoParams } from '@/shell/navigation/routeParams';
import { titled, untitled, type DescribeHeader } from '@/shell/navigation/screenHeader';
import { textOf } from '@/shell/navigation/screenProps';

/** A member whose groups or pages are listed. */
type OwnerParams = { user?: { id?: string; name?: string }; isOwnProfile?: boolean };

/** What the editors of single fields give back: dates begin at midnight where the member is. */
type EditedFields = {
  birthday: Date;
  showAge: boolean;
  journeyArrivedDate: Date;
  relationship: number;
  numOfKids: number;
  showRelationship: boolean;
  gender: number;
  showGender: boolean;
};

/** An editor gives its fields to who has opened it, and sends nothing itself. */
type EditorOf<Field extends keyof EditedFields> = {
  data?: Partial<Pick<EditedFields, Field>>;
  saveAction?: (changes: Partial<Pick<EditedFields, Field>>) => unknown;
};

type DateField = 'birthday' | 'showAge' | 'journeyArrivedDate';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    Profile: EntityParams;
    MyCity: EntityParams;
    /** `focusField`: where the member wants to begin. */
    EditProfile: { data?: ProfileRecord; focusField?: string };
    EditProfileRelationship: EditorOf<'relationship' | 'numOfKids' | 'showRelationship'>;
    EditProfileGender: EditorOf<'gender' | 'showGender'>;
    EditProfileDate: {
      data?: { date?: DateValue; isVisibleInProfile?: boolean; minDate?: Date; maxDate?: Date };
      /** The names under which the date, and whether others see it, are given back. */
      dataFields?: readonly DateField[];
      saveAction?: EditorOf<DateField>['saveAction'];
      /** Offers to show the date to others. */
      hasToggle?: boolean;
      header?: string;
      subHeader?: string;
    };
    ConnectedUsersList: { connectedAccounts?: readonly MemberRecord[]; isSoundEnabled?: boolean };
    /** `subTab`: "Mutual" or "All Friends"; `hideSubHeader` leaves only that one. */
    ViewerFriendsList: { entityId?: string; name?: string | null; subTab?: string; hideSubHeader?: boolean };
    Settings: NoParams;
    SettingsSection: {
      /** Of `settingsSectionsTypes`, for statistics. */
      type?: string;
      title?: string;
      description?: string;
      SectionComponent?: ComponentType;
    };
    PrivacySettings: {
      /** Of `privacySettingsTypes`, for statistics. */
      type?: string;
      /** Saves the choice in place of the screen. */
      onChangePrivacy?: (permissions: string[]) => unknown;
    };
    ChangeEmail: NoParams;
    DeleteAccount: NoParams;
    /** Either what is to be switched off, or the end of the account. */
    DeleteAccountConfirmation: { turnOffFlags?: readonly ('notifications' | 'emails')[]; deleteAccount?: boolean };
    ProfileGroupsList: OwnerParams & { isGroupManager?: boolean };
    ProfilePagesList: OwnerParams;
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
    load: async () => (await import('./Profile/Profile')).Profile,
    shows: ['entityId'],
    isInEveryTab: true,
    modalError: true,
    records: { data: true },
  }),
  EditProfile: screenOf('EditProfile', {
    load: async () => (await import('./EditProfile/EditProfile')).EditProfile,
    records: { data: true },
  }),
  EditProfileRelationship: screenOf('EditProfileRelationship', {
    load: async () => (await import('./fieldEditors/EditProfileRelationship')).EditProfileRelationship,
    header: titled('profile.edit_profile_relationship.header'),
    records: { data: true, saveAction: true },
  }),
  EditProfileGender: screenOf('EditProfileGender', {
    load: async () => (await import('./fieldEditors/EditProfileGender')).EditProfileGender,
    header: titled('profile.edit.generic_header'),
    records: { data: true, saveAction: true },
  }),
  EditProfileDate: screenOf('EditProfileDate', {
    load: async () => (await import('./fieldEditors/EditProfileDate')).EditProfileDate,
    records: { data: true, dataFields: true, saveAction: true },
    isInEveryTab: true,
    header: titled('profile.edit.generic_header'),
  }),
  ConnectedUsersList: screenOf('ConnectedUsersList', {
    load: async () => (await import('./ConnectedUsersList/ConnectedUsersList')).ConnectedUsersList,
    header: titled('profile.connected_users_list.header'),
    records: { connectedAccounts: true },
  }),
  OthersFriendsList: screenOf('ViewerFriendsList', {
    load: async () => (await import('./OthersFriendsList/OthersFriendsList')).OthersFriendsList,
    shows: ['entityId', 'subTab'],
    isInEveryTab: true,
    header: ({ params }, t) => {
      const name = textOf(params.name);
      const title = name && t('profile.others_friends_list.header', { name: getOwnerName(name) });
      return { hasBackButton: true, title };
    },
  }),
  Settings: screenOf('Settings', {
    load: async () => (await import('./Settings/Settings')).Settings,
    modalError: true,
    isInEveryTab: true,
    header: titled('profile.settings.screen_header'),
  }),
  SettingsSection: screenOf('SettingsSection', {
    load: async () => (await import('./SettingsSection/SettingsSection')).SettingsSection,
    modalError: true,
    isInEveryTab: true,
    header: untitled,
    records: { SectionComponent: true },
  }),
  PrivacySettings: screenOf('PrivacySettings', {
    load: async () => (await import('./PrivacySettings/PrivacySettings')).PrivacySettings,
    modalError: true,
    header: untitled,
    records: { onChangePrivacy: true },
  }),
  ChangeEmail: screenOf('ChangeEmail', {
    load: async () => (await import('./ChangeEmail/ChangeEmail')).ChangeEmail,
  }),
  DeleteAccount: screenOf('DeleteAccount', {
    load: async () => (await import('./deleteAccount/DeleteAccount')).DeleteAccount,
  }),
  DeleteAccountConfirmation: screenOf('DeleteAccountConfirmation', {
    load: async () => (await import('./deleteAccount/DeleteAccountConfirmation')).DeleteAccountConfirmation,
    records: { turnOffFlags: true },
  }),
  ProfileGroupsList: screenOf('ProfileGroupsList', {
    load: async () => (await import('./entitiesLists/ProfileGroupsList')).ProfileGroupsList,
    headerButton: async () => (await import('./entitiesLists/createButtons')).CreateGroupButton,
    isInEveryTab: true,
    header: ownedByMember('profile.profile_groups_list'),
    records: { user: true },
  }),
  ProfilePagesList: screenOf('ProfilePagesList', {
    load: async () => (await import('./entitiesLists/ProfilePagesList')).ProfilePagesList,
    headerButton: async () => (await import('./entitiesLists/createButtons')).CreatePageButton,
    isInEveryTab: true,
    header: ownedByMember('profile.profile_pages_list'),
    records: { user: true },
  }),
} satisfies FeatureScreens;
