import type { Page } from 'playwright-core';

/** How tests work the lists with filters: with what can be seen, since other screens lie below. */
export function createLobbyHands(getPage: () => Page) {
  const seen = (words: string | RegExp) => getPage().getByText(words, { exact: true }).filter({ visible: true });
  const part = (testId: string | RegExp) => getPage().getByTestId(testId).filter({ visible: true });
  return {
    seen,
    part,
    isTold: (words: string) => seen(words).first().waitFor(),
    /** Opens the sheet of a filter, turns some of its options, and applies it. */
    async choose(kind: string, ...options: string[]) {
      const page = getPage();
      const chip = part(`filterChip-${kind}`);
      // Two lines of chips may leave the last ones out.
      if (!(await chip.isVisible())) await part('filterChip-more').click();
      await chip.click();
      for (const name of options) await page.getByRole('checkbox', { name, exact: true }).last().click();
      await page.getByRole('button', { name: 'Filter', exact: true }).click();
      await page.getByTestId('sheetBackdrop').waitFor({ state: 'detached' });
    },
    clear: (kind: string) => part(`filterChip-${kind}-clear`).click(),
  };
}
