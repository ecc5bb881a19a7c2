import { lookupTable } from '@/core/vocabulary/tables';

/** The slice whose table holds the entities of a kind. Those of any other kind stay where they came. */
export const entityTables = lookupTable({ post: 'posts', list: 'lists', group: 'groups', event: 'events' });
