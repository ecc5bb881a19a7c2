import { nothing, type Openings } from './types';
import { idOf } from '../../../dev/backend/world/ids';

export const listOpenings: Openings = {
  ListView: [{ entityId: idOf('list', 'doctors') }, { entityId: idOf('list', 'film-poll') }],
  AddListItem: [{ listId: idOf('list', 'doctors') }],
  CategoryPicker: [{ updateFunc: nothing }],
  MapScreen: [{ title: 'Tea', location: { coordinates: [13.4, 52.5], fullAddress: 'Tea Street 1, Berlin' } }],
};
