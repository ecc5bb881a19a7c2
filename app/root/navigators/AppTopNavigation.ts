import { createTopNavigation } from './createTopNavigation';
import { ServicePausedNotice } from './ServicePausedNotice';

/** The app's navigators. While the service is paused, none of the members' screens can be reached. */
export const AppTopNavigation = createTopNavigation(ServicePausedNotice);
