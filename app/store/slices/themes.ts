import type { ItemEntry } from '@/core/records/common';
import type { SavedThemeTotal } from '@/core/records/member';
import { rsvpStatuses } from '@/core/vocabulary/events';

import type { ActionPayloads } from '../actionTypes';
import { createReducer } from '../createReducer';
import { emptyLists } from '../slots/emptied';
import { removeFromLists } from './copies/listEdits';
import type { InfiniteScrollSlot } from '../slots/types';
import { changeInSlots } from './copies/changeInSlots';
import { changesOfEntities } from './copies/changesOfEntities';
import { onEntityGone } from './copies/onEntityGone';

/** Paged lists of mixed entities, some levels deep: by member, theme or neighborhood, and kind. */
type ItemTree = { [level: string]: ItemTree | InfiniteScrollSlot<ItemEntry> };

export type ThemesState = {
  suggestedThemeItems: ItemTree;
  savedThemeItems: ItemTree;
  allThemeItems: ItemTree;
  /** By tag, of the solutions' lobby. */
  solutions?: ItemTree;
  savedThemes: SavedThemeTotal[];
};

const initialState: ThemesState = { suggestedThemeItems: {}, savedThemeItems: {}, allThemeItems: {}, savedThemes: [] };

const changes = changesOfEntities<ThemesState>(changeInSlots);

function countSaved({ savedThemes }: ThemesState, tags: readonly string[] = [], step: number) {
  if (step === 0) return;
  for (const theme of savedThemes) if (tags.includes(theme.tag)) theme.total = Math.max(0, theme.total + step);
}

function onSave(state: ThemesState, payload: ActionPayloads['SAVE']) {
  const { saved, tags = [], context = {} } = payload;
  const isKnown = (tag: string) => state.savedThemes.some(theme => theme.tag === tag);
  // The server tells only of themes that hold something.
  if (saved) state.savedThemes.push(...tags.filter(tag => !isKnown(tag)).map(tag => ({ tag, total: 0 })));
  countSaved(state, tags, saved ? 1 : -1);
  changes.SAVE(state, payload);
  // An entity that shows as another, such as a page as its recommendation, is listed as that one.
  const { entityId, entityType = payload.entityType, entity } = context;
  if (entityId && entity && entityId !== payload.entityId) changes.SAVE(state, { ...payload, entityId, entityType });
}

/** An event that the member may come to counts as saved. */
const isSavedBy = (answer?: number) => answer === rsvpStatuses.YES || answer === rsvpStatuses.MAYBE;

export const themesReducer = createReducer<ThemesState>(initialState, {
  ...changes,
  SAVE: onSave,
  UNSAVE: onSave,
  EVENT_SET_RSVP: (state, payload) => {
    const { rsvpStatus, oldRSVP, tags } = payload;
    countSaved(state, tags, Number(isSavedBy(rsvpStatus)) - Number(isSavedBy(oldRSVP)));
    changes.EVENT_SET_RSVP(state, payload);
  },
  SET_SAVED_THEMES_TOTALS: (state, { savedThemes }) => {
    state.savedThemes = savedThemes;
  },
  ...onEntityGone<ThemesState>(removeFromLists),
  DELETE_POST: (state, { postId }) => removeFromLists(state, postId),
  RESET_ALL_THEME_ITEMS: ({ allThemeItems, savedThemeItems, solutions }) =>
    emptyLists({ allThemeItems, savedThemeItems, solutions }),
});
