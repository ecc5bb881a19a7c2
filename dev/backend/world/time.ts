const HOUR = 3_600_000;

/** Times of a world, told in hours from its beginning. */
export const createTime = (start = Date.now()) => ({
  ago: (hours: number) => new Date(start - hours * HOUR).toISOString(),
  ahead: (hours: number) => new Date(start + hours * HOUR).toISOString(),
});

export type Time = ReturnType<typeof createTime>;
