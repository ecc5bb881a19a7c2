/*
 * Answers the routes for browsing tagged entities by theme and for listing, adding and removing
 * saves. The theme route gathers tagged entities from several tables and filters them by query;
 * the other routes work on world.saves, one shared array in which later saves stand further back.
 * Saving and unsaving replace that array with a filtered one. Both listings end in
 * describeEntries, which drops what has gone, and then in page.
 */
import { entityTypes } from '@/core/vocabulary/content';

import type { Route } from '../route';
import { done, get, page, post, remove, sent, split, type Asked, getMember } from './asked';
import { describeEntries } from './records/post';
import { getListed, isOf, isSaveOf } from './records/scope';
import type { Reference } from '../world/groups';
import { addFollowers } from '../world/pages';
import { topics } from '../world/topics';

/** A theme stands for its own tag and for those below it. */
const getTagsOf = (themes: string[]) => [
  ...themes,
  ...topics.filter(({ tags }) => tags.some(tag => themes.includes(tag))).flatMap(({ subTags }) => subTags),
];

/**
 * Extends Reference so that the filtered entities can go straight to describeEntries.
 */
type Tagged = Reference & { tags: string[]; isFeatured: boolean };

/** Everything of the viewer's nationality group that has tags. */
function getTagged({ viewer, world }: Asked): Tagged[] {
  const tables = {
    [entityTypes.LIST]: world.lists,
    [entityTypes.PAGE]: world.pages,
    [entityTypes.GROUP]: world.groups,
    [entityTypes.EVENT]: world.events,
    [entityTypes.POST]: world.posts,
  };
  // Entities without an isFeatured field, whichever table they come from, count as not featured.
  return Object.entries(tables).flatMap(([entityType, table]) =>
    [...table.values()].flatMap(entity =>
      entity.nationalityGroupId === viewer.nationalityGroupId && entity.tags.length > 0
        ? [
            {
              entityType,
              entityId: entity.id,
              tags: entity.tags,
              isFeatured: 'isFeatured' in entity && entity.isFeatured,
            },
          ]
        : [],
    ),
  );
}

function answerThemes(asked: Asked) {
  const { themes, entityTypes: kinds, featured, tags, tagsToExclude, isDistinctEntityTypes } = asked.query;
  const within = getTagsOf(split(themes));
  // A filter missing from the query lets everything through, and those present must all hold.
  // Asked themes and tags also cover their sub-tags through getTagsOf, while tagsToExclude is
  // compared literally: excluding a parent tag leaves entities that carry just a sub-tag.
  const wanted = getTagged(asked).filter(
    entity =>
      (!themes || entity.tags.some(tag => within.includes(tag))) &&
      (!tags || entity.tags.some(tag => getTagsOf(split(tags)).includes(tag))) &&
      (!tagsToExclude || !entity.tags.some(tag => split(tagsToExclude).includes(tag))) &&
      (!kinds || split(kinds).includes(entity.entityType)) &&
      (!featured || entity.isFeatured),
  );
  // This answer needs just the types, so it skips both describing the entities and paging.
  return isDistinctEntityTypes
    ? { data: { distinctEntityTypes: [...new Set(wanted.map(({ entityType }) => entityType))] } }
    : page(asked, describeEntries(asked, wanted));
}

export const savingRoutes: Route[] = [
  get('/themes/', answerThemes),
  get('/themes/user/:userId', asked => {
    const { query, world } = asked;
    const memberId = getMember(asked).id;
    // Here themes are compared directly with the tags stored on the save, without adding sub-tags.
    // The type is that of the save itself, so a saved list item is matched as an item even though
    // it is listed as its page.
    const wanted = world.saves.filter(
      save =>
        save.memberId === memberId &&
        (!query.themes || save.tags.some(tag => split(query.themes).includes(tag))) &&
        (!query.entityTypes || split(query.entityTypes).includes(save.entityType)),
    );
    // The reverse puts the latest saves first. It works on the filter's new array, so the order of
    // world.saves stays untouched.
    return page(
      asked,
      describeEntries(
        asked,
        wanted.reverse().map(save => getListed(world, save)),
      ),
    );
  }),
  post('/entities/save', asked => {
    const { viewer, world } = asked;
    const { entityType = '', entityId = '', tags } = sent<Reference & { tags: string }>(asked);
    // Dropping the earlier save first means saving again replaces its tags, keeps one save per
    // member and entity, and moves it to the end as the latest.
    world.saves = world.saves.filter(save => save.memberId !== viewer.id || !isOf({ entityType, entityId })(save));
    world.saves.push({ memberId: viewer.id, entityType, entityId, tags: split(tags) });
    // Whoever saves a page hears of its news too.
    const saved = entityType === entityTypes.PAGE && world.pages.get(entityId);
    // Runs just when the id leads to a stored page. Unsaving does not undo it, so the member still
    // follows the page.
    if (saved) addFollowers(saved, viewer.id);
    return done();
  }),
  remove('/entities/unsave', asked => {
    const { query, viewer, world } = asked;
    // Matches more widely than saving does: unsaving a page also removes saves of list items that
    // recommend it.
    const isGone = isSaveOf(world, { entityType: query.entityType ?? '', entityId: query.entityId ?? '' });
    const gone = world.saves.filter(save => save.memberId === viewer.id && isGone(save));
    // Compares the save objects themselves, so gone has to be collected from the same array first.
    // It also keeps the removed tags for the answer, where a tag found on two saves appears twice.
    world.saves = world.saves.filter(save => !gone.includes(save));
    return done({ removedTags: gone.flatMap(({ tags }) => tags) });
  }),
];
