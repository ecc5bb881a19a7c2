import { useEffect, type ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { user } from '@/core/storage/storedItems';
import { i18n } from '@/i18n/i18n';
import { AppRoot } from '@/root/AppRoot';
import { createTopNavigation } from '@/root/navigators/createTopNavigation';
import { SignedInStack } from '@/root/navigators/SignedInStack';
import { navigationService } from '@/shell/navigation';
import { signIn } from '@/shell/session/signIn';
import { updateAnnotations } from '@/store/actions/generalActions';
import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';

import { getScreenRoutes } from './screenRoutes';
import { getAccount } from '../backend/demoAccount';

const MembersNavigation = createTopNavigation(SignedInStack);

const store = makeStore();
publishStore(store);
i18n.init();

/** "?as=dana" on the page's address signs another member in, "?as=nobody" none. */
async function signInDemoMember() {
  const name = new URLSearchParams(location.search).get('as');
  // The start-up gate takes a stored member further.
  if (name === 'nobody' || (await user.get())) return;
  // Who has been here for long has seen the hint that lies over the home tab.
  store.dispatch(updateAnnotations({ welcome: true }));
  await store.dispatch(signIn({ method: 'email', params: getAccount(name) }));
}

/** For the browser's console and tests, which open screens by name. */
function Navigation({ ref, ...props }: ComponentProps<typeof MembersNavigation>) {
  return (
    <MembersNavigation
      {...props}
      ref={navigator => {
        if (typeof ref === 'function') ref(navigator);
        const routes = navigator ? [...new Set(getScreenRoutes(navigator.declaration))] : [];
        Object.assign(globalThis, { navigationService, routes });
      }}
    />
  );
}

/** The members' area, which the app itself keeps closed while the service is paused. */
export function App() {
  useEffect(() => void signInDemoMember(), []);

  return (
    <Provider store={store}>
      <AppRoot Navigation={Navigation} />
    </Provider>
  );
}
