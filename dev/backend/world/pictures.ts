import { appConfig } from '@/core/config/appConfig';
import type { Coordinates } from '@/core/records/common';
import { videoStatus } from '@/core/vocabulary/media';

// The backend draws its pictures itself, from what their addresses say.
const address = (path: string) => `${appConfig.imageHostUrl}/${path}.svg`;

export const getPortrait = (name: string) => address(`portraits/${name}`);

/** What a picture can show; the drawings are in `routes/images`. */
// prettier-ignore
export const scenes = ['city', 'park', 'coffee', 'meal', 'wine', 'work', 'home', 'furniture', 'books', 'travel', 'tools', 'party', 'gift', 'health', 'law', 'art', 'money', 'children', 'people', 'shop'] as const;
export type Scene = (typeof scenes)[number];

/** Width and height of the pictures by their shapes. */
export const shapes = { landscape: [600, 400], square: [600, 600], tall: [600, 900], wide: [900, 400] } as const;
export type Shape = keyof typeof shapes;

export const isShape = (name: string | undefined): name is Shape => Object.hasOwn(shapes, name ?? '');

/** `variant` gives the same thing in other colours. */
export function getPicture(scene: Scene, variant = 0, shape: Shape = 'landscape') {
  const [width, height] = shapes[shape];
  const url = address(['scenes/' + scene, variant, ...(shape === 'landscape' ? [] : [shape])].join('-'));
  return { type: 'image' as const, url, thumbnail: url, ratio: width / height };
}

/** A video that the media host has encoded. */
export const getClip = (still: Scene) => ({
  ...getPicture(still),
  type: 'video' as const,
  url: `${appConfig.imageHostUrl}/clips/Welcome.mp4`,
  duration: 6,
  videoStatus: videoStatus.ENCODING_COMPLETED,
});

export const isVideo = (address: string) => /\.(mp4|mov|webm)$/i.test(address);

/** A picture or video that a member has sent; every video gets the same still. */
export const getSentPicture = (url: string, extraInfo?: object | null) => ({
  ...(isVideo(url) ? getClip('travel') : { type: 'image' as const, thumbnail: url, ratio: 1.5 }),
  url,
  ...(extraInfo && { extraInfo }),
});

export type Picture = (ReturnType<typeof getSentPicture> | ReturnType<typeof getClip>) & { extraInfo?: object };

export const getMap = ([longitude, latitude]: Coordinates) => address(`maps/${longitude},${latitude}`);
