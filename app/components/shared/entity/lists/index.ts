export { EntityActionButton } from './EntityActionButton';
export { EntityImageHeader } from './EntityImageHeader';
export { EntityListsView } from './EntityListsView';
export { EntityListsViewSubheader } from './EntityListsViewSubheader';
export { EntityMediaHeader } from './EntityMediaHeader';
