import { navigationService } from '@/shell/navigation';
import { AuthenticationStack } from '@/shell/navigators/AuthenticationStack';
import { declareRoutes } from '@/shell/navigators/declareRoutes';
import { startLogging } from '@/telemetry/log/startLogging';

// By its own file: the name of the app's root leads to the one that takes its place.
import { App as AppItself } from '../../app/shell/root/App';
import { App as MembersArea } from '../members/App';
import { getScreenRoutes } from '../members/screenRoutes';

const isMember = location.search !== '';

// The app itself logs as soon as its first picture stands, and publishes nothing.
if (isMember) startLogging();
else {
  Object.defineProperties(globalThis, {
    navigationService: { get: () => navigationService },
    routes: { get: () => getScreenRoutes(declareRoutes(AuthenticationStack)) },
  });
}

/** Both sides in one bundle. A phone reads only the one that it starts with. */
export const App = isMember ? MembersArea : AppItself;
