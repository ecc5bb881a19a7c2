import { copiesIn } from './copiesIn';

/** Changes an entity where it stands in the table of its kind. */
export const changeInTable = <Kind>(
  { byId }: { byId: Record<string, unknown> },
  id: string,
  change: (copy: Kind) => void,
) => copiesIn<Kind>(byId[id], id).forEach(change);
