/*
 * Answers what a viewer can browse: stories, carousels, activations, solution trees, neighborhoods
 * and regions. Stories live in the world, where super admins add, change and remove them; the
 * other catalogues are imported lists that are just filtered or searched here. Stories, carousels
 * and solution sections are matched against the viewer's nationality group. Carousels and
 * neighborhoods yield references, which describeEntries turns into full entries before page
 * answers them.
 */
import { isSuperAdmin } from '@/core/roles';
import { entityTypes } from '@/core/vocabulary/content';

import { Refusal, type Route } from '../route';
import { allow, codes, done, find, get, given, page, post, put, remove, sent, split, type Asked } from './asked';
import { describeHood, getCommunity } from './records/member';
import { describeEntries } from './records/post';
import { getSavers } from './records/scope';
import { activations } from '../world/activations';
import { carousels, regions, solutionSections, type Story } from '../world/discovery';
import type { Reference } from '../world/groups';
import { neighborhoods, type Neighborhood } from '../world/places';

/**
 * For catalogues kept as arrays; an id that is missing or unknown ends in a 404 refusal, so
 * callers can use the result without checking it.
 */
const getById = <Entry extends { id: string }>(entries: readonly Entry[], id: string | undefined): Entry => {
  const entry = entries.find(each => each.id === id);
  if (!entry) throw new Refusal(404, codes.notFound);
  return entry;
};

/** The neighborhoods of the viewer's city, the wanted one first. */
function answerNeighborhoods(asked: Asked) {
  const community = getCommunity(asked.viewer);
  // Scores 1 for the wanted neighborhood and 0 for the others, so sorting downwards lifts that one
  // and leaves the rest in their old order.
  const isFirst = ({ id }: Neighborhood) => Number(id === asked.query.firstNeighborhoodId);
  // The filter makes a new array, so the sort below doesn't reorder the shared list.
  const own = neighborhoods.filter(({ city }) => city === community?.city);
  return page(
    asked,
    own.sort((one, other) => isFirst(other) - isFirst(one)),
    describeHood,
  );
}

/** What lies in a neighborhood, of one kind. */
function answerNeighborhoodEntities(asked: Asked) {
  const { query, params, world } = asked;
  const { street } = getById(neighborhoods, params.neighborhoodId);
  // An address belongs here when it begins with the neighborhood's street; a missing address gives
  // false.
  const isThere = ({ address }: { address: { fullAddress: string } | null }) =>
    Boolean(address?.fullAddress.startsWith(street));
  const refer = (entityType: string, entities: { id: string }[]): Reference[] =>
    entities.map(({ id }) => ({ entityType, entityId: id }));
  const pages = [...world.pages.values()].filter(isThere);
  // A list has no place of its own here: it counts once one of its items points to a page found
  // above, so the pages have to be gathered first.
  const isListed = ({ id }: { id: string }) =>
    [...world.listItems.values()].some(item => item.listId === id && pages.some(each => each.id === item.pageId));
  // The subtype narrows posts alone, while the kind and the saver are checked on the finished
  // references, whatever they came from. Without a subtype each post is compared with its own type
  // and passes.
  const found: Reference[] = [
    ...refer(entityTypes.PAGE, pages),
    ...refer(entityTypes.EVENT, [...world.events.values()].filter(isThere)),
    ...refer(entityTypes.LIST, [...world.lists.values()].filter(isListed)),
    ...refer(
      entityTypes.POST,
      [...world.posts.values()].filter(
        each => isThere(each) && (query.entitySubType ?? each.postType) === each.postType,
      ),
    ),
  ].filter(
    reference =>
      (!query.entityType || split(query.entityType).includes(reference.entityType)) &&
      (!query.savedByUserId || getSavers(world, reference).includes(query.savedByUserId)),
  );
  return page(asked, describeEntries(asked, found));
}

/** Whether it is meant for the viewer's nationality group. */
const isOwn =
  ({ viewer }: Asked) =>
  ({ nationalityGroupId }: { nationalityGroupId: string | null }) =>
    nationalityGroupId === viewer.nationalityGroupId;

/**
 * The role is checked before the lookup, and both callers run this before they touch the story.
 */
function findStory({ params, world, viewer }: Asked) {
  allow(isSuperAdmin(viewer));
  return find(world.stories, params.storyId);
}

/**
 * A media of null is turned into undefined before given sees it. The result is laid over a whole
 * story, so a key left in it with undefined would wipe out the value beneath.
 */
const readStory = (asked: Asked): Partial<Story> => {
  const { media, ...fields } = sent<Story>(asked);
  return given({ ...fields, media: media ?? undefined });
};

/**
 * A carousel's use goes out under the name targeting, and the query parameter of that name is
 * compared with use. The plain solution tree route flattens the sections into their children; the
 * other keeps the sections.
 */
export const discoveryRoutes: Route[] = [
  get('/stories', asked => {
    const { communityId } = asked.viewer;
    // A story with a community is shown by community alone; the nationality group decides just for
    // those without one.
    const shown = [...asked.world.stories.values()].filter(
      story => story.active && (story.communityId ? story.communityId === communityId : isOwn(asked)(story)),
    );
    return page(
      asked,
      shown.sort((one, other) => other.rank - one.rank),
    );
  }),
  post('/stories', asked => {
    const { viewer, world } = asked;
    allow(isSuperAdmin(viewer));
    // Defaults come first and the sent fields last, so what was sent wins.
    const story: Story = {
      id: world.createId(),
      preText: '',
      text: '',
      media: null,
      rank: 0,
      active: true,
      actionType: 'navigate',
      screenName: '',
      screenParams: {},
      communityId: null,
      nationalityGroupId: viewer.nationalityGroupId,
      ...readStory(asked),
    };
    world.stories.set(story.id, story);
    return done(story);
  }),
  put('/stories/:storyId', asked => done(Object.assign(findStory(asked), readStory(asked)))),
  remove('/stories/:storyId', asked => done(asked.world.stories.delete(findStory(asked).id))),

  get('/carousels', asked =>
    page(
      asked,
      carousels.filter(each => isOwn(asked)(each) && (!asked.query.targeting || each.use === asked.query.targeting)),
      ({ id, name, use }) => ({ id, name, targeting: use }),
    ),
  ),
  get('/carousels/:id/entities/', asked =>
    page(asked, describeEntries(asked, getById(carousels, asked.params.id).entities)),
  ),
  get('/activations/:activationId', ({ params }) => ({ data: getById(activations, params.activationId) })),
  get('/solutionTrees', asked => ({
    data: solutionSections.filter(isOwn(asked)).flatMap((section): object[] => section.solutionChildren),
  })),
  get('/solutionTrees/withSections', asked => ({ data: solutionSections.filter(isOwn(asked)) })),
  get('/neighborhoods', answerNeighborhoods),
  get('/neighborhoods/:neighborhoodId/entities', answerNeighborhoodEntities),
  get('/regions', asked =>
    page(
      asked,
      regions.filter(({ id }) => !asked.query.ids || split(asked.query.ids).includes(id)),
    ),
  ),
];
