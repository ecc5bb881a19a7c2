import { changeInSlots, type Slots } from './changeInSlots';
import { copiesIn } from './copiesIn';

type Slice = { byId: Record<string, unknown>; [list: string]: Slots | null | undefined };

/** Changes an entity where it stands in the table of its kind, and its copies in the lists beside the table. */
export function changeInTableAndLists<Kind>({ byId, ...lists }: Slice, id: string, change: (copy: Kind) => void) {
  copiesIn<Kind>(byId[id], id).forEach(change);
  for (const list of Object.values(lists)) changeInSlots(list ?? {}, id, change);
}
