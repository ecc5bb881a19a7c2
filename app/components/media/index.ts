export { ImageCropper } from './ImageCropper';
export { NativeMediaPicker } from './NativeMediaPicker';
export { baseOutsourceMediaService } from './stockPhotos/baseOutsourceMediaService';
export { unsplashService } from './stockPhotos/unsplashService';
