export { navigationService } from './navigationService';
export { screenTrackingService } from './screenTrackingService';
