const DAY = 24 * 60 * 60 * 1000;

/** A deal may have been loaded days ago: then fewer are left than the server counted. */
export function getDaysLeft(endTime?: string, counted?: number) {
  const left = endTime ? Math.ceil((Date.parse(endTime) - Date.now()) / DAY) : Infinity;
  if (left < 1) return 0;
  return counted && Math.min(counted, left);
}
