import { snackbarTypes } from '@/core/vocabulary/interface';
import { hideSnackbar, showSnackbar } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { ChatSnackbar } from './ChatSnackbar';
import { SettingsUpdatedSnackbar } from './SettingsUpdatedSnackbar';

/** The connection's banner is missing: it has a host of its own. */
const kinds = [
  { snackbarType: snackbarTypes.CHAT, Component: ChatSnackbar },
  { snackbarType: snackbarTypes.SETTINGS, Component: SettingsUpdatedSnackbar },
];

/** Draws the snackbars that the store holds. A hidden one stays, out of sight, and comes back the same way. */
export function Snackbar() {
  const snackbars = useAppSelector(({ general }) => general.snackbars);
  const dispatch = useAppDispatch();

  return Object.entries(snackbars).map(([type, { isVisible, componentProps }]) => {
    const kind = kinds.find(({ snackbarType }) => snackbarType === type);
    if (!kind) return null;
    const { snackbarType, Component } = kind;
    return (
      <Component
        key={type}
        isVisible={isVisible}
        showCurrentSnackbar={() => dispatch(showSnackbar({ snackbarType }))}
        hideCurrentSnackbar={() => dispatch(hideSnackbar({ snackbarType }))}
        {...componentProps}
      />
    );
  });
}
