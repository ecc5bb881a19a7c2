import { Provider } from 'react-redux';

import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';
import { startLogging } from '@/telemetry/log/startLogging';

import { AppRoot } from './AppRoot';

startLogging();

const store = makeStore();
publishStore(store);

/** All of the app, around its one store. */
export const MainApp = () => (
  <Provider store={store}>
    <AppRoot />
  </Provider>
);
