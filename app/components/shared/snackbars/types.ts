/** What the host gives every kind of snackbar. */
export type SnackbarProps = {
  isVisible: boolean;
  /** Shows it again, without what it told. */
  showCurrentSnackbar: () => void;
  hideCurrentSnackbar: () => void;
};
