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
  const [isSaving, setIsSaving] = useState(false);
  const { id: entityId, payload, tags, listId: parentId } = data;
  const wasSaved = Boolean(data.saved || data.isSaved);
  const { entity, ...reached } = context ?? {};

  const saved = {
    entityId,
    entityType,
    parentId,
    context: { ...reached, entity: entity ?? undefined },
    originType,
  };
  const takeBack = async () => {
    if (!user) return;
    const entityName = data.name ?? data.title ?? payload?.title ?? undefined;
    const creator = data.creator ?? data.actor;
    await dispatch(unsave({ ...saved, entityName, actor: user, creator, componentName, postType: contentType }));
  };
  const { submit, isBusy } = useSubmit(takeBack);

  const themes = tags ?? entity?.tags ?? data.page?.tags ?? [];
  return {
    // Taken back already, as the member sees it; a failure brings it back.
    isSaved: wasSaved && !isBusy,
    toggleSaved: () => (wasSaved ? void submit() : setIsSaving(true)),
    saveModal: isSaving && (
      <SaveModal
        {...saved}
        entitySubType={getSubType(contentType)}
        name={data.name ?? data.title ?? payload?.title ?? undefined}
        creator={data.creator ?? data.actor}
        componentName={savedIn}
        withDisplayModal={withDisplayModal}
        preSelectedThemes={isInUserHood ? [MY_HOOD, ...themes] : themes}
        onClose={() => setIsSaving(false)}
        {...(contentType === postTypes.DEAL && {
          tags,
          redeemType: payload?.templateData?.redeemType,
          communityId: data.communityId,
        })}
      />
    ),
  };
}
