import { changeInSlots } from './changeInSlots';
import { copiesIn } from './copiesIn';

type Slice = { byId: Record<string, unknown>; [list: string]: unknown };

/** Changes an entity where it stands in the table of its kind, and its copies in the lists beside it. */
export function changeInTableAndLists<Kind>(state: Slice, id: string, change: (copy: Kind) => void) {
  copiesIn<Kind>(state.byId[id], id).forEach(change);
  changeInSlots(state, id, change);
}
