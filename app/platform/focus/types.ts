import type { HostInstance } from 'react-native';

/** Where a keyboard's keys and a screen reader act. */
export interface Focus {
  /** Every button tells of its presses: there a phone's screen reader is, which doesn't say so itself. */
  notePress(press?: { currentTarget: HostInstance | number }): void;
  /** Remembers the place. The function it gives leads back there, unless the focus has found another one. */
  remember(): () => void;
  /** Leads into the view; who is there already stays in place. */
  enter(view: HostInstance): void;
}
