import { Platform } from 'react-native';

import type { MediaFile, MediaPicker, Smallness } from './types';

const load = () => import('react-native-image-crop-picker').then(module => module.default);

const toFile = ({ path, mime }: MediaFile): MediaFile => ({ path, mime });

const toLimits = ({ maxWidth, maxHeight, quality }: Smallness) => ({
  compressImageMaxWidth: maxWidth,
  compressImageMaxHeight: maxHeight,
  compressImageQuality: quality,
});

/** Where Android's picker copies, cuts and shrinks what is chosen, and leaves it for good. */
async function findCopies() {
  const { Directory, File, Paths } = await import('expo-file-system');
  const { cache } = Paths;
  const outside = `file:///sdcard/Android/data/${cache.parentDirectory.name}`;
  return [
    new Directory(cache, 'react-native-image-crop-picker'),
    new Directory(outside, 'cache/temp'),
    new Directory(outside, 'files/Pictures'),
  ].flatMap(folder => (folder.exists ? folder.list() : []).filter(entry => entry instanceof File));
}

let openPickers = 0;

async function waitFor<Picked>(choice: Promise<Picked>): Promise<Picked> {
  openPickers += 1;
  try {
    return await choice;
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
  async clean(age = 0) {
    if (Platform.OS === 'android') {
      const copies = await findCopies();
      copies.filter(file => (file.lastModified ?? 0) <= Date.now() - age).forEach(file => file.delete());
      return;
    }
    // An iPhone empties the folder itself from time to time.
    if (age === 0) await (await load()).clean();
  },
  isOpen: () => openPickers > 0,
};
