type Answered = { isSearching?: boolean; query?: string | null; results?: unknown[] | null };

/** A longer query finds nothing either where a shorter one found nothing: there is no need to show a spinner. */
export const isSpinnerDue = ({ isSearching, query, results }: Answered, nextQuery: string) =>
  Boolean(isSearching) || !results || results.length > 0 || !query || !nextQuery.startsWith(query);
