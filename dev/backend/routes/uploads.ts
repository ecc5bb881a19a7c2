import { randomUUID } from 'node:crypto';

import { prefixWebsite } from '@/core/text/urls';

import { Refusal, Reply, type BackendRequest, type Route } from '../route';
import { codes, done, find, get, post, sent, type Asked } from './asked';
import { idOf } from '../world/ids';
import { getPicture, isVideo } from '../world/pictures';

/** The address under which the caller reaches this backend. */
const getOrigin = ({ headers }: BackendRequest) => `http://${headers.host}`;

function describeMedia({ mediaUrl = '', width, height }: { mediaUrl?: string; width?: number; height?: number }) {
  const type = isVideo(mediaUrl) ? 'video' : 'image';
  return { url: mediaUrl, thumbnail: mediaUrl, type, ratio: width && height ? width / height : 1 };
}

/** What a link's page tells of itself; the same for every visit. */
function readLink({ query, world }: Asked) {
  const url = prefixWebsite(query.url);
  if (!URL.canParse(url)) throw new Refusal(400, codes.invalid);
  const { host, pathname } = new URL(url);
  const words = pathname
    .split('/')
    .at(-1)
    ?.replace(/[-_]|\.\w+$/g, ' ')
    .trim();
  const id = idOf('link', url);
  const image = getPicture('city', url.length % 9);
  const link = {
    id,
    scrapedUrlId: id,
    url,
    host,
    title: words || host,
    description: `Found on ${host}`,
    image,
    info: { title: words || host, description: `Found on ${host}`, ratio: image.ratio, type: 'article' },
    scrapeDate: new Date().toISOString(),
  };
  world.links.set(id, link);
  return { data: link };
}

export const uploadRoutes: Route[] = [
  post('/uploads/gettoken', asked => {
    const { entityType = 'other', filename = 'file' } = sent<{ entityType: string; filename: string }>(asked);
    const key = `${entityType}/${randomUUID()}.${filename.split('.').at(-1)}`;
    return {
      data: { params: { key, acl: 'public-read', policy: 'local' }, uploadEndpoint: `${getOrigin(asked)}/uploads` },
    };
  }),
  post('/uploads/mediaObject', asked => ({ data: { media: describeMedia(sent(asked)) } })),
  // The stand-in copies nothing: a picture that is online stays where it is.
  post('/uploads/media', asked => ({ data: sent<{ mediaUrl: string }>(asked).mediaUrl })),
  get('/scrapedUrls/preview', readLink),
  post('/reports/create', asked => {
    asked.world.reports.push({ memberId: asked.viewer.id, ...sent(asked) });
    return done();
  }),

  [
    'POST',
    '/uploads',
    async (request, { uploads }) => {
      const { key, file } = sent<{ key: string; file: File }>(request);
      if (!key || !(file instanceof File)) throw new Refusal(403);
      uploads.set(key, { type: file.type, bytes: Buffer.from(await file.arrayBuffer()) });
      return {};
    },
  ],
  [
    'GET',
    '/uploads/:folder/:name',
    ({ params }, { uploads }) => {
      const { type, bytes } = find(uploads, `${params.folder}/${params.name}`);
      return new Reply(bytes, { 'content-type': type || 'application/octet-stream' });
    },
  ],
];
