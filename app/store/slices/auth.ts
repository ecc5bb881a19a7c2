import type {
  AppTotals,
  CommunitySettings,
  MemberRecord,
  OwnPlace,
  Referrer,
  UserPresetRecord,
  UserRecord,
  UserSettings,
} from '@/core/records/member';
import { overlaySettings } from '@/core/userSettings';

import { createReducer } from '../createReducer';
import type { QuerySlot } from '../slots/types';

export type AuthState = {
  /** The signed-in member. While a password is reset there is only the link's token, without anybody's id. */
  user: (UserRecord & { connectedAccounts?: QuerySlot<MemberRecord[]> }) | null;
  /** What the member has changed in the settings, until the server has heard of it. */
  unsavedSettings?: UserSettings;
  /** From the end of onboarding until the welcome at home has been dismissed. */
  newUser: boolean;
  waitingList: boolean;
  /** What the server has switched on, with the member's own switches over it. */
  featureFlags: Record<string, boolean>;
  /** Whether the system has granted them, by name. */
  permissions: Record<string, boolean>;
  /** Ids of the pinned posts that the member has hidden at the top of feeds. */
  hiddenPinnedItems: string[];
  /** Hidden for good, or until a time. */
  hiddenPosts: Record<string, true | { expiration?: number }>;
  /** What the link service tells of the install. */
  branchData: Record<string, unknown> | null;
  /** The member's counts, those of posts by their type. */
  appTotals: AppTotals | null;
  referrer: Referrer;
  userPresets: { loaded: boolean; data: UserPresetRecord[] };
  /** The settings of the member's community. */
  appSettings?: QuerySlot<CommunitySettings>;
  /** Of an administrator who views another nationality group, and for whom `user` tells of that one. */
  ownPlace?: OwnPlace | null;
};

const initialState: AuthState = {
  user: null,
  newUser: false,
  waitingList: false,
  featureFlags: {},
  permissions: {},
  hiddenPinnedItems: [],
  hiddenPosts: {},
  branchData: null,
  appTotals: null,
  referrer: {},
  userPresets: { loaded: false, data: [] },
};

/** What changes the member is dropped, and reported, when nobody is signed in. */
function memberIn({ user }: AuthState): UserRecord {
  if (!user) throw new Error('Nobody is signed in');
  return user;
}

const mergeFlags = (state: AuthState, flags?: Record<string, boolean> | null) => {
  Object.assign(state.featureFlags, flags);
};

export const authReducer = createReducer<AuthState>(initialState, {
  'AUTH/SET_USER': (state, member) => {
    state.user = { ...member };
  },
  'AUTH/SET_TOKEN': (state, { token }) => {
    state.user = { id: '', token };
  },
  'AUTH/RESET_USER': () => initialState,
  'AUTH/SET_COMMUNITY': (state, { community }) => {
    memberIn(state).community = community;
  },
  'AUTH/EDIT_IMAGES': (state, { media }) => {
    memberIn(state).media = media;
  },
  UPDATE_USER_LANGUAGE: (state, language) => {
    const member = memberIn(state);
    member.settings = { ...member.settings, language };
  },
  CHANGE_SETTINGS: (state, changes) => {
    state.unsavedSettings = overlaySettings(state.unsavedSettings, changes);
  },
  SETTLE_SETTINGS: state => {
    state.unsavedSettings = undefined;
  },
  UPDATE_USER_DESTINATION_NEIGHBORHOOD: (state, { destinationNeighborhood }) => {
    const { journey } = memberIn(state);
    if (!journey) throw new Error('The member has no journey');
    journey.neighborhood = destinationNeighborhood;
  },
  PROFILE_UPDATE: (state, { data: { user, gender } }) => {
    const member = memberIn(state);
    member.journey = user.journey;
    member.community = user.community ?? null;
    member.gender = gender ?? member.gender;
    member.name = user.name ?? member.name;
    member.email = user.email ?? member.email;
    member.settings = user.settings ?? member.settings;
  },
  SET_INSTAGRAM_TOKEN: (state, { token }) => {
    memberIn(state).instagramV2Token = token;
  },
  DELETE_INSTAGRAM_TOKEN: state => {
    Object.assign(memberIn(state), { instagramToken: null, instagramV2Token: null });
  },

  SET_SELECTED_NATIONALITY: (state, { ownPlace }) => {
    state.ownPlace = ownPlace;
  },
  RESET_SELECTED_NATIONALITY: state => {
    state.ownPlace = null;
  },

  TURN_ON_NEW_USER_WELCOME: state => {
    state.newUser = true;
  },
  TURN_OFF_NEW_USER_WELCOME: state => {
    state.newUser = false;
  },
  ADDED_TO_WAITING_LIST: state => {
    state.waitingList = true;
  },

  LOAD_FEATURE_FLAGS: mergeFlags,
  UPDATE_SERVER_FEATURE_FLAGS: mergeFlags,
  CHANGE_FEATURE_FLAG: (state, { flag, flagState }) => {
    state.featureFlags[flag] = flagState;
  },
  UPDATE_PERMISSION: (state, { permission, permissionState }) => {
    state.permissions[permission] = permissionState;
  },

  SET_HIDDEN_PINNED_ITEMS: (state, { hiddenPinnedItems }) => {
    state.hiddenPinnedItems = hiddenPinnedItems;
  },
  SET_HIDDEN_POSTS: (state, { hiddenPosts }) => {
    state.hiddenPosts = hiddenPosts;
  },
  UPDATE_APP_TOTALS: (state, totals) => {
    state.appTotals = totals;
  },
  ADD_BRANCH_REFERER_DATA: (state, linkData) => {
    state.branchData = { ...linkData };
  },
  UPDATE_REFERRER: (state, { referrer }) => {
    state.referrer = referrer;
  },

  SET_USER_PRESETS: (state, userPresets) => {
    state.userPresets = userPresets;
  },
  CREATE_USER_PRESET: ({ userPresets }, { data }) => {
    userPresets.data.push(data);
  },
  UPDATE_USER_PRESET: ({ userPresets }, { data }) => {
    const index = userPresets.data.findIndex(({ id }) => id === data.id);
    if (index >= 0) userPresets.data[index] = data;
  },
  DELETE_USER_PRESET: ({ userPresets }, { presetId }) => {
    userPresets.data = userPresets.data.filter(({ id }) => id !== presetId);
  },
});
