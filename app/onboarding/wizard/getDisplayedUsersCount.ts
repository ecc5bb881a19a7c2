const SMALLEST_SHOWN = 1236;

/** A young community is shown larger than it is. Without a count there is no number to show. */
export const getDisplayedUsersCount = (count?: number | null) =>
  count == null ? undefined : Math.max(count, SMALLEST_SHOWN);
