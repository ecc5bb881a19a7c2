import type { ActionPayloads } from '../../actionTypes';

/** The handlers of the actions after which an event, a group, a list or a page is gone for everybody. */
export const onEntityGone = <State>(remove: (state: State, entityId: string) => void) => ({
  EVENT_DELETE: (state: State, { eventId }: ActionPayloads['EVENT_DELETE']) => remove(state, eventId),
  GROUP_DELETE: (state: State, { groupId }: ActionPayloads['GROUP_DELETE']) => remove(state, groupId),
  LIST_DELETE: (state: State, { listId }: ActionPayloads['LIST_DELETE']) => remove(state, listId),
  'PAGES/DELETE_PAGE': (state: State, { pageId }: ActionPayloads['PAGES/DELETE_PAGE']) => remove(state, pageId),
});
