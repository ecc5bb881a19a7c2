import { useState } from 'react';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { unsave } from '@/store/actions/savingActions';
import { useAppDispatch } from '@/store/hooks';

import type { EntityActionProps } from './types';
import { SaveModal } from '../../modals/SaveModal';
import { MY_HOOD } from '../../themes/themeLooks';

type Saved = Pick<
  EntityActionProps,
  | 'data'
  | 'entityType'
  | 'contentType'
  | 'context'
  | 'isInUserHood'
  | 'withDisplayModal'
  | 'originType'
  | 'componentName'
> & {
  /** The component that analytics names for a save. */
  savedIn?: string;
};

const withoutSubType: (string | undefined)[] = [entityTypes.LIST, entityTypes.PAGE];

function getSubType(contentType?: string) {
  if (withoutSubType.includes(contentType)) return undefined;
  return contentType === entityTypes.LIST_ITEM ? postTypes.PASSIVE_POST : contentType;
}

/** A save button's state and press. The modal, which does the saving, is drawn beside the button. */
export function useSaving({
  data,
  entityType = entityTypes.POST,
  contentType,
  context,
  isInUserHood = false,
  withDisplayModal,
  originType,
  componentName,
  savedIn = componentNamesForAnalytics.POST,
}: Saved) {
  const dispatch = useAppDispatch();
  const user = useUser();
  /** The component in which the member has begun to save. */
  const [savingIn, setSavingIn] = useState<string>();
  const { id: entityId, payload, tags, listId: parentId } = data;
  const wasSaved = Boolean(data.saved || data.isSaved);
  const name = data.name ?? data.title ?? payload?.title ?? undefined;
  const { entity, ...reached } = context ?? {};
  const entitySubType = getSubType(contentType);

  const saved = {
    entityId,
    entityType,
    parentId,
    creator: data.creator ?? data.actor,
    context: { ...reached, entity: entity ?? undefined },
    originType,
  };
  const takeBack = async (takenBackIn = componentName) => {
    if (!user) return;
    const takenBack = { ...saved, entityName: name, actor: user, componentName: takenBackIn };
    await dispatch(unsave({ ...takenBack, postType: entitySubType }));
  };
  const { submit, isBusy } = useSubmit(takeBack);

  const themes = tags ?? entity?.tags ?? data.page?.tags ?? [];
  return {
    // Taken back already, as the member sees it; a failure brings it back.
    isSaved: wasSaved && !isBusy,
    toggleSaved: () => (wasSaved ? void submit() : setSavingIn(savedIn)),
    /** For a thing that can be saved in several components. */
    toggleSavedIn: (component: string) => (wasSaved ? void submit(component) : setSavingIn(component)),
    saveModal: savingIn !== undefined && (
      <SaveModal
        {...saved}
        entitySubType={entitySubType}
        name={name}
        componentName={savingIn}
        withDisplayModal={withDisplayModal}
        preSelectedThemes={isInUserHood ? [MY_HOOD, ...themes] : themes}
        onClose={() => setSavingIn(undefined)}
        {...(contentType === postTypes.DEAL && {
          tags,
          redeemType: payload?.templateData?.redeemType,
          communityId: data.communityId,
        })}
      />
    ),
  };
}
