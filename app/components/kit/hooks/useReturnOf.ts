import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs when something is there again, not when it is there from the start. */
export function useReturnOf(isThere: boolean, onReturn: () => void) {
  const wasThere = useRef(isThere);
  const goOn = useEffectEvent(onReturn);
  useEffect(() => {
    if (isThere && !wasThere.current) goOn();
    wasThere.current = isThere;
  }, [isThere]);
}
