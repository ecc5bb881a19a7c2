import { schema } from 'normalizr';

const list = new schema.Entity('lists');
const group = new schema.Entity('groups');
const event = new schema.Entity('events');
const post = new schema.Entity('posts');

/** The kind of an entity stands beside it. A kind that a union doesn't name stays where it came. */
const kindBeside = (_entity: unknown, { entityType }: { entityType: string }) => entityType;

// A post shared by another post comes in a wrapper.
const sharedEntity = new schema.Union({ list, group, post: new schema.Object({ post }) }, kindBeside);
const feedPost = new schema.Entity('posts', { sharedEntity: new schema.Object({ entity: sharedEntity }) });

const anyEntity = new schema.Union({ list, post, group, event }, kindBeside);
const mixedTypeEntities = new schema.Object({ entity: anyEntity });
const notification = new schema.Object({ relatedEntity: mixedTypeEntities });

/** What the elements of an answer's list are. */
export const elementSchemas = {
  FEED: feedPost,
  LISTS: list,
  GROUPS: group,
  EVENTS: event,
  POSTS: post,
  MIXED_TYPE_ENTITIES: mixedTypeEntities,
  NOTIFICATIONS: notification,
};

export type SchemaKey = keyof typeof elementSchemas;
