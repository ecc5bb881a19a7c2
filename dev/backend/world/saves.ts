import { entityTypes } from '@/core/vocabulary/content';

import type { Reference } from './groups';
import { idOf } from './ids';
import { memberId, someMembers } from './members';

/** One thing that a member keeps, and the themes under which it is kept. */
export type Save = Reference & { memberId: string; tags: string[] };

type Row = [entityType: string, name: string, tag: string, byMaya: boolean, others: number];

// prettier-ignore
const rows: Row[] = [
  [entityTypes.POST, 'registration-guide', 'legal', true, 6],
  [entityTypes.POST, 'breakfast-deal', 'eatDrink', true, 3],
  [entityTypes.POST, 'frontend', 'other', false, 2],
  [entityTypes.LIST, 'breakfast', 'eatDrink', true, 5],
  [entityTypes.LIST, 'doctors', 'health', true, 8],
  [entityTypes.LIST, 'playgrounds', 'family', false, 4],
  [entityTypes.PAGE, 'stern', 'health', true, 4],
  [entityTypes.PAGE, 'shemesh', 'eatDrink', false, 7],
  [entityTypes.PAGE, 'books', 'lifestyle', true, 1],
  [entityTypes.EVENT, 'concert', 'lifestyle', true, 2],
  [entityTypes.LIST_ITEM, 'breakfast Café Shemesh', 'eatDrink', true, 1],
];

export const createSaves = (): Save[] =>
  rows.flatMap(([entityType, name, tag, byMaya, others]) =>
    [...(byMaya ? ['maya'] : []), ...someMembers(`${name} savers`, others).filter(each => each !== 'maya')].map(
      member => ({ memberId: memberId(member), entityType, entityId: idOf(entityType, name), tags: [tag] }),
    ),
  );
