import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';

/** Only an option that applies becomes a row. */
export const sheetOf = (...options: (ActionSheetOption | false | undefined)[]): ActionSheet => ({
  options: options.filter(option => typeof option === 'object'),
  hasCancelButton: true,
});

type Question = { question: string; answer: string; onDelete: () => void; testID?: string };

/** Takes the place of the sheet in which "delete" was chosen. */
export const askToDelete = ({ question, answer, onDelete, testID }: Question): ActionSheet => ({
  header: { text: question },
  ...sheetOf({ id: 'delete', text: answer, shouldClose: true, action: onDelete, testID }),
});
