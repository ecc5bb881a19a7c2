export { EmptyList } from './EmptyList';
export { GenericEmptyState } from './GenericEmptyState';
export { GenericListEmptyState } from './GenericListEmptyState';
