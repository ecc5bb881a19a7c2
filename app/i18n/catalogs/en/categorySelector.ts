/**
 * Texts for searching categories and for heading those used often.
 */
export const categorySelector = { input_placeholder: 'Search Categories', frequently_used_header: 'Frequently Used' };
