import { mediaPickerErrors, type MediaFile, type MediaKind, type MediaPicker } from './types';

const accepted: Record<MediaKind, string> = { photo: 'image/*', video: 'video/*', any: 'image/*,video/*' };

/** The name stands behind the address's "#", where the browser ignores it and the app finds it. */
const toFile = (content: Blob, name: string): MediaFile => ({
  path: `${URL.createObjectURL(content)}#/${name.replace(/[/?#%]/g, '_')}`,
  mime: content.type,
});

type ChooserOptions = { multiple?: boolean; capture?: string };

const chooseFiles = (kind: MediaKind, options: ChooserOptions) =>
  new Promise<File[]>((resolve, reject) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: accepted[kind], ...options });
    const cancel = () =>
      reject(Object.assign(new Error('The picker was closed'), { code: mediaPickerErrors.CANCELLED }));
    input.addEventListener('change', () => (input.files?.length ? resolve([...input.files]) : cancel()));
    input.addEventListener('cancel', cancel);
    input.click();
  });

type Drawing = { width: number; height: number; scale: number; quality?: number };

/** The middle of a picture, at the given size, as a JPEG. */
async function draw(picture: ImageBitmap, { width, height, scale, quality }: Drawing): Promise<Blob> {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const [drawnWidth, drawnHeight] = [picture.width * scale, picture.height * scale];
  canvas
    .getContext('2d')
    ?.drawImage(picture, (width - drawnWidth) / 2, (height - drawnHeight) / 2, drawnWidth, drawnHeight);
  return new Promise((resolve, reject) =>
    canvas.toBlob(
      blob => (blob ? resolve(blob) : reject(new Error('The picture is too large'))),
      'image/jpeg',
      quality,
    ),
  );
}

export const mediaPicker: MediaPicker = {
  async openGallery({ kind, maxFiles, maxWidth = Infinity, maxHeight = Infinity, quality }) {
    const files = await chooseFiles(kind, { multiple: maxFiles > 1 });
    return Promise.all(
      files.slice(0, maxFiles).map(async file => {
        // A redrawn GIF would stand still. What the browser can't read goes as it is, and takes no other file with it.
        const isRedrawn = /^image\/(?!gif|svg)/.test(file.type);
        const picture = isRedrawn ? await createImageBitmap(file).catch(() => undefined) : undefined;
        if (!picture) return toFile(file, file.name);
        const scale = Math.min(1, maxWidth / picture.width, maxHeight / picture.height);
        if (scale === 1) return toFile(file, file.name);
        const [width, height] = [Math.round(picture.width * scale), Math.round(picture.height * scale)];
        const smaller = await draw(picture, { width, height, scale, quality });
        return toFile(smaller, file.name.replace(/(\.\w+)?$/, '.jpg'));
      }),
    );
  },
  clean: async () => {}, // the page ends with its files
  isOpen: () => false, // the page stays as it is meanwhile
  async openCamera({ kind }) {
    const [file] = await chooseFiles(kind, { capture: 'environment' });
    if (!file) throw new Error('The camera gave nothing');
    return toFile(file, file.name);
  },
  async crop({ path, width, height }) {
    const picture = await createImageBitmap(await (await fetch(path)).blob());
    const scale = Math.max(width / picture.width, height / picture.height);
    return toFile(await draw(picture, { width, height, scale }), 'cropped.jpg');
  },
};
