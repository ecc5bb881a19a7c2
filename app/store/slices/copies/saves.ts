import { entityTypes } from '@/core/vocabulary/content';

import { save, setMark, type Mark } from './marks';
import type { ActionPayloads } from '../../actionTypes';

type Copy = Record<string, unknown>;

const inTotal: Mark = { flag: 'saved', count: 'totalSaves', actors: 'saves' };
const ofList: Mark = { flag: 'isSaved', count: 'totalSaves', actors: 'savers' };

function markOf(copy: Copy, entityType: string) {
  if (entityType === entityTypes.LIST) return ofList;
  return entityType === entityTypes.PAGE || 'totalSaves' in copy ? inTotal : save;
}

/** Marks one copy of an entity as saved or not, in the way that its kind tells it. */
export function setSaved(copy: Copy, { entityType, saved, actor }: ActionPayloads['SAVE']) {
  setMark(copy, markOf(copy, entityType), saved, actor);
  // Some answers name the flag otherwise, and whoever reads it reads both names.
  for (const flag of ['saved', 'isSaved']) if (flag in copy) copy[flag] = saved;
  if (entityType === entityTypes.PAGE) copy.totalSaves = String(copy.totalSaves);
}
