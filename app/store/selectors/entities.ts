import type { StoreState } from '../state';

/**
 * Records by their ids, for `useAppSelector(state => selectList(state, listId))`. They are the state's very objects,
 * so a component redraws only when the one it shows has changed. Null stands for what was deleted here.
 *
 * In these tables the thing that a post shares is a reference: cards take whole posts, from `useDenormalizedData`.
 */

type Id = string | undefined;

export const selectList = ({ lists }: Pick<StoreState, 'lists'>, id: Id) => lists.byId[id ?? ''];
export const selectComment = ({ comments }: Pick<StoreState, 'comments'>, id: Id) => comments[id ?? ''];
export const selectActivation = ({ activations }: Pick<StoreState, 'activations'>, id: Id) =>
  activations.byId[id ?? ''];

/** Pages have no table: one is here once it has been opened. */
export const selectPage = ({ pages }: Pick<StoreState, 'pages'>, id: Id) => pages[id ?? '']?.data?.page;
