/** What else is said of a card or row that holds buttons of its own: in a browser, its name is enough. */
export const groupState = {};
