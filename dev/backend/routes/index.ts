import { alertRoutes } from './alerts';
import { discoveryRoutes } from './discovery';
import { eventRoutes } from './events';
import { feedRoutes } from './feeds';
import { friendshipRoutes } from './friendships';
import { groupRoutes } from './groups';
import { imageRoutes } from './images';
import { listRoutes } from './lists';
import { moneyRoutes } from './money';
import { citySearchRoutes } from './outside/citySearch';
import { photoSharingRoutes } from './outside/photoSharing';
import { placesRoutes } from './outside/places';
import { searchIndexRoutes } from './outside/searchIndex';
import { stockPhotoRoutes } from './outside/stockPhotos';
import { translationRoutes } from './outside/translation';
import { webRoutes } from './outside/web';
import { pageRoutes } from './pages';
import { peopleRoutes } from './people';
import { postRoutes } from './posts';
import { profileRoutes } from './profile';
import { savingRoutes } from './saving';
import { sessionRoutes } from './session';
import { signUpRoutes } from './signUp';
import { uploadRoutes } from './uploads';
import type { Route } from '../route';

/** The first row that fits a request answers it, so fixed paths stand before those with names in them. */
export const routes: Route[] = [
  ['GET', '/health', () => ({ status: 'ok' })],
  // The stats host only counts what the address tells it.
  ['GET', '/stats/:entityType/:event/:data', () => ({})],

  ...sessionRoutes,
  ...signUpRoutes,
  ...friendshipRoutes,
  ...peopleRoutes,
  ...profileRoutes,
  ...feedRoutes,
  ...postRoutes,
  ...groupRoutes,
  ...pageRoutes,
  ...eventRoutes,
  ...listRoutes,
  ...savingRoutes,
  ...discoveryRoutes,
  ...alertRoutes,
  ...uploadRoutes,
  ...moneyRoutes,

  ...imageRoutes,
  ...placesRoutes,
  ...citySearchRoutes,
  ...searchIndexRoutes,
  ...stockPhotoRoutes,
  ...photoSharingRoutes,
  ...translationRoutes,
  ...webRoutes,
];
