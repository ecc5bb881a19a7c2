/** What stands around the content of most screens. */
export { ActionSheetManager } from './ActionSheetManager';
export { SubHeader } from './SubHeader';
