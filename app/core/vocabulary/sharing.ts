export { shareableTypes, shareTypes, type ShareType, numericShareTypes } from './content';
