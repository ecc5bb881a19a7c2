export type MediaKind = 'photo' | 'video' | 'any';

/** The text after the last "/" of `path` is the file's name. */
export type MediaFile = { path: string; mime: string };

/** `code` of the errors that a pick fails with when the member closes the picker or doesn't let the app in. */
export const mediaPickerErrors = {
  CANCELLED: 'E_PICKER_CANCELLED',
  NO_CAMERA: 'E_NO_CAMERA_PERMISSION',
  NO_LIBRARY: 'E_NO_LIBRARY_PERMISSION',
} as const;

/** Photos are made smaller than these points and this quality (0 to 1). */
export type Smallness = { maxWidth?: number; maxHeight?: number; quality?: number };

export type CameraRequest = Smallness & { kind: MediaKind; width: number; height: number };

export type GalleryRequest = Smallness & {
  kind: MediaKind;
  /** 1 offers a choice of one. */
  maxFiles: number;
  /** Names of the albums that an iPhone shows. */
  albums?: ('RecentlyAdded' | 'Favorites' | 'UserLibrary')[];
};

/** The device's gallery, camera and cropper. */
export interface MediaPicker {
  openGallery(request: GalleryRequest): Promise<MediaFile[]>;
  openCamera(request: CameraRequest): Promise<MediaFile>;
  /** The member is still choosing, in another app perhaps. */
  isOpen(): boolean;
  /** Deletes what is left here of picked files: all of it, or what was picked so many milliseconds ago. */
  clean(age?: number): Promise<void>;
  crop(request: { path: string; width: number; height: number }): Promise<MediaFile>;
}
