type Press = { preventDefault?: () => void };

/** For buttons beside a text field: in a browser a press would take the focus from the field, which phones don't do. */
export const keepFocus = { onMouseDown: (event: Press) => event.preventDefault?.() };
