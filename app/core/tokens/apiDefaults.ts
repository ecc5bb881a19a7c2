/** What a paged list asks for when its caller doesn't say. */
export const apiDefaults = { pagination: { startPage: 1, perPage: 10 } } as const;
