/** What the features take of pictures and videos. Each piece loads when it is first used. */
export { FullScreenMediaGallerySlider } from './gallery/FullScreenMediaGallerySlider';
export { MediaGalleryListItemPreview } from './gallery/MediaGalleryListItemPreview';
export { ZoomableImage } from './gallery/ZoomableImage';
export { ImageCropper } from './ImageCropper';
export { NativeMediaPicker } from './NativeMediaPicker';
export { baseOutsourceMediaService } from './stockPhotos/baseOutsourceMediaService';
export { unsplashService } from './stockPhotos/unsplashService';
export { MediaErrorMessage } from './video/MediaErrorMessage';
export { VideoPlayer } from './video/VideoPlayer';
export { VideoThumbnail } from './video/VideoThumbnail';
