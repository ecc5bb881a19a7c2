/**
 * A text by itself, so no further key follows its own.
 */
export const categorySelectorHeader = 'Select Categories';
