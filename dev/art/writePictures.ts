import { mkdirSync } from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';

import { boards } from './pictures/boards';
import { cards } from './pictures/cards';
import { emptyStates } from './pictures/emptyStates';
import { frames } from './pictures/frames';
import { gradients } from './pictures/gradients';
import { icons } from './pictures/icons';
import { onboarding } from './pictures/onboarding';
import { people } from './pictures/people';
import { type Picture, type Pictures } from './pictures/picture';
import { places } from './pictures/places';

const PIXELS_PER_POINT = 3;

const pictures: Pictures = {
  ...gradients,
  ...frames,
  ...icons,
  ...boards,
  ...emptyStates,
  ...onboarding,
  ...people,
  ...places,
  ...cards,
};

async function write(file: string, { width, height, drawing, smooth = false }: Picture): Promise<void> {
  const target = path.join('app/assets/images', file);
  mkdirSync(path.dirname(target), { recursive: true });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width * PIXELS_PER_POINT}" height="${height * PIXELS_PER_POINT}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;
  const image = sharp(Buffer.from(svg));
  await (
    file.endsWith('.jpg')
      ? image.flatten({ background: '#ffffff' }).jpeg({ quality: 82, mozjpeg: true })
      : image.png({ palette: !smooth, effort: 10, compressionLevel: 9 })
  ).toFile(target);
}

export async function writePictures(): Promise<void> {
  for (const [file, picture] of Object.entries(pictures)) await write(file, picture);
}
