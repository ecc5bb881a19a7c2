import { getEntity } from '../entityTable';
import type { StoreState } from '../state';

/**
 * Records by their ids, for `useAppSelector(state => selectGroup(state, groupId))`. They are the state's very objects,
 * so a component redraws only when the one it shows has changed. Null stands for what was deleted here.
 *
 * In these tables the thing that a post shares is a reference: cards take whole posts, from `useDenormalizedData`.
 */

type Id = string | undefined;

export const selectPost = ({ posts }: Pick<StoreState, 'posts'>, id: Id) => getEntity(posts.byId, id ?? '');
export const selectGroup = ({ groups }: Pick<StoreState, 'groups'>, id: Id) => groups.byId[id ?? ''];
export const selectEvent = ({ events }: Pick<StoreState, 'events'>, id: Id) => events.byId[id ?? ''];
export const selectList = ({ lists }: Pick<StoreState, 'lists'>, id: Id) => lists.byId[id ?? ''];
export const selectComment = ({ comments }: Pick<StoreState, 'comments'>, id: Id) => comments[id ?? ''];
export const selectActivation = ({ activations }: Pick<StoreState, 'activations'>, id: Id) =>
  activations.byId[id ?? ''];

// These have no table: they are here once they have been opened.

export const selectPage = ({ pages }: Pick<StoreState, 'pages'>, id: Id) => pages[id ?? '']?.data?.page;
export const selectProfile = ({ profile }: Pick<StoreState, 'profile'>, memberId: Id) => profile[memberId ?? '']?.data;
