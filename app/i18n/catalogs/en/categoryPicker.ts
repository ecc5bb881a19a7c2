/**
 * Stands in the picker while no category is chosen.
 */
export const categoryPicker = { placeholder: 'Select Categories' };
