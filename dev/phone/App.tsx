import { AuthenticationStack } from '@/root/navigators/AuthenticationStack';
import { declareRoutes } from '@/root/navigators/declareRoutes';
import { navigationService } from '@/shell/navigation';
import { startLogging } from '@/telemetry/log/startLogging';

// By its own file: the name of the app's root leads to the one that takes its place.
import { BareApp } from './BareApp';
import { App as AppItself } from '../../app/root/App';
import { App as MembersArea } from '../members/App';
import { getScreenRoutes } from '../members/screenRoutes';

const isBare = location.search === '?bare';
const isMember = location.search.startsWith('?as=');

// The app itself logs as soon as its first picture stands, and publishes nothing.
if (isMember) startLogging();
else if (!isBare) {
  Object.defineProperties(globalThis, {
    navigationService: { get: () => navigationService },
    routes: { get: () => getScreenRoutes(declareRoutes(AuthenticationStack)) },
  });
}

/** All in one bundle. A phone reads only what it starts with. */
export const App = isBare ? BareApp : isMember ? MembersArea : AppItself;
