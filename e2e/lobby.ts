import type { Page } from 'playwright-core';

import { part, press, pressPart, tap } from './hands';

// How tests narrow the lists with filters.

/** Opens the sheet of a filter, turns some of its options, and applies it. */
export async function narrow(phone: Page, kind: string, ...options: string[]) {
  const chip = part(phone, `filterChip-${kind}`);
  // Two lines of chips may leave the last ones out.
  if (!(await chip.isVisible())) await pressPart(phone, 'filterChip-more');
  await tap(chip);
  for (const name of options) await tap(phone.getByRole('checkbox', { name, exact: true }).last());
  await press(phone, 'Filter');
  await phone.getByTestId('sheetBackdrop').waitFor({ state: 'detached' });
}

export const widen = (phone: Page, kind: string) => pressPart(phone, `filterChip-${kind}-clear`);
