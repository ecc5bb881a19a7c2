import { useEffect, useState, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { UserRecord } from '@/core/records/member';
import { useAppDispatch } from '@/store/hooks';
import { makeStore } from '@/store/makeStore';
import { apiCommand } from '@/store/requests/apiCommand';

import { demoAccount } from '../backend/demoAccount';

/** Shows its content as another member than the gallery's own sees it. */
export function SignedIn({ as, children }: { as: Partial<UserRecord>; children: ReactNode }) {
  const [store] = useState(() => {
    const created = makeStore();
    created.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'other', name: 'Tamar Roth', ...as } });
    return created;
  });
  return <Provider store={store}>{children}</Provider>;
}

/** Signs in at the local backend, for content that needs its answers. */
export function WithBackend({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const signIn = async () => {
      const { data } = await dispatch(apiCommand('auth.signIn', demoAccount));
      dispatch({ type: 'AUTH/SET_USER', payload: { ...data.data.user, token: data.token } });
      setIsReady(true);
    };
    signIn().catch(console.warn);
  }, [dispatch]);
  return isReady && children;
}
