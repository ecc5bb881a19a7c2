/** How a button says that it is off. React Native Web's own way would take the focus away with it. */
export const offState = (isOff: boolean) => ({
  ref: (button: unknown) => {
    if (button instanceof Element) button.ariaDisabled = isOff ? 'true' : null;
  },
});
