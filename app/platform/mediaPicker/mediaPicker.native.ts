import { mediaPickerErrors, type MediaFile, type MediaPicker, type Smallness } from './types';

const load = () => import('react-native-image-crop-picker').then(module => module.default);

const permissionCodes = ['E_NO_LIBRARY_PERMISSION', 'E_NO_CAMERA_PERMISSION'];

/** Gives the picker's two refusals of permission one name. */
function nameRefusal(error: Error & { code?: string }): never {
  throw error.code && permissionCodes.includes(error.code)
    ? Object.assign(new Error(error.message), { code: mediaPickerErrors.NO_PERMISSION })
    : error;
}

const toFile = ({ path, mime }: MediaFile): MediaFile => ({ path, mime });

const toLimits = ({ maxWidth, maxHeight, quality }: Smallness) => ({
  compressImageMaxWidth: maxWidth,
  compressImageMaxHeight: maxHeight,
  compressImageQuality: quality,
});

let openPickers = 0;

async function waitFor<Picked>(choice: Promise<Picked>): Promise<Picked> {
  openPickers += 1;
  try {
    return await choice.catch(nameRefusal);
  } finally {
    openPickers -= 1;
  }
}

export const mediaPicker: MediaPicker = {
  async openGallery({ kind, maxFiles, albums, ...limits }) {
    const picker = await load();
    const options = { mediaType: kind, multiple: maxFiles > 1, maxFiles, smartAlbums: albums, ...toLimits(limits) };
    return [await waitFor(picker.openPicker(options))].flat().map(toFile);
  },
  async openCamera({ kind, width, height, ...limits }) {
    const picker = await load();
    return toFile(await waitFor(picker.openCamera({ mediaType: kind, width, height, ...toLimits(limits) })));
  },
  async crop({ path, width, height }) {
    const picker = await load();
    return toFile(await waitFor(picker.openCropper({ mediaType: 'photo', path, width, height })));
  },
  isOpen: () => openPickers > 0,
};
