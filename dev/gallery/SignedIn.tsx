import { useState, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { UserRecord } from '@/core/records/member';
import { makeStore } from '@/store/makeStore';

/** Shows its content as another member than the gallery's own sees it. */
export function SignedIn({ as, children }: { as: Partial<UserRecord>; children: ReactNode }) {
  const [store] = useState(() => {
    const created = makeStore();
    created.dispatch({ type: 'AUTH/SET_USER', payload: { id: 'other', name: 'Tamar Roth', ...as } });
    return created;
  });
  return <Provider store={store}>{children}</Provider>;
}
