import { useEffect } from 'react';

import { back } from '@/platform/back/back';

/** Android's back button. The view that was drawn last is asked first; answering true ends the press there. */
export function useBackHandler(handler: () => boolean): void {
  useEffect(() => back.onPress(handler));
}
