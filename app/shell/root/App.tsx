import { I18nManager } from 'react-native';
import { Provider } from 'react-redux';

import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';

import { AppRoot } from './AppRoot';

// Components mirror themselves where a text needs it.
I18nManager.allowRTL(false);

const store = makeStore();
publishStore(store);

export function App() {
  return (
    <Provider store={store}>
      <AppRoot />
    </Provider>
  );
}
