export { Filter } from './Filter';
export { FiltersExpandable } from './FiltersExpandable';
export { FiltersScroll } from './FiltersScroll';
