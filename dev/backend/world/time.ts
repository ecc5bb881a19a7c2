const HOUR = 3_600_000;

/** Times of a world, told in hours from its beginning. */
export const createTime = (start = Date.now()) => ({
  ago: (hours: number) => new Date(start - hours * HOUR).toISOString(),
  ahead: (hours: number) => new Date(start + hours * HOUR).toISOString(),
  /** At an hour of that day. */
  atHour: (hours: number, hourOfDay: number) =>
    new Date(new Date(start + hours * HOUR).setHours(hourOfDay, 0, 0, 0)).toISOString(),
});

export type Time = ReturnType<typeof createTime>;
