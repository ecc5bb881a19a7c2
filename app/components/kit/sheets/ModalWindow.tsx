import { createContext, memo, use, useEffect, useState, type ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';

import { isIOS } from '@/core/device';
import { AboveNavigationBar } from '@/platform/screen/AboveNavigationBar';

import { GestureArea } from './GestureArea';
import { WindowClosed } from './UnderWindows';
import { createWindowTurns } from './windowTurns';
import { useIsOnShow } from '../hooks/useIsOnShow';
import { ArrivalCover } from '../layout/ArrivalCover';

type Props = {
  isOpen: boolean;
  /** Off where the content comes and goes with an animation of its own. */
  fades?: boolean;
  /** How long the content takes to stand in its place, in milliseconds. */
  arrival?: number;
  /** Android's back button, or Escape. Without it they do nothing. */
  onBack?: () => void;
  /** The window is on the screen. */
  onShow?: () => void;
  children: ReactNode;
};

const ignore = () => {};

// A window inside another one lies over that one, and so has a turn of its own.
const TurnsContext = createContext(createWindowTurns());

function useTurn(isWaiting: boolean) {
  const enter = use(TurnsContext);
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const leave = enter(() => setHasTurn(true));
    return () => {
      setHasTurn(false);
      leave();
    };
  }, [isWaiting, enter]);
  return hasTurn;
}

type ContentProps = { isOpen: boolean; children: ReactNode };

/** What the window showed last stays while it fades away. */
const Content = memo(
  function Content({ children }: ContentProps) {
    return children;
  },
  (_, { isOpen }) => !isOpen,
);

/**
 * A window over the whole app. Touches, focus and screen readers stay inside it. While a link shows another screen, the
 * windows of the one below are away.
 */
export function ModalWindow({
  isOpen: isWanted,
  fades = true,
  arrival = 300,
  onBack = ignore,
  onShow,
  children,
}: Props) {
  const isOpen = useIsOnShow() && isWanted;
  const [innerTurns] = useState(createWindowTurns);
  const hasTurn = useTurn(isIOS && isOpen);
  const tellClosed = use(WindowClosed);
  // One with an animation of its own takes the touches until it has gone.
  useEffect(() => (isOpen && fades ? tellClosed : undefined), [isOpen, fades, tellClosed]);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      // Without an animation, what another screen takes away would go on taking touches in a browser.
      animationType={fades || !isOpen ? 'fade' : 'none'}
      visible={isOpen && (hasTurn || !isIOS)}
      onRequestClose={onBack}
      onShow={onShow}>
      <TurnsContext value={innerTurns}>
        <AboveNavigationBar>
          <GestureArea style={[styles.content, !isOpen && styles.closing]}>
            <Content isOpen={isOpen}>{children}</Content>
            {isOpen && <ArrivalCover duration={arrival} />}
          </GestureArea>
        </AboveNavigationBar>
      </TurnsContext>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  closing: { pointerEvents: 'none' },
});
