import { createFeedsByEntityReducer, type FeedsByEntity } from './feeds';
import { emptyLists } from '../slots/emptied';

/** The feeds of groups, pages, events and members. */
export type EntityFeedState = FeedsByEntity;

export const entityFeedReducer = createFeedsByEntityReducer({
  // What a closed group has shown its member is not for one who has left it.
  GROUP_JOIN_OR_LEAVE: (feeds, { groupId, addMember }) => {
    if (!addMember) emptyLists(feeds[groupId]);
  },
});
