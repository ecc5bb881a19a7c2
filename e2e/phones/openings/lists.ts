import { nothing, type Openings } from './types';
import { idOf } from '../../../dev/backend/world/ids';
import { memberId } from '../../../dev/backend/world/members';

export const listOpenings: Openings = {
  ListView: ['doctors', 'film-poll', 'transfer'].map(name => ({ entityId: idOf('list', name) })),
  AddListItem: [{ listId: idOf('list', 'doctors') }],
  CategoryPicker: [{ updateFunc: nothing }],
  MyThemeView: [{ theme: 'health' }, { theme: 'health', isShowSaved: true }],
  OthersThemeView: [{ theme: 'health', userId: memberId('dana'), userName: 'Dana' }],
  MapScreen: [{ title: 'Tea', location: { coordinates: [13.4, 52.5], fullAddress: 'Tea Street 1, Berlin' } }],
};
