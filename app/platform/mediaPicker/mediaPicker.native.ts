import { Platform } from 'react-native';

import type { MediaFile, MediaPicker, Smallness } from './types';

const load = () => import('react-native-image-crop-picker').then(module => module.default);

const toFile = ({ path, mime }: MediaFile): MediaFile => ({ path, mime });

const toLimits = ({ maxWidth, maxHeight, quality }: Smallness) => ({
  compressImageMaxWidth: maxWidth,
  compressImageMaxHeight: maxHeight,
  compressImageQuality: quality,
  // An iPhone makes videos smaller too, and left to itself so small that they blur.
  compressVideoPreset: '960x540' as const,
});

let openPickers = 0;

async function waitFor<Picked>(choice: Promise<Picked>): Promise<Picked> {
  openPickers += 1;
  try {
    return await choice;
  } finally {
    openPickers -= 1;
  }
}

/** Android's picker copies what is chosen, hands over a smaller or cut copy of that, and leaves both for good. */
async function deleteCopies(age: number) {
  const { Directory, File, Paths } = await import('expo-file-system');
  const { cache } = Paths;
  const outside = `file:///sdcard/Android/data/${cache.parentDirectory.name}`;
  const deleteIn = (folder: InstanceType<typeof Directory>, wantedAge: number) => {
    const files = (folder.exists ? folder.list() : []).filter(entry => entry instanceof File);
    files.filter(file => (file.lastModified ?? 0) <= Date.now() - wantedAge).forEach(file => file.delete());
  };
  deleteIn(new Directory(cache, 'react-native-image-crop-picker'), age);
  deleteIn(new Directory(outside, 'files/Pictures'), age);
  // The first copy is of use while the picker makes the second.
  if (openPickers === 0) deleteIn(new Directory(outside, 'cache/temp'), 0);
}

export const mediaPicker: MediaPicker = {
  async openGallery({ kind, maxFiles, albums, ...limits }) {
    const picker = await load();
    const options = {
      mediaType: kind,
      multiple: maxFiles > 1,
      maxFiles,
      smartAlbums: albums,
      loadingLabelText: '', // an iPhone's spinner would have an English one
      ...toLimits(limits),
    };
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
    if (Platform.OS === 'android') return deleteCopies(age);
    // An iPhone empties the folder itself from time to time.
    if (age === 0) await (await load()).clean();
  },
  isOpen: () => openPickers > 0,
};
