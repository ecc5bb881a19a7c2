/** A browser gives secure random values by itself. */
export {};
