export { pageRoleTypes, type PageRoleType } from './codes';
export { reviewContextTypes, type ReviewContextType } from './content';
export { pageServiceTypes } from './interactions';
