export { UserCarouselItem } from './UserCarouselItem';
export { UserDetailRow } from './UserDetailRow';
