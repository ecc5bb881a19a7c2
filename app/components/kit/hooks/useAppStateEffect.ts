import { useEffect, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

type Change = { prevAppState: AppStateStatus; appState: AppStateStatus };

/** Calls back when the app goes to the background or returns. The callback of the first drawing stays. */
export function useAppStateEffect(callback: (change: Change) => void): { appState: AppStateStatus } {
  const [appState, setAppState] = useState(AppState.currentState);
  const held = useRef(appState);
  const firstCallback = useRef(callback);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', next => {
      firstCallback.current({ prevAppState: held.current, appState: next });
      held.current = next;
      setAppState(next);
    });
    return () => subscription.remove();
  }, []);

  return { appState };
}
