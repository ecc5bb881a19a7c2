import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { AppStore } from '@/store/publishedStore';

/** For component tests, as the second argument of `render` or `renderHook`: what is drawn has this store around it. */
export const withStore = (store: AppStore) => ({
  wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
});
