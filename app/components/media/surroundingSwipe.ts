import { createContext } from 'react';
import type { GestureType } from 'react-native-gesture-handler';

/** The swipe that turns the pages around a component. What is moved by a finger of its own holds it back. */
export const SurroundingSwipe = createContext<GestureType | undefined>(undefined);
