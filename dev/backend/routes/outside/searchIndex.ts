import { groupPrivacyType } from '@/core/vocabulary/codes';
import { entityTypes, postTypes } from '@/core/vocabulary/content';

import { parseFilter, type Hit } from './indexFilter';
import { Refusal, type BackendRequest, type Route } from '../../route';
import type { World } from '../../world';
import { communities, describeCommunity, describeNationalityGroup, nationalityGroups } from '../../world/communities';
import { neighborhoods } from '../../world/places';
import { sent } from '../asked';
import { getGroupMembers } from '../records/group';
import { getName } from '../records/member';

/** Marks a record that has no time. */
const TIMELESS = -1;

const tagOf = (city: string | null | undefined) => city?.toLowerCase().replace(' ', '') ?? '';

/** Everything that members can search for, as the index keeps it. */
function getSuperset({ members, posts, pages, groups, events, lists, listItems }: World): Hit[] {
  const near = (entity: { communityId: string | null; nationalityGroupId: string | null }) => ({
    communityId: entity.communityId ?? undefined,
    nationalityGroupId: entity.nationalityGroupId ?? undefined,
    destinationTagNames: [tagOf(communities.find(({ id }) => id === entity.communityId)?.city)],
    startTime: TIMELESS,
    endTime: TIMELESS,
    privacyType: groupPrivacyType.PUBLIC,
  });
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
      endTime: Date.parse(event.endTime ?? event.startTime),
    })),
    ...[...lists.values()].map(list => ({
      ...near(list),
      objectID: list.id,
      entityType: entityTypes.LIST,
      name: list.name,
      thumbnail: list.media?.thumbnail,
      tags: list.tags,
      numOfItems: [...listItems.values()].filter(({ listId }) => listId === list.id).length,
    })),
    ...[...posts.values()]
      .filter(({ title, scheduledDate, isHidden }) => title && !scheduledDate && !isHidden)
      .map(post => {
        const author = members.get(post.author.entityId);
        const company = post.templateData.company;
        const place = { company, fullAddress: post.address?.fullAddress };
        return {
          ...near(post),
          objectID: post.id,
          entityType: entityTypes.POST,
          postType: post.postType,
          postSubType: post.postSubType,
          name: post.title,
          description: post.text,
          thumbnail: post.media[0]?.thumbnail,
          location: post.postType === postTypes.JOB ? place : post.address?.fullAddress,
          tags: post.tags,
          templateData: post.templateData,
          createdAt: post.createdAt,
          actor: author && { name: getName(author), thumbnail: author.picture },
        };
      }),
    ...getNeighborhoods(),
  ];
}

const getNeighborhoods = (): Hit[] =>
  neighborhoods.map(({ id, name, city, location: [lng, lat] }) => ({
    objectID: id,
    entityType: entityTypes.NEIGHBORHOOD,
    name,
    fullname: `${name}, ${city}`,
    destinationTagNames: [tagOf(city)],
    startTime: TIMELESS,
    _geoloc: { lat, lng },
  }));

const indices: Record<string, (world: World) => Hit[]> = {
  superset: getSuperset,
  neighborhoods: getNeighborhoods,
  pages: world => getSuperset(world).filter(({ entityType }) => entityType === entityTypes.PAGE),
  communities: () => communities.map(each => ({ objectID: each.id, ...describeCommunity(each) })),
  nationalityGroups: () => nationalityGroups.map(each => ({ objectID: each.id, ...describeNationalityGroup(each) })),
};

type Query = { indexName?: string; query?: string; page?: number; hitsPerPage?: number; filters?: string };

/** Fields in which the words are looked for. */
const searchable = ['name', 'cityName', 'description', 'subTags'];

const wordsOf = (value: unknown) =>
  [value]
    .flat()
    .join(' ')
    .toLowerCase()
    .split(/[\s,.]+/);

function search(world: World, { indexName = '', query = '', page = 0, hitsPerPage = 20, filters }: Query) {
  // Each environment has a prefix of its own.
  const index = indices[indexName.replace(/^[a-z]+_/, '')];
  if (!index) throw new Refusal(404);
  const typed = query.toLowerCase().split(/\s+/).filter(Boolean);
  const fits = (hit: Hit) =>
    typed.every(word => searchable.some(field => wordsOf(hit[field]).some(own => own.startsWith(word))));
  const found = index(world).filter(parseFilter(filters)).filter(fits);
  const highlight = (value: unknown) => ({
    value,
    matchedWords: typed.filter(word => wordsOf(value).some(own => own.startsWith(word))),
  });
  const hits = found.slice(page * hitsPerPage, (page + 1) * hitsPerPage).map(hit => ({
    ...hit,
    id: hit.objectID,
    _highlightResult: {
      name: highlight(hit.name),
      subTags: Array.isArray(hit.subTags) ? hit.subTags.map(highlight) : [],
    },
  }));
  return { hits, page, hitsPerPage, nbHits: found.length, nbPages: Math.ceil(found.length / hitsPerPage), query };
}

/** The service's clients send their JSON as plain text, which spares browsers a question in advance. */
const read = <Body extends object>(request: BackendRequest) =>
  sent<Body>(typeof request.body === 'string' ? { ...request, body: JSON.parse(request.body) } : request);

/** The two ways in which the service's clients ask: one index, or several at once. */
export const searchIndexRoutes: Route[] = [
  [
    'POST',
    '/search-index/1/indexes/:indexName/query',
    (request, world) => search(world, { ...read<Query>(request), indexName: request.params.indexName }),
  ],
  [
    'POST',
    '/search-index/1/indexes/:all/queries',
    (request, world) => ({
      results: read<{ requests: Query[] }>(request).requests?.map(query => search(world, query)),
    }),
  ],
];
