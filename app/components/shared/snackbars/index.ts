export { BaseHeaderSnackbar } from './BaseHeaderSnackbar';
export { ChatSnackbar } from './ChatSnackbar';
export { Snackbar } from './Snackbar';
