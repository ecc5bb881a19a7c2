/** What posts and profiles show of a member's account at the photo-sharing service. */
export { InstagramPassivePostFooter } from './InstagramPassivePostFooter';
export { InstagramProvider } from './InstagramProvider';
