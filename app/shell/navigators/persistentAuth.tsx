import { useEffect, useState, type ComponentType } from 'react';

import { Spinner } from '@/components/kit/Spinner';
import { useAppDispatch } from '@/store/hooks';
import { Logger } from '@/telemetry/log/Logger';

import { restoreSession } from './restoreSession';

/**
 * The gate at the start: members go on to their side and unfinished sign-ups to their step. The screen itself is for
 * visitors, and for who comes back to it from the wizard.
 */
export const persistentAuth = (Component: ComponentType) =>
  function StartGate() {
    const dispatch = useAppDispatch();
    const [isOpen, setIsOpen] = useState(false);

    useEffect(() => {
      dispatch(restoreSession())
        .catch((error: unknown) => Logger.error(`userLocalStorage failed: ${error}`))
        .finally(() => setIsOpen(true));
    }, [dispatch]);

    return isOpen ? <Component /> : <Spinner center />;
  };
