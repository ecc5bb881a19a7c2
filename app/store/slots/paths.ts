import { isObject } from '@/core/collections';
import type { ItemEntry } from '@/core/records/common';
import type { ListItemRecord } from '@/core/records/community';
import type { MemberRecord } from '@/core/records/member';

import type { StoreState } from '../state';
import type { InfiniteScrollSlot } from './types';

/**
 * Lists and queries keep their results at places all over the store. A place is named by a dotted text, such as
 * "groups.members.5f0c", which actions and routes carry; its type tells what is kept there.
 */

declare const kept: unique symbol;

export type SlotPath<Slot = unknown> = string & { readonly [kept]: Slot };

type NameIn<Node> = keyof NonNullable<Node> & string;
type At<Node, Name extends NameIn<Node>> = NonNullable<NonNullable<Node>[Name]>;

/** A name may hold dots, as those of towns do. */
const escapeName = (name: string) => name.replaceAll('%', '%25').replaceAll('.', '%2E');
const unescapeName = (name: string) => name.replaceAll('%2E', '.').replaceAll('%25', '%');

function join<Slot>(names: string[]): SlotPath<Slot>;
function join(names: string[]): string {
  return names.map(escapeName).join('.');
}

/** Names a place that the state's types know: `slotPath('groups', 'members', groupId)`. */
export function slotPath<A extends NameIn<StoreState>>(a: A): SlotPath<At<StoreState, A>>;
export function slotPath<A extends NameIn<StoreState>, B extends NameIn<StoreState[A]>>(
  a: A,
  b: B,
): SlotPath<At<StoreState[A], B>>;
export function slotPath<
  A extends NameIn<StoreState>,
  B extends NameIn<StoreState[A]>,
  C extends NameIn<StoreState[A][B]>,
>(a: A, b: B, c: C): SlotPath<At<StoreState[A][B], C>>;
export function slotPath<
  A extends NameIn<StoreState>,
  B extends NameIn<StoreState[A]>,
  C extends NameIn<StoreState[A][B]>,
  D extends NameIn<At<StoreState[A][B], C>>,
>(a: A, b: B, c: C, d: D): SlotPath<At<At<StoreState[A][B], C>, D>>;
export function slotPath(...names: string[]): string {
  return join(names);
}

type Members = InfiniteScrollSlot<MemberRecord>;

// The lists below stand among the records of a slice, whose type doesn't tell of them.

export const postThankersPath = (postId: string) => join<Members>(['postPage', `${postId}/thankedBy`]);
export const commentLikersPath = (commentId: string) => join<Members>(['comments', `${commentId}/likeBy`]);
/** The friends whom a member may invite to follow a page. */
export const pageInviteesPath = (pageId: string) => join<Members>(['pages', `${pageId}/inviteFollowers`]);
/** The members of a group to look at; those to be managed are at `slotPath('groups', 'members', groupId)`. */
export const shownMembersPath = (groupId: string) => join<Members>(['groups', groupId, 'members']);

/** The items of the list that a post shares. */
export const sharedItemsPath = (postId: string) =>
  join<InfiniteScrollSlot<ListItemRecord>>(['postPage', postId, 'post', 'sharedEntity', 'entity', 'items']);

/** What is listed for a theme or neighborhood: by member, theme and kind, or by the tag of a solution. */
export const themeItemsPath = (
  list: 'allThemeItems' | 'savedThemeItems' | 'suggestedThemeItems' | 'solutions',
  ...levels: string[]
) => join<InfiniteScrollSlot<ItemEntry>>(['themes', list, ...levels]);

const namesIn = (path: string) => path.split('.').map(unescapeName);

const below = (node: unknown, name: string): unknown =>
  isObject(node) && Object.hasOwn(node, name) ? Object(node)[name] : undefined;

/** What is kept at a path: `useAppSelector(state => getSlot(state, path))`. */
export function getSlot<Slot>(state: StoreState, path: SlotPath<Slot>): Slot | undefined;
export function getSlot(state: StoreState, path: string): unknown;
export function getSlot(state: StoreState, path: string): unknown {
  return namesIn(path).reduce(below, state);
}

function write<Node>(node: Node, [name = '', ...rest]: string[], value: unknown): Node {
  if (rest.length === 0) return { ...node, [name]: value };
  const old = below(node, name);
  // Null stands for what is gone, such as a deleted list or the signed-out member: nothing is kept below it.
  return old === null ? node : { ...node, [name]: write(isObject(old) ? old : {}, rest, value) };
}

/**
 * For reducers: the state with another slot at a path, where whatever is beside the path stays the same object. What
 * every record inherits ("constructor") is no place, whatever a path says.
 */
export function setSlot(state: StoreState, path: string, slot: object): StoreState {
  const names = namesIn(path);
  return names.some(name => name in Object.prototype) ? state : write(state, names, slot);
}
