import { isPlainObject } from './collections';
import type { UserSettings } from './records/member';

/** Groups of switches take the changed ones over, anything else is replaced. */
export function overlaySettings(settings: UserSettings = {}, changes: UserSettings = {}): UserSettings {
  const before = new Map<string, unknown>(Object.entries(settings));
  const changed = Object.entries(changes).map(([name, change]) => [
    name,
    isPlainObject(change) ? { ...Object(before.get(name)), ...Object(change) } : change,
  ]);
  return { ...settings, ...Object.fromEntries(changed) };
}
