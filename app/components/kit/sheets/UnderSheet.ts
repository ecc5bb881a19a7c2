import { createContext } from 'react';

/** Whether a sheet lies over the caller's screen, and is the first to hear of the back button. Its host tells so. */
export const UnderSheet = createContext(false);
