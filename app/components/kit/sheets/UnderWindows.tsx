import { createContext, useReducer, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArrivalCover } from '../layout/ArrivalCover';

/** Called by a window that has closed. */
export const WindowClosed = createContext(() => {});

/** The app itself, over which windows open. A second tap on one that has just closed is not meant for what lies here. */
export function UnderWindows({ children }: { children: ReactNode }) {
  const [closings, tellClosed] = useReducer((count: number) => count + 1, 0);
  return (
    <WindowClosed value={tellClosed}>
      <View style={styles.app}>
        {children}
        {closings > 0 && <ArrivalCover key={closings} duration={400} />}
      </View>
    </WindowClosed>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
