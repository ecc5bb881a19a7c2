import { useEffect, useState, type ComponentType } from 'react';

import { keyboard } from '@/platform/keyboard/keyboard';

export type KeyboardState = { isKeyboardShown: boolean; keyboardHeight: number };

export function useKeyboard(): KeyboardState {
  const [state, setState] = useState<KeyboardState>({ isKeyboardShown: false, keyboardHeight: 0 });

  useEffect(() => {
    const stopListening = [
      keyboard.onShown(({ height }) => setState({ isKeyboardShown: true, keyboardHeight: height })),
      keyboard.onHidden(() => setState({ isKeyboardShown: false, keyboardHeight: 0 })),
    ];
    return () => stopListening.forEach(stop => stop());
  }, []);

  return state;
}

/** For class components. */
export const enhanceWithUseKeyboard = <Props extends object>(Component: ComponentType<Props & KeyboardState>) =>
  function WithKeyboard(props: Props) {
    const state = useKeyboard();
    return <Component {...props} {...state} />;
  };
