import { mkdirSync, writeFileSync } from 'node:fs';

const SAMPLE_RATE = 22_050;

/** A struck bell of one pitch. */
type Note = { hertz: number; start: number; seconds: number; loudness: number };

/** A step is a semitone above the A of 880 Hz. */
const note = (step: number, start: number, seconds: number, loudness = 0.3): Note => ({
  hertz: 880 * 2 ** (step / 12),
  start,
  seconds,
  loudness,
});

const sounds: Record<string, Note[]> = {
  thanks: [note(3, 0, 0.2), note(10, 0.08, 0.3)],
  intro: [note(-9, 0, 0.9), note(-5, 0.15, 0.9), note(-2, 0.3, 0.9), note(3, 0.45, 1.4, 0.35)],
};

function ring({ hertz, start, seconds, loudness }: Note, time: number) {
  const age = time - start;
  if (age < 0 || age > seconds) return 0;
  const turn = 2 * Math.PI * hertz * age;
  const tone = Math.sin(turn) + 0.25 * Math.sin(2 * turn) + 0.1 * Math.sin(3 * turn);
  // Neither end may click.
  const swell = Math.min(1, age / 0.004, (seconds - age) / 0.02);
  return loudness * tone * swell * Math.exp((-5 * age) / seconds);
}

/** An uncompressed file, which every phone and browser plays. */
function toWave(notes: Note[]) {
  const count = Math.ceil(SAMPLE_RATE * Math.max(...notes.map(({ start, seconds }) => start + seconds)));
  const file = Buffer.alloc(44 + 2 * count);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + 2 * count, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20); // plain samples
  file.writeUInt16LE(1, 22); // one channel
  file.writeUInt32LE(SAMPLE_RATE, 24);
  file.writeUInt32LE(2 * SAMPLE_RATE, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(2 * count, 40);
  for (let index = 0; index < count; index += 1) {
    const loudness = notes.reduce((sum, each) => sum + ring(each, index / SAMPLE_RATE), 0);
    file.writeInt16LE(Math.round(32_767 * Math.max(-1, Math.min(1, loudness))), 44 + 2 * index);
  }
  return file;
}

/** Writes the short sounds that the app plays. */
export function writeSounds() {
  mkdirSync('app/assets/sounds', { recursive: true });
  for (const [name, notes] of Object.entries(sounds)) writeFileSync(`app/assets/sounds/${name}.wav`, toWave(notes));
}
