let settle = () => {};

/** Settles when the start has led to a screen: the visitors' slides, a step of the sign-up wizard or the members' side. */
export const firstScreen = new Promise<void>(resolve => {
  settle = resolve;
});

export const tellOfFirstScreen = () => settle();
