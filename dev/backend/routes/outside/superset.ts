/*
 * Turns the world's members, pages, groups, events, lists, posts and neighborhoods into flat
 * records for the search index. It is built anew from the world at each call, so changes show at
 * once. Each kind starts from the same common fields and then adds or overrides its own; posts
 * also have their text cleaned and their author looked up. The field names matter to the search,
 * which looks for words in some of them and lets filters name any.
 */
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { groupPrivacyType } from '@/core/vocabulary/groups';

import type { Hit } from './indexFilter';
import type { World } from '../../world';
import { communities } from '../../world/communities';
import { getEnd } from '../../world/events';
import type { Reference } from '../../world/groups';
import { neighborhoods } from '../../world/places';
import { isWaiting, type Post } from '../../world/posts';
import { getGroupMembers } from '../records/group';
import { getName } from '../records/member';

/** Marks a record that has no time. */
const TIMELESS = -1;

/**
 * "Tel Aviv" becomes "telaviv". Without a city the tag is an empty text, so destinationTagNames
 * still has one entry.
 */
const tagOf = (city: string | null | undefined) => city?.toLowerCase().replace(' ', '') ?? '';

/**
 * Spread first into a record, so that what follows wins: events put their own times over these,
 * and groups, events and posts their own privacyType.
 */
const always = { startTime: TIMELESS, endTime: TIMELESS, privacyType: groupPrivacyType.PUBLIC };

/**
 * Needs nothing of the world, so it serves as an index of its own as well as the tail of the
 * superset. The location is stored with longitude first, while _geoloc names its parts.
 */
export const getNeighborhoods = (): Hit[] =>
  neighborhoods.map(({ id, name, city, location: [lng, lat] }) => ({
    ...always,
    objectID: id,
    entityType: entityTypes.NEIGHBORHOOD,
    name,
    fullname: `${name}, ${city}`,
    destinationTagNames: [tagOf(city)],
    _geoloc: { lat, lng },
  }));

/** What members have written, without its markup and with names for its mentions. */
const getPlainText = ({ members, pages, groups, events, lists }: World, text: string) =>
  text
    .replace(/@\w+:([0-9a-f]{24})/g, (_, id: string) => {
      // The id alone decides what is meant; the word before the colon isn't looked at. Members are
      // tried first, then pages, groups, events and lists, and a mention of something that is gone
      // leaves an empty text.
      const member = members.get(id);
      return member
        ? getName(member)
        : ([pages, groups, events, lists].find(table => table.has(id))?.get(id)?.name ?? '');
    })
    .replace(/<li>|<br>/g, '\n')
    .replace(/<[^>]+>/g, '')
    .trim();

/** Of a post without a title, its first sentence stands for it. */
const getTitle = (post: Post, text: string) => post.title || (/^.*?[.!?…](?=\s|$)|^.+/u.exec(text)?.[0] ?? '');

/** Everything that members can search for, as the index keeps it. */
export function getSuperset(world: World): Hit[] {
  const { members, posts, pages, groups, events, lists, listItems } = world;
  // The fields that all but neighborhoods share. Null becomes undefined on purpose: the filter
  // skips undefined values, whereas null would be compared as the text "null" or the number 0. The
  // city's tag comes from the community, so an entity without one gets the empty tag.
  const near = (entity: {
    communityId: string | null;
    nationalityGroupId: string | null;
    context?: Reference | null;
  }) => ({
    ...always,
    communityId: entity.communityId ?? undefined,
    nationalityGroupId: entity.nationalityGroupId ?? undefined,
    contextId: entity.context?.entityId,
    destinationTagNames: [tagOf(communities.find(({ id }) => id === entity.communityId)?.city)],
  });
  // The order shows in the results: the search sorts by rank alone and the sort is stable, so
  // among equally good hits members come before pages, pages before groups, and neighborhoods
  // last.
  return [
    ...[...members.values()].map(member => ({
      ...near(member),
      objectID: member.id,
      entityType: entityTypes.USER,
      name: getName(member),
      thumbnail: member.picture,
      themeColor: member.themeColor,
      location: member.destinationCity,
      roles: member.roles,
    })),
    ...[...pages.values()].map(page => ({
      ...near(page),
      objectID: page.id,
      entityType: entityTypes.PAGE,
      name: page.name,
      description: page.about,
      thumbnail: page.media.thumbnail,
      location: page.address?.fullAddress,
      address: page.address?.fullAddress,
      googlePlaceId: page.googlePlaceId,
      tags: page.tags,
      followers: page.followers.length,
    })),
    ...[...groups.values()].map(group => ({
      ...near(group),
      objectID: group.id,
      entityType: entityTypes.GROUP,
      groupType: group.groupType,
      privacyType: group.privacyType,
      name: group.name,
      thumbnail: group.media.thumbnail,
      tags: group.tags,
      subTags: group.subTags,
      membersCount: getGroupMembers(group).length,
    })),
    ...[...events.values()].map(event => ({
      ...near(event),
      objectID: event.id,
      entityType: entityTypes.EVENT,
      name: event.name,
      thumbnail: event.media.thumbnail,
      location: event.address?.fullAddress,
      tags: event.tags,
      privacyType: event.privacyType,
      startTime: Date.parse(event.startTime),
      endTime: getEnd(event),
    })),
    ...[...lists.values()].map(list => ({
      ...near(list),
      objectID: list.id,
      entityType: entityTypes.LIST,
      name: list.name,
      thumbnail: list.media?.thumbnail,
      tags: list.tags,
      filtersBy: list.filtersBy,
      numOfItems: [...listItems.values()].filter(({ listId }) => listId === list.id).length,
    })),
    ...[...posts.values()]
      .filter(each => each.postType !== postTypes.PASSIVE_POST && !isWaiting(each) && !each.isHidden)
      .map(post => {
        // The author's id may belong to a member or to a page, so both are looked up. The member
        // wins, and with neither the actor stays undefined.
        const author = members.get(post.author.entityId);
        const page = pages.get(post.author.entityId);
        // Cleaned before the title is taken from it, so that a title has names instead of mentions
        // and no markup. "Hello all! Who has a pot?" gives "Hello all!", while the point in "B1.2"
        // ends nothing, as no space follows it.
        const text = getPlainText(world, post.text);
        // Only for jobs, whose location is this object; other posts have the plain address there.
        const place = { company: post.templateData.company, fullAddress: post.address?.fullAddress };
        // A post within a group takes over the group's privacyType, so that a filter on it treats
        // both alike. Without a context, or when the context is no group, it is public.
        return {
          ...near(post),
          privacyType: groups.get(post.context?.entityId ?? '')?.privacyType ?? groupPrivacyType.PUBLIC,
          objectID: post.id,
          entityType: entityTypes.POST,
          postType: post.postType,
          postSubType: post.postSubType,
          name: getTitle(post, text),
          description: text,
          thumbnail: post.media[0]?.thumbnail,
          location: post.postType === postTypes.JOB ? place : post.address?.fullAddress,
          tags: post.tags,
          templateData: post.templateData,
          createdAt: post.createdAt,
          actor: author
            ? { name: getName(author), thumbnail: author.picture }
            : page && { name: page.name, thumbnail: page.media.thumbnail },
        };
      }),
    ...getNeighborhoods(),
  ];
}
