import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';

/** Left out of the sheet when it isn't an option. */
type Row = ActionSheetOption | false | undefined;

/** The rows that apply, and the way out. */
export const sheetOf = (rows: readonly Row[], header?: string): ActionSheet => ({
  header: header === undefined ? null : { text: header },
  options: rows.filter(row => typeof row === 'object'),
  hasCancelButton: true,
});
