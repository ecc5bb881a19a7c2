import type { CommunityRecord, NationalityGroupRecord } from '@/core/records/member';
import type { AnnotationType, SnackbarType } from '@/core/vocabulary/interface';
import type { CommunityRoleType } from '@/core/vocabulary/members';

import type { ActionSheetDefinition } from '../actionSheet';
import { createReducer } from '../createReducer';
import type { AnnotationContent, StockPhotoPicker } from '../overlays';

/** `componentProps` are what the snackbar's type shows; they stay while it slides away. */
export type SnackbarEntry = { isVisible: boolean; componentProps: Record<string, unknown> };

/** The overlays that the root view draws once for the whole app, and what else concerns every screen. */
export type GeneralState = {
  isOnline: boolean;
  snackbars: Partial<Record<SnackbarType, SnackbarEntry>>;
  /** What an administrator has chosen to see at home; a record without an id is no choice. */
  selectedCommunity: Partial<CommunityRecord>;
  selectedContextCountryCode: number[];
  /** While one is chosen, the administrator sees the app as its members do. */
  selectedNationalityGroup: Partial<NationalityGroupRecord>;
  actionSheet: ActionSheetDefinition | null;
  showFriendRequestLimitModal: boolean;
  showCommunityRoleModal: boolean;
  communityRoleModalType?: CommunityRoleType | null;
  badgeOriginalType?: string | null;
  mediaModal?: (StockPhotoPicker & { showOutsourceMediaPickerModal: true }) | null;
  showAnnotationsModal: boolean;
  annotationsModalProps?: AnnotationContent | null;
  annotationType?: AnnotationType | null;
  /** Coach marks that the member has seen, by name. */
  annotations: Record<string, boolean>;
  isAppMenuShown: boolean;
  hasViewedDeals?: boolean;
};

export const initialState: GeneralState = {
  isOnline: true,
  snackbars: {},
  selectedCommunity: {},
  selectedContextCountryCode: [],
  selectedNationalityGroup: {},
  actionSheet: null,
  showFriendRequestLimitModal: false,
  showCommunityRoleModal: false,
  showAnnotationsModal: false,
  annotations: {},
  isAppMenuShown: false,
};

/** The handler of an action that sets some of the fields. */
const set =
  <Payload>(change: (payload: Payload) => Partial<GeneralState>) =>
  (state: object, payload: Payload) => {
    Object.assign(state, change(payload));
  };

export const generalReducer = createReducer<GeneralState>(initialState, {
  CONNECTION_CHANGED: set(({ online }) => ({ isOnline: online })),

  OPEN_ACTION_SHEET: set(({ data }) => ({ actionSheet: data })),
  CLOSE_ACTION_SHEET: set(() => ({ actionSheet: null })),

  SHOW_SNACKBAR: (state, { snackbarType, componentProps }) => {
    state.snackbars[snackbarType] = { isVisible: true, componentProps };
  },
  HIDE_SNACKBAR: (state, { snackbarType }) => {
    const snackbar = state.snackbars[snackbarType];
    if (snackbar) snackbar.isVisible = false;
  },

  SET_SELECTED_COMMUNITY: set(chosen => chosen),
  RESET_SELECTED_COMMUNITY: set(() => ({ selectedCommunity: {} })),
  SET_SELECTED_CONTEXT_COUNTRY_CODE: set(chosen => chosen),
  RESET_SELECTED_CONTEXT_COUNTRY_CODE: set(() => ({ selectedContextCountryCode: [] })),
  SET_SELECTED_NATIONALITY: set(({ selectedNationalityGroup }) => ({ selectedNationalityGroup })),
  RESET_SELECTED_NATIONALITY: set(() => ({ selectedNationalityGroup: {} })),

  SHOW_FRIEND_REQUEST_LIMIT_MODAL: set(() => ({ showFriendRequestLimitModal: true })),
  CLOSE_FRIEND_REQUEST_LIMIT_MODAL: set(() => ({ showFriendRequestLimitModal: false })),

  SHOW_COMMUNITY_ROLE_MODAL: set(({ type, badgeOriginalType }) => ({
    showCommunityRoleModal: true,
    communityRoleModalType: type,
    badgeOriginalType,
  })),
  CLOSE_COMMUNITY_ROLE_MODAL: set(() => ({
    showCommunityRoleModal: false,
    communityRoleModalType: null,
    badgeOriginalType: null,
  })),

  SHOW_OUTSOURCE_MEDIA_PICKER_MODAL: set(picker => ({
    mediaModal: { ...picker, showOutsourceMediaPickerModal: true },
  })),
  CLOSE_OUTSOURCE_MEDIA_PICKER_MODAL: set(() => ({ mediaModal: null })),

  SHOW_TOP_LEVEL_MODAL: set(shown => ({
    ...shown,
    showAnnotationsModal: true,
  })),
  CLOSE_TOP_LEVEL_MODAL: set(() => ({
    showAnnotationsModal: false,
    annotationsModalProps: null,
    annotationType: null,
  })),
  UPDATE_ANNOTATIONS: (state, { changes }) => {
    Object.assign(state.annotations, changes);
  },

  UPDATE_HAS_VIEWED_DEALS: set(({ value }) => ({ hasViewedDeals: value })),
  TOGGLE_APP_MENU: state => {
    state.isAppMenuShown = !state.isAppMenuShown;
  },
});
