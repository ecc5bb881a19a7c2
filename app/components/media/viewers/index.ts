export { MediaGalleryModal } from './MediaGalleryModal';
export { MediaModal } from './MediaModal';
export { Medias } from './Medias';
export { PostVideoModal } from './PostVideoModal';
