import type { OwnPlace } from '@/core/records/member';
import { misc } from '@/core/storage/storedItems';
import type { AnnotationType, SnackbarType } from '@/core/vocabulary/interface';
import type { CommunityRoleType } from '@/core/vocabulary/members';
import { analytics } from '@/telemetry/analytics';

import type { ActionSheet } from '../actionSheet';
import type { StoreAction } from '../actionTypes';
import type { AnnotationContent, StockPhotoPicker } from '../overlays';
import { apiCommand, type CommandName } from '../requests/apiCommand';
import type { GeneralState } from '../slices/general';
import type { AppThunk } from '../thunk';

type CommandRequest<Name extends CommandName> = Parameters<typeof apiCommand<Name>>;
type SendCommand = <Name extends CommandName>(
  ...request: CommandRequest<Name>
) => ReturnType<ReturnType<typeof apiCommand<Name>>>;

export type SheetTools = { apiCommand: SendCommand };

/** A function is called each time the sheet is drawn; the actions of its rows may send commands. */
type SheetToOpen = ActionSheet | ((tools: SheetTools) => ActionSheet);

export const openActionSheet =
  (sheet: SheetToOpen): AppThunk =>
  dispatch => {
    const send = <Name extends CommandName>(...request: CommandRequest<Name>) => dispatch(apiCommand(...request));
    const data = typeof sheet === 'function' ? () => sheet({ apiCommand: send }) : sheet;
    dispatch({ type: 'OPEN_ACTION_SHEET', payload: { data } });
  };

export const closeActionSheet = (): StoreAction => ({ type: 'CLOSE_ACTION_SHEET' });

export const setConnection = ({ online }: { online: boolean }): StoreAction => ({
  type: 'CONNECTION_CHANGED',
  payload: { online },
});

type Snackbar = { snackbarType: SnackbarType };

export const hideSnackbar = ({ snackbarType }: Snackbar): StoreAction => ({
  type: 'HIDE_SNACKBAR',
  payload: { snackbarType },
});

/** Stays until it is hidden, or for `dismissAfter` milliseconds. The other fields are what the snackbar shows. */
export const showSnackbar =
  (
    { snackbarType, ...componentProps }: Snackbar & Record<string, unknown>,
    { dismissAfter }: { dismissAfter?: number } = {},
  ): AppThunk =>
  dispatch => {
    dispatch({ type: 'SHOW_SNACKBAR', payload: { snackbarType, componentProps } });
    if (dismissAfter) setTimeout(() => dispatch(hideSnackbar({ snackbarType })), dismissAfter);
  };

/** What administrators choose to see at home. */
export const setSelectedCommunity = (selectedCommunity: GeneralState['selectedCommunity']): StoreAction => ({
  type: 'SET_SELECTED_COMMUNITY',
  payload: { selectedCommunity },
});
export const resetSelectedCommunity = (): StoreAction => ({ type: 'RESET_SELECTED_COMMUNITY' });

export const setSelectedCountry = (selectedContextCountryCode: number[]): StoreAction => ({
  type: 'SET_SELECTED_CONTEXT_COUNTRY_CODE',
  payload: { selectedContextCountryCode },
});
export const resetSelectedCountry = (): StoreAction => ({ type: 'RESET_SELECTED_CONTEXT_COUNTRY_CODE' });

export const setSelectedNationality = (
  selectedNationalityGroup: GeneralState['selectedNationalityGroup'],
  ownPlace?: OwnPlace,
): StoreAction => ({ type: 'SET_SELECTED_NATIONALITY', payload: { selectedNationalityGroup, ownPlace } });
export const resetSelectedNationality = (): StoreAction => ({ type: 'RESET_SELECTED_NATIONALITY' });

export const showFriendRequestLimitModal = (): StoreAction => ({ type: 'SHOW_FRIEND_REQUEST_LIMIT_MODAL' });
export const closeFriendRequestLimitModal = (): StoreAction => ({ type: 'CLOSE_FRIEND_REQUEST_LIMIT_MODAL' });

/** Explains a role; `badgeOriginalType` is the badge that was pressed. */
export const showCommunityRoleModal = (payload: {
  type: CommunityRoleType;
  badgeOriginalType: string;
}): StoreAction => ({ type: 'SHOW_COMMUNITY_ROLE_MODAL', payload });
export const closeCommunityRoleModal = (): StoreAction => ({ type: 'CLOSE_COMMUNITY_ROLE_MODAL' });

export const showOutsourceMediaPickerModal = (payload: StockPhotoPicker): StoreAction => ({
  type: 'SHOW_OUTSOURCE_MEDIA_PICKER_MODAL',
  payload,
});
export const closeOutsourceMediaPickerModal = (): StoreAction => ({ type: 'CLOSE_OUTSOURCE_MEDIA_PICKER_MODAL' });

type Annotation = AnnotationContent & { screenName?: string; origin?: string; annotationType: AnnotationType };

export function showAnnotationsModal(annotation: Annotation): StoreAction {
  const { screenName, origin, annotationType, ...annotationsModalProps } = annotation;
  analytics.viewEvents.annotationView({ screenName, origin, annotationType }).dispatch();
  return { type: 'SHOW_TOP_LEVEL_MODAL', payload: { annotationsModalProps, annotationType } };
}
export const closeAnnotationsModal = (): StoreAction => ({ type: 'CLOSE_TOP_LEVEL_MODAL' });

// The stored item reports a failed write; the state holds for this run all the same.
const inBackground = (write: Promise<unknown>) => void write.catch(() => {});

/** Coach marks, by name, that count as seen from now on, on this device too. */
export function updateAnnotations(changes: Record<string, boolean> = {}): StoreAction {
  inBackground(misc.updateAnnotations(changes));
  return { type: 'UPDATE_ANNOTATIONS', payload: { changes } };
}

export function updateHasViewedDeals(value?: boolean): StoreAction {
  inBackground(misc.update({ hasViewedDeals: value }));
  return { type: 'UPDATE_HAS_VIEWED_DEALS', payload: { value } };
}

export const toggleAppMenu = (): StoreAction => ({ type: 'TOGGLE_APP_MENU' });
