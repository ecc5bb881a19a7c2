/** What stands around the content of most screens. */
export { ActionSheetManager } from '../sheets/ActionSheetManager';
export { SubHeader } from './SubHeader';
