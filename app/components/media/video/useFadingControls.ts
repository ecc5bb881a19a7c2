import { useEffect, useRef, useState } from 'react';

import { useAnimation } from '@/components/kit/hooks/useAnimation';

const FADING = 350;
const PAUSE = 1250;

/** Controls that get out of the way of what they control. */
export function useFadingControls() {
  const [{ areShown, fading }, setState] = useState({ areShown: true, fading: 0 });
  const opacity = useAnimation({ initialValue: 1, value: areShown ? 1 : 0, duration: fading });

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stay = () => clearTimeout(timer.current);
  useEffect(() => stay, []);

  return {
    areShown,
    opacity,
    /** At once, and until they are told to go. */
    show: () => {
      stay();
      setState({ areShown: true, fading: 0 });
    },
    hide: () => setState({ areShown: false, fading: 0 }),
    toggle: () => setState({ areShown: !areShown, fading: FADING }),
    /** They are in use: whatever would have hidden them waits. */
    stay,
    fadeSoon: () => {
      stay();
      timer.current = setTimeout(() => setState({ areShown: false, fading: FADING }), PAUSE);
    },
  };
}

export type FadingControls = ReturnType<typeof useFadingControls>;
