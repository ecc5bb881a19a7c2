type Copy = { id?: unknown; schema?: unknown; payload?: { templateData?: { reviewId?: unknown } | null } };

type Element = Copy & {
  entity?: Copy;
  post?: Copy;
  sharedEntity?: { entity?: Copy & { post?: Copy; page?: Copy } };
};

const isRecord = (value: unknown): value is Element => typeof value === 'object' && value !== null;

/** Members thank for a review on its own page, by its id, and for the same review as a post that recommends the page. */
const hasId = ({ id, payload }: Copy, wanted: string) => id === wanted || payload?.templateData?.reviewId === wanted;

/**
 * The whole copies of a record in an element of a list: the element itself, the record of a mixed list's entry, the
 * answer to an activation, or what a post shares. A reference into a table is no copy, nor is a bare id. Whoever gives
 * an id knows the kind behind it.
 */
export function copiesIn<Kind>(element: unknown, id: string): Kind[];
export function copiesIn(element: unknown, id: string): unknown[] {
  if (!isRecord(element)) return [];
  const shared = element.sharedEntity?.entity;
  return [element, element.entity, element.post, shared, shared?.post, shared?.page].filter(
    copy => copy && hasId(copy, id) && !copy.schema,
  );
}

export const hasCopy = (element: unknown, id: string) => copiesIn(element, id).length > 0;
