import type { View } from 'react-native';

/** Where a keyboard's keys and a screen reader act. */
export interface Focus {
  /** Remembers the place. The function it gives leads back there, unless the focus has found another one. */
  remember(): () => void;
  /** Leads into the view; who is there already stays in place. */
  enter(view: View): void;
}
