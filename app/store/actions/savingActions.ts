import type { ActorRecord } from '@/core/records/common';
import type { SavedThemeTotal } from '@/core/records/member';
import { entityTypes } from '@/core/vocabulary/content';
import { analytics } from '@/telemetry/analytics';

import type { StoreAction, ActionPayloads } from '../actionTypes';
import { getCurrentScreenName } from '../currentScreen';
import { apiCommand } from '../requests/apiCommand';
import { apiQuery } from '../requests/apiQuery';
import type { AppThunk } from '../thunk';
import { setFollowed } from './pageActions';
import { sendLastWish } from './sendLastWish';

type SavePayload = ActionPayloads['SAVE'];

/** The entity and the signed-in member. The rest goes to analytics only. */
type Saved = Pick<SavePayload, 'entityId' | 'entityType' | 'actor' | 'parentId' | 'context'> & {
  entityName?: string;
  /** Whose it is. */
  creator?: Partial<ActorRecord> | null;
  originType?: string;
  componentName?: string;
};

type SavedToThemes = Saved & {
  /** At least one. */
  themes: readonly string[];
  entitySubType?: string;
  /** The entity's own. */
  tags?: readonly string[];
  communityId?: string;
  nationalityGroupId?: string;
  /** Of a deal. */
  redeemType?: string;
  screenName?: string;
};

const describe = ({ actor, creator, originType, componentName, entityName }: Saved) => ({
  actorId: actor.id,
  actorName: actor.name,
  screenCollection: originType,
  componentName,
  entityName,
  creatorName: creator?.name,
  creatorId: creator?.id,
});

/** What was saved through another entity is told as that one. */
function describeContext({ entityId, entityType, entity }: NonNullable<Saved['context']>) {
  if (!entity) return {};
  const isListItem = entityType === entityTypes.LIST_ITEM;
  return {
    entityId,
    entityType,
    entitySubType: isListItem ? entityTypes.LIST_ITEM : entity.payload?.postType,
    creatorName: entity.actor?.name,
    creatorId: entity.actor?.id,
  };
}

const setSaved = ({ entityId }: Saved, themes: readonly string[], send: AppThunk<Promise<void>>) =>
  sendLastWish(`themes of ${entityId}`, themes.join(), send);

/** Saves an entity of any kind; every loaded copy changes once the server has agreed. */
export const saveToThemes = (saving: SavedToThemes): AppThunk<Promise<void>> =>
  setSaved(saving, saving.themes, async dispatch => {
    const { themes, entityId, entityType, actor, parentId, context = {} } = saving;
    const contextEntity = { contextEntityId: context.entityId, contextEntityType: context.entityType };
    await dispatch(apiCommand('themes.save', { tags: themes, entityId, entityType, ...contextEntity }));

    const payload: SavePayload = { tags: [...themes], entityId, entityType, saved: true, actor, parentId, context };
    dispatch({ type: 'SAVE', payload });
    // Whoever saves a page hears of its news too.
    if (entityType === entityTypes.PAGE) dispatch(setFollowed({ pageId: entityId, followed: true }));

    const { entitySubType, communityId, nationalityGroupId, tags, redeemType } = saving;
    const { screenName = getCurrentScreenName() } = saving;
    analytics.actionEvents
      .saveAction({
        ...describe(saving),
        entityId,
        entityType,
        entitySubType,
        themes,
        communityId,
        nationalityGroupId,
        tags: tags?.join(', '),
        redeemType,
        screenName,
        ...describeContext(context),
      })
      .dispatch();
  });

/** Takes an entity out of all the member's themes. */
export const unsave = (saved: Saved & { postType?: string }): AppThunk<Promise<void>> =>
  setSaved(saved, [], async dispatch => {
    const { entityId, entityType, actor, parentId, context, postType } = saved;
    const { data } = await dispatch(apiCommand('themes.unsave', { entityId, entityType }));
    const { removedTags: tags } = data.data;
    const payload: SavePayload = { entityId, entityType, saved: false, actor, parentId, tags, context };
    dispatch({ type: 'UNSAVE', payload });
    analytics.actionEvents
      .unSaveAction({ ...describe(saved), entityId, entityType, entitySubType: postType })
      .dispatch();
  });

/** The kinds of entity that there are under some themes. */
export const getEntityTypesByTheme =
  ({ tags, featuredIn }: { tags: readonly string[]; featuredIn?: string }): AppThunk<Promise<string[]>> =>
  async dispatch => {
    const params = { tags, featuredIn, isDistinctEntityTypes: true };
    const { data } = await dispatch(apiQuery({ query: { domain: 'themes', key: 'getItemsByThemes', params } }));
    return data.data.distinctEntityTypes ?? [];
  };

export const setSavedThemes = (payload: { savedThemes: SavedThemeTotal[] }): StoreAction => ({
  type: 'SET_SAVED_THEMES_TOTALS',
  payload,
});

export const resetAllThemeItems = (): StoreAction => ({ type: 'RESET_ALL_THEME_ITEMS' });
