import type { EntityType, PostType } from '@/core/vocabulary/content';

import type { Reference } from '../groups';
import { idOf } from '../ids';
import { getPicture, type Scene, type Shape } from '../pictures';
import type { Post } from '../posts';

// What the members write, theme by theme. A post's name finds it in tests and under its comments.

/** A thing to show, perhaps in another shape than a landscape's; "clip" is a video. */
export type Still = Scene | `${Scene} ${Shape}` | 'clip';

export type PostRow = [
  name: string,
  /** A member's name, or a page. */
  author: string | Reference,
  type: PostType,
  hoursAgo: number,
  thanks: number,
  text: string,
  /** Times within the template are told in hours from now. */
  more?: Partial<Omit<Post, 'media'>> & { media?: Still[]; hood?: string },
];

/** On a post, by its name; "review:" and "listitem:" lead elsewhere. */
export type CommentRow = [
  about: string,
  author: string,
  hoursAgo: number,
  text: string,
  replies?: [author: string, text: string][],
];

export type Talk = { posts: PostRow[]; comments: CommentRow[] };

/** The tables' names of members say "member" where entities are told as "user". */
const idOfEntity = (entityType: EntityType, name: string) => idOf(entityType === 'user' ? 'member' : entityType, name);

export const at = (entityType: EntityType, name: string): Reference => ({
  entityType,
  entityId: idOfEntity(entityType, name),
});

export const mention = (entityType: EntityType, name: string) => `@${entityType}:${idOfEntity(entityType, name)}`;

/** A link whose page the server has read. */
export const linkTo = (url: string, title: string, description: string, scene?: Scene) => ({
  id: idOf('link', url),
  url: `https://${url}`,
  host: url.split('/')[0],
  info: { title, description, type: 'article', ...(scene && { image: getPicture(scene, 2).url, ratio: 1.5 }) },
});
