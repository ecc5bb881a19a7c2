import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, type ComponentType } from 'react';

import { useAppStateEffect } from '@/components/kit/hooks/useAppStateEffect';
import { Spinner } from '@/components/kit/states/Spinner';
import { useAppDispatch } from '@/store/hooks';
import { Logger } from '@/telemetry/log/Logger';

import { tellOfFirstScreen } from './firstScreen';
import { restoreSession } from './restoreSession';

/**
 * The gate at the start: members go on to their side and unfinished sign-ups to their step. The screen itself is for
 * visitors, and for who comes back to it from the wizard.
 */
export const persistentAuth = (Component: ComponentType) =>
  function StartGate() {
    const dispatch = useAppDispatch();
    const isFocused = useIsFocused();
    const [isOpen, setIsOpen] = useState(false);
    const hasFailed = useRef(false);

    // A push may have started the app while the phone's store was locked: whoever comes now is to be known again.
    useAppStateEffect(({ appState }) => {
      if (appState === 'active' && hasFailed.current) setIsOpen(false);
    });

    useEffect(() => {
      // A link may have opened another screen over the gate; its turn comes when that one is left.
      if (!isFocused || isOpen) return;
      let isHere = true;
      hasFailed.current = false;
      dispatch(restoreSession())
        .catch((error: unknown) => {
          hasFailed.current = true;
          Logger.error(`userLocalStorage failed: ${error}`);
          return undefined;
        })
        .then(goOn => {
          if (!isHere) return;
          goOn?.();
          setIsOpen(true);
        });
      return () => {
        isHere = false;
      };
    }, [dispatch, isFocused, isOpen]);

    useEffect(() => {
      if (isOpen || !isFocused) tellOfFirstScreen();
      return tellOfFirstScreen; // the members' side takes the gate's place
    }, [isOpen, isFocused]);

    return isOpen ? <Component /> : <Spinner center />;
  };
