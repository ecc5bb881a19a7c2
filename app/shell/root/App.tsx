import { I18nManager } from 'react-native';
import { Provider } from 'react-redux';

import { i18n } from '@/i18n/i18n';
import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';
import { startLogging } from '@/telemetry/log/startLogging';

import { AppRoot } from './AppRoot';

startLogging();

// Components mirror themselves where a text needs it.
I18nManager.allowRTL(false);

const store = makeStore();
publishStore(store);
i18n.init();

export const App = () => (
  <Provider store={store}>
    <AppRoot />
  </Provider>
);
