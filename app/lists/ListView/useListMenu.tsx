import { useState } from 'react';

import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { ShareableProvider, useSharing } from '@/components/shared/entity/sharing/ShareableProvider';
import { SaveModal } from '@/components/shared/modals/SaveModal';
import { omit } from '@/core/collections';
import { isAppAdmin, isSuperAdmin } from '@/core/roles';
import { componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, reportTypes } from '@/core/vocabulary/content';
import { editModes } from '@/core/vocabulary/interface';
import { listPermissions } from '@/core/vocabulary/lists';
import { screenNames } from '@/core/vocabulary/routes';
import { openReportForm, reportActionSheetDefinition } from '@/posts/report/reportSheet';
import { navigationService } from '@/shell/navigation/navigationService';
import { openActionSheet } from '@/store/actions/generalActions';
import { deleteList } from '@/store/actions/listActions';
import { unsave } from '@/store/actions/savingActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import type { StoredList } from '@/store/slices/lists';
import { analytics } from '@/telemetry/analytics';

import { listActionSheetDefinition, listDeleteActionSheetDefinition } from './listSheets';

const { HEADER, ACTION_SHEET } = componentNamesForAnalytics;
const originType = originTypes.LIST_PAGE;

/** Saving a list, and all else that its menu offers. The modal, which does the saving, is drawn by the screen. */
export function useListMenu(list: StoredList) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const [savedIn, setSavedIn] = useState<string>();
  const { id: entityId, name, creator, tags, hasPermissions = [], isSaved: wasSaved = false } = list;
  const entityType = entityTypes.LIST;
  const { openShareActionSheet } = useSharing({
    entity: ShareableProvider.wrapWithSharedPostData({ entity: list, entityType }),
    originType,
    componentName: HEADER,
  });

  const takeBack = async (componentName: string) => {
    if (!user) return;
    const saved = { entityType, entityId, entityName: name, actor: user, originType, componentName };
    await dispatch(unsave({ ...saved, creator: creator ?? {} }));
  };
  const { submit, isBusy } = useSubmit(takeBack);
  const toggleSaved = (componentName: string) => (wasSaved ? void submit(componentName) : setSavedIn(componentName));

  const edit = () => {
    const postData = omit(list, 'mapUrl', 'items', 'quotes');
    navigationService.navigate(screenNames.PostEditor, { mode: editModes.EDIT, postData, type: entityType });
  };
  const remove = () => {
    navigationService.goBack();
    dispatch(deleteList({ listId: entityId })).catch(tellFailure);
  };
  const report = () => {
    const reported = { entityType, entityId };
    const formSheet = reportActionSheetDefinition({ ...reported, reports: [reportTypes.BAD_CONTENT] })({});
    dispatch(openReportForm({ ...reported, formSheet }));
  };

  const openMenu = () => {
    analytics.actionEvents.openActionSheet({ entityType }).dispatch();
    dispatch(
      openActionSheet(
        listActionSheetDefinition({
          data: list,
          isSaved: wasSaved,
          onToggleSave: () => toggleSaved(ACTION_SHEET),
          onShare: openShareActionSheet,
          canEdit: hasPermissions.includes(listPermissions.EDIT),
          onEdit: edit,
          canDelete: hasPermissions.includes(listPermissions.DELETE),
          onDelete: () => dispatch(openActionSheet(listDeleteActionSheetDefinition({ onDelete: remove }))),
          canReportBadContent: isAppAdmin(user),
          onReport: report,
          canAddToStory: isSuperAdmin(user),
        }),
      ),
    );
  };

  return {
    // Taken back already, as the member sees it; a failure brings it back.
    isSaved: wasSaved && !isBusy,
    toggleSaved: () => toggleSaved(HEADER),
    openMenu,
    saveModal: savedIn !== undefined && (
      <SaveModal
        {...{ entityType, entityId, creator, name, originType }}
        componentName={savedIn}
        preSelectedThemes={tags}
        onClose={() => setSavedIn(undefined)}
      />
    ),
  };
}
