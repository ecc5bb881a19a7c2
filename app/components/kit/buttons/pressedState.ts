/** How a button says that it stays pressed. */
export const pressedState = (isPressed: boolean | undefined) => ({ 'aria-pressed': isPressed });
