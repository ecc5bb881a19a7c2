/*
 * Serves a fixed set of stock photos, built once from every scene in several variants. The list
 * and the search cut their page from it in the same way and describe just the photos on that page.
 * The total is counted before the cut; the list sends it as a header, the search in its body.
 */
import { Reply, type BackendRequest, type Route } from '../../route';
import { getPicture, scenes, type Scene } from '../../world/pictures';

const photographers = ['Lena Brandt', 'Marco Ruiz', 'Aiko Tanaka', 'Sam Okafor'];

const VARIANTS = 6;

/**
 * Variants are the outer loop, so a page shows different scenes side by side before any scene
 * comes again.
 */
const photos = Array.from({ length: VARIANTS }, (_, variant) => scenes.map(scene => ({ scene, variant }))).flat();

function describePhoto({ scene, variant }: { scene: Scene; variant: number }, origin: string) {
  const { url } = getPicture(scene, variant);
  const id = `${scene}-${variant}`;
  // Worked out from the photo itself, so that it keeps its photographer: "park" in variant 1 gives
  // (4 + 1) % 4 = 1, the second name.
  const name = photographers[(scene.length + variant) % photographers.length];
  return {
    id,
    urls: { thumb: url, regular: url, full: url, raw: url },
    user: { name, links: { html: `${origin}/web/photographer` } },
    links: { html: `${origin}/web/photo`, download_location: `${origin}/stock-photos/photos/${id}/download` },
  };
}

function getPage({ headers, query }: BackendRequest, found: typeof photos) {
  // Pages count from 1, so page 2 of size 10 is slice(10, 20). A missing value, 0 or a text that
  // is no number falls back to 1 and 10; a page past the end is empty.
  const [number, size] = [Number(query.page) || 1, Number(query.per_page) || 10];
  const origin = `http://${headers.host}`;
  return found.slice((number - 1) * size, number * size).map(photo => describePhoto(photo, origin));
}

export const stockPhotoRoutes: Route[] = [
  [
    'GET',
    '/stock-photos/photos',
    request =>
      new Reply(JSON.stringify(getPage(request, photos)), {
        'content-type': 'application/json',
        'x-total': String(photos.length),
      }),
  ],
  [
    'GET',
    '/stock-photos/search/photos',
    request => {
      const words = request.query.query?.toLowerCase().split(/\s+/) ?? [];
      // One fitting word is enough. The empty word that a space at the end leaves behind must be
      // skipped, since every scene starts with it.
      const found = photos.filter(({ scene }) => words.some(word => word && scene.startsWith(word)));
      return { total: found.length, results: getPage(request, found) };
    },
  ],
  ['GET', '/stock-photos/photos/:id/download', () => ({})],
];
