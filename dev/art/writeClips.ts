import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import sharp from 'sharp';

import type { Clip, Clips } from './clips/clip';
import { onboarding } from './clips/onboarding';
import { welcome } from './clips/welcome';

const FRAMES_PER_SECOND = 25;

const clips: Clips = { ...welcome, ...onboarding };

/** The codec halves the colours' resolution, so it takes even sides only. */
const toEven = (length: number) => Math.round(length / 2) * 2;

export const drawFrame = ({ width, height, pixelsPerPoint = 3, background = '#ffffff', draw }: Clip, time: number) => {
  const [pixelWidth, pixelHeight] = [toEven(width * pixelsPerPoint), toEven(height * pixelsPerPoint)];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${pixelWidth}" height="${pixelHeight}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">${draw(time)}</svg>`;
  return { pixelWidth, pixelHeight, image: sharp(Buffer.from(svg)).flatten({ background }) };
};

/** Small files without sound, in a form that every phone plays from the first byte on. */
const encoder = (file: string, width: number, height: number) =>
  spawn(
    'ffmpeg',
    `-y -v error -f rawvideo -pix_fmt rgb24 -s ${width}x${height} -r ${FRAMES_PER_SECOND} -i - -an
     -vf scale=out_color_matrix=bt709:out_range=tv,format=yuv420p -colorspace bt709 -color_primaries bt709 -color_trc bt709
     -c:v libx264 -preset veryslow -tune animation -profile:v high -crf 24 -movflags +faststart ${file}`
      .trim()
      .split(/\s+/),
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );

async function write(name: string, clip: Clip): Promise<void> {
  const file = path.join('app/assets/videos', name);
  mkdirSync(path.dirname(file), { recursive: true });
  const { pixelWidth, pixelHeight } = drawFrame(clip, 0);
  const ffmpeg = encoder(file, pixelWidth, pixelHeight);
  for (let frame = 0; frame < clip.seconds * FRAMES_PER_SECOND; frame += 1) {
    const pixels = await drawFrame(clip, frame / FRAMES_PER_SECOND)
      .image.raw()
      .toBuffer();
    if (!ffmpeg.stdin.write(pixels)) await once(ffmpeg.stdin, 'drain');
  }
  ffmpeg.stdin.end();
  const [code] = await once(ffmpeg, 'close');
  if (code !== 0) throw new Error(`ffmpeg could not write ${name}`);
}

/** Writes the clips whose names hold the given text, or all of them. */
async function writeClips(wanted = '') {
  await Promise.all(
    Object.entries(clips)
      .filter(([name]) => name.includes(wanted))
      .map(([name, clip]) => write(name, clip)),
  );
}

if (require.main === module) void writeClips(process.argv[2]);
