import type { SchemeName } from './schemes';

const reported = new Set<string>();

async function report(scheme: SchemeName, value: unknown) {
  const { findMismatches } = await import('./schemes');
  const fields = findMismatches(scheme, value);
  const message = `Out of shape: ${scheme} ${fields.join(', ')}`;
  if (!fields.length || reported.has(message)) return;
  reported.add(message);
  console.warn(message);
}

/**
 * Tells developers of a record that isn't what a component relies on; members see whatever it holds. Bundles for
 * members have nothing of this.
 */
export function expectShape(scheme: SchemeName, value: unknown): void {
  if (__DEV__ && value != null) void report(scheme, value);
}
