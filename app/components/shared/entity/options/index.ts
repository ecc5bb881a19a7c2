export { CollapsableOptionsSelector } from './CollapsableOptionsSelector';
export { OptionsSelector } from './OptionsSelector';
