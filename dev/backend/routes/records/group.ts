/*
 * Works out who stands where in a group and describes the group for a viewer. Nearly everything
 * rests on the group's map of members, whose entries carry a role: access checks, counts and lists
 * of people are all read from it. Posts are not kept in the group but found through their context
 * each time a description is made.
 */
import { isAppAdmin } from '@/core/roles';
import { entityTypes } from '@/core/vocabulary/content';
import { groupPrivacyType, groupRoleTypes, type GroupRoleType } from '@/core/vocabulary/groups';

import { describeActors, type Scope } from './scope';
import { groupPostTypes, publicPostTypes, type Group } from '../../world/groups';
import type { Post } from '../../world/posts';

const { OWNER, MODERATOR, MEMBER, PENDING, NOT_MEMBER } = groupRoleTypes;

/**
 * Someone whose request is still pending isn't an insider, so they are neither counted as a member
 * nor let into a group that isn't public.
 */
const insiders: GroupRoleType[] = [OWNER, MODERATOR, MEMBER];

/** Ids of those with one of the roles, the newest first. */
export const getGroupMembers = ({ members }: Group, roles = insiders) =>
  [...members].flatMap(([id, { memberType }]) => (roles.includes(memberType) ? [id] : [])).reverse();

/**
 * Someone missing from the map gets NOT_MEMBER, so callers can compare roles without checking for
 * undefined.
 */
export const getRole = ({ members }: Group, memberId: string) => members.get(memberId)?.memberType ?? NOT_MEMBER;

export const isInside = (group: Group, memberId: string) => insiders.includes(getRole(group, memberId));

export const isGroupAdmin = ({ viewer }: Pick<Scope, 'viewer'>, group: Group) =>
  [OWNER, MODERATOR].some(role => role === getRole(group, viewer.id)) || isAppAdmin(viewer);

/** May read and write there. */
export const isOpenTo = ({ viewer }: Pick<Scope, 'viewer'>, group: Group) =>
  group.privacyType === groupPrivacyType.PUBLIC || isInside(group, viewer.id) || isAppAdmin(viewer);

export const countMembers = (group: Group) => ({
  membersCount: getGroupMembers(group).length,
  pendingCount: getGroupMembers(group, [PENDING]).length,
});

/**
 * Turns a list with repeats into totals: ['a', 'b', 'a'] gives { a: 2, b: 1 }, and an empty list
 * gives {}.
 */
const countBy = (values: string[]) =>
  values.reduce<Record<string, number>>((counts, value) => ({ ...counts, [value]: (counts[value] ?? 0) + 1 }), {});

const getPosts = ({ world }: Scope, { id }: Group): Post[] =>
  [...world.posts.values()].filter(({ context }) => context?.entityId === id);

/** A group as lists bring it. */
export function describeGroup(scope: Scope, group: Group) {
  // The names with an underscore are picked out only to keep them from the answer. The highlights
  // are reduced to whether there are any.
  const { members: _members, highlights, isFeatured: _isFeatured, ...fields } = group;
  // Their dates are sorted as strings below, and the last is the latest as long as all share one
  // ISO form. A group without posts gets undefined.
  const posts = getPosts(scope, group);
  return {
    ...fields,
    ...countMembers(group),
    entityType: entityTypes.GROUP,
    themeColor: 'ffc800',
    memberType: getRole(group, scope.viewer.id),
    manager: describeActors(scope, getGroupMembers(group, [OWNER, MODERATOR])),
    lastMembers: describeActors(scope, getGroupMembers(group).slice(0, 10)),
    hasHighlights: highlights.length > 0,
    lastPostPublishedAt: posts
      .map(({ createdAt }) => createdAt)
      .sort()
      .at(-1),
    defaults: {
      allowedPostTypes: {
        public: { user: publicPostTypes, admin: groupPostTypes },
        private: { user: groupPostTypes, admin: groupPostTypes },
      },
    },
    urlSlug: undefined,
  };
}

/** With its totals, which only the group's own request brings. */
export const describeWholeGroup = (scope: Scope, group: Group) => {
  const posts = getPosts(scope, group);
  // These are the tags of all posts in the world, not only of this group's, with repeats kept so
  // that each use counts. Those outside the group's subTags are dropped below.
  const topicPosts = [...scope.world.posts.values()].flatMap(({ tags }) => tags);
  return {
    ...describeGroup(scope, group),
    totals: {
      ...countBy(posts.map(({ postType }) => postType)),
      lists: [...scope.world.lists.values()].filter(({ context }) => context?.entityId === group.id).length,
      subTags: countBy(topicPosts.filter(tag => group.subTags.includes(tag))),
    },
  };
};
