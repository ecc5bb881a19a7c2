import { readFile } from 'node:fs/promises';

import { answerClip } from './clips';
import { drawMap } from './maps';
import { drawPortrait } from './portraits';
import { drawScene } from './scenes';
import { Refusal, Reply, type Route } from '../../route';
import { isShape, scenes, shapes } from '../../world/pictures';

const answer = (svg: string) => new Reply(svg, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' });

const nameOf = (file: string | undefined) => file?.replace(/\.\w+$/, '') ?? '';

/** The image host: flags at their product addresses, and the community's pictures, drawn when they are asked for. */
export const imageRoutes: Route[] = [
  [
    'GET',
    '/images/image/upload/:size/v1/vardum-prod/assets/country-flags/v3/:file',
    async ({ params }) => {
      const code = nameOf(params.file);
      if (!/^[a-z]{2}$/.test(code)) throw new Refusal(404);
      const flag = await readFile(require.resolve(`flag-icons/flags/4x3/${code}.svg`), 'utf8').catch(() => undefined);
      if (!flag) throw new Refusal(404);
      return answer(flag);
    },
  ],
  ['GET', '/images/portraits/:file', ({ params }) => answer(drawPortrait(nameOf(params.file)))],
  [
    'GET',
    '/images/scenes/:file',
    ({ params }) => {
      const [name, variant, shape] = nameOf(params.file).split('-');
      const scene = scenes.find(each => each === name);
      if (!scene) throw new Refusal(404);
      return answer(drawScene(scene, Number(variant) || 0, isShape(shape) ? shapes[shape] : undefined));
    },
  ],
  ['GET', '/images/clips/:file', answerClip],
  ['GET', '/images/maps/:file', ({ params }) => answer(drawMap(params.file ?? ''))],
];
