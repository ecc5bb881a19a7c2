import { mediaPickerErrors, type MediaFile, type MediaPicker } from './types';

const load = () => import('react-native-image-crop-picker').then(module => module.default);

const permissionCodes = ['E_NO_LIBRARY_PERMISSION', 'E_NO_CAMERA_PERMISSION'];

/** Gives the picker's two refusals of permission one name. */
function nameRefusal(error: Error & { code?: string }): never {
  throw error.code && permissionCodes.includes(error.code)
    ? Object.assign(new Error(error.message), { code: mediaPickerErrors.NO_PERMISSION })
    : error;
}

const toFile = ({ path, mime }: MediaFile): MediaFile => ({ path, mime });

export const mediaPicker: MediaPicker = {
  async openGallery({ kind, maxFiles, maxWidth, maxHeight, quality, albums }) {
    const picker = await load();
    const files = await picker
      .openPicker({
        mediaType: kind,
        multiple: maxFiles > 1,
        maxFiles,
        compressImageMaxWidth: maxWidth,
        compressImageMaxHeight: maxHeight,
        compressImageQuality: quality,
        smartAlbums: albums,
      })
      .catch(nameRefusal);
    return [files].flat().map(toFile);
  },
  async openCamera({ kind, width, height }) {
    const picker = await load();
    return toFile(await picker.openCamera({ mediaType: kind, width, height }).catch(nameRefusal));
  },
  async crop({ path, width, height }) {
    const picker = await load();
    return toFile(await picker.openCropper({ mediaType: 'photo', path, width, height }));
  },
};
