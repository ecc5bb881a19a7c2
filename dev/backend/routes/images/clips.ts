import { readFile } from 'node:fs/promises';
import path from 'node:path';

import { Refusal, Reply, type BackendRequest } from '../../route';

const folder = path.join(__dirname, '../../../../app/assets/videos');

/** One of the app's own clips, whole or the part that a player asks for: browsers move about in no other video. */
export async function answerClip({ params, headers }: BackendRequest) {
  const clip = await readFile(path.join(folder, path.basename(params.file ?? ''))).catch(() => undefined);
  if (!clip) throw new Refusal(404);
  const answer = { 'content-type': 'video/mp4', 'accept-ranges': 'bytes' };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
  if (from === undefined) return new Reply(clip, answer);
  const part = clip.subarray(Number(from), to ? Number(to) + 1 : undefined);
  const range = `bytes ${from}-${Number(from) + part.length - 1}/${clip.length}`;
  return new Reply(part, { ...answer, 'content-range': range }, 206);
}
